import { registerRootComponent } from 'expo';
import { App } from 'expo-router/build/qualified-entry';
import { requiredInits } from '@/shell/start-up';

requiredInits.finally(() => registerRootComponent(App));
