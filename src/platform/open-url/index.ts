import { Linking } from 'react-native';

/** Hands an address to the operating system; rejects when nothing opens it. */
export const openUrl = (url: string): Promise<unknown> => Linking.openURL(url);
