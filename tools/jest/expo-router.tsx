import type { ReactNode } from 'react';

/**
 * The router as tests see it: it records where the app wants to go and stays on the page that the
 * test names. The real one takes two seconds to load in each test file.
 */
export const router = {
  back: jest.fn(),
  canDismiss: jest.fn(() => true),
  canGoBack: jest.fn(() => true),
  dismiss: jest.fn(),
  dismissAll: jest.fn(),
  dismissTo: jest.fn(),
  navigate: jest.fn(),
  push: jest.fn(),
  replace: jest.fn(),
  setParams: jest.fn(),
};
export const useRouter = () => router;
export const usePathname = jest.fn(() => '/');
export const useGlobalSearchParams = jest.fn(() => ({}));
export const useLocalSearchParams = jest.fn(() => ({}));
export const useIsFocused = jest.fn(() => true);
const openPage = {};
export const useNavigationContainerRef = () => ({
  addListener: () => () => {},
  current: { getCurrentRoute: () => openPage },
});
export const Redirect = jest.fn(() => null);
export const Stack = Object.assign(({ children }: { children?: ReactNode }) => children, {
  Screen: () => null,
});
