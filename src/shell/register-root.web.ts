import { registerRootComponent } from 'expo';
import { App } from 'expo-router/build/qualified-entry';

import { noop } from '@/utils/noop';

import { requiredInits } from './start-up';

const LONGEST_WAIT_MS = 100;

/**
 * With the stores there, the first render is the first screen, not a loading view that makes way for
 * it. Where they take long, the splash doesn't wait for them.
 */
const moment = new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT_MS));
void Promise.race([requiredInits, moment])
  .catch(noop)
  .then(() => registerRootComponent(App));
