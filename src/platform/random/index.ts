import { randomUUID as nativeRandomUUID } from 'expo-crypto';

export const randomUUID = (): string => nativeRandomUUID();
