import { registerRootComponent } from 'expo';
import { App } from 'expo-router/build/qualified-entry';
import 'expo-router/build/ExpoRoot';

import { graphQLClient } from '@/remote/graphql/client';
import { noop } from '@/utils/noop';

import { requiredInits } from './start-up';

const LONGEST_WAIT_MS = 100;

/**
 * The fonts and stores are there in a moment: with them, the first render is the first screen, and
 * not a loading view that makes way for it. On a slow network the splash must not wait for them.
 */
const moment = new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT_MS));
Promise.race([requiredInits, moment])
  .catch(noop)
  .then(() => registerRootComponent(App));

// Loaded while those are on their way; the first render needs it.
void graphQLClient;
