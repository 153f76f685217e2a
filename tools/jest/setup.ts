import 'react-native-gesture-handler/jestSetup';
import { installGlobalStyles } from '../../src/ruv/styles';

installGlobalStyles();

jest.mock('@/platform/app-info', () => jest.requireActual('./app-info'));
jest.mock('@/platform/device-storage', () => jest.requireActual('./device-storage'));
jest.mock('@/platform/app-badge', () => ({ setBadgeCount: async () => {} }));
