import { installGlobalStyles } from '../../src/ruv/styles';

installGlobalStyles();

jest.mock('expo-router', () => jest.requireActual('./expo-router'));
jest.mock('@/platform/app-info', () => jest.requireActual('./app-info'));
jest.mock('@/platform/device-storage', () => jest.requireActual('./device-storage'));
jest.mock('@/platform/app-badge', () => ({ setBadgeCount: async () => {} }));
// The flag service's client holds a connection open, which no test would end.
jest.mock('@/platform/launchdarkly');
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
