// Large modules that the first render needs load here, while fonts and stores are on their way.
import 'expo-router/build/ExpoRoot';
import 'react-dom/client';

import { registerRootComponent } from 'expo';
import { App } from 'expo-router/build/qualified-entry';

import { graphQLClient } from '@/remote/graphql/client';
import { noop } from '@/utils/noop';

import { requiredInits } from './start-up';

void graphQLClient;

const LONGEST_WAIT_MS = 100;

/**
 * With fonts and stores there, the first render is the first screen, not a loading view that makes
 * way for it. On a slow network the splash doesn't wait for them.
 */
const moment = new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT_MS));
void Promise.race([requiredInits, moment])
  .catch(noop)
  .then(() => registerRootComponent(App));
