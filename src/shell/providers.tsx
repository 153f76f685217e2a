import type { ComponentType, ReactNode } from 'react';

import { KeyboardProvider } from '@/platform/keyboard';
import { ToasterProvider } from '@/components/toaster/provider';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { AttPermissionProvider } from '@/state/att-permission';
import { LocationProvider } from '@/state/auth/location';
import { BrazeProvider } from '@/state/braze';
import { ConfettiFriesAnimationProvider } from '@/state/confetti-fries';
import { ExperimentsProvider } from '@/state/experiments';
import { FavoritesProvider } from '@/state/favorites';
import { GeolocationProvider } from '@/state/geolocation';
import { InRestaurantRedemptionProvider } from '@/state/in-restaurant-redemption';
import { IntlProvider } from '@/state/intl';
import { LDProvider } from '@/state/launchdarkly';
import { LoyaltyProvider } from '@/state/loyalty';
import { MenuProvider } from '@/state/menu/menu-provider';
import { UnifiedMenuProvider } from '@/state/menu/unified/provider';
import { NetworkProvider } from '@/state/network';
import { OrderProvider } from '@/state/order';
import { OffersListProvider } from '@/state/order/offers-list';
import { RewardsEvaluationProvider } from '@/state/order/rewards-evaluation';
import { PageManagerProvider } from '@/state/page-manager';
import { PaymentProvider } from '@/state/payment';
import { PushPermissionProvider } from '@/state/push-permission';
import { ScrollProvider } from '@/state/scroll';
import { ServiceModeProvider } from '@/state/service-mode';
import { SmartAlertsProvider } from '@/state/smart-alerts';
import { StoreProvider } from '@/state/store';
import { UIProvider } from '@/state/ui';

import { ErrorsProvider } from './errors-provider';
import { GlobalStateProvider } from './global-state-provider';
import { GraphQLProvider } from './graphql-provider';
import { SessionProvider } from './session-provider';

type Provider = ComponentType<{ children: ReactNode }>;

const ThemedRuvProvider: Provider = ({ children }) => (
  <RuvProvider theme={theme}>{children}</RuvProvider>
);

/** A phone's page has no document head. */
export const HelmetProvider: Provider = ({ children }) => children;

/**
 * Everything that the whole app shares, outermost first: each may read only what stands before it.
 * One list for good, since a provider that changes its identity remounts the app.
 *
 * All of them load before the first screen, so a provider is small, and its work comes later:
 * - `state/NAME/index.tsx` holds the context, made by `createStrictContext`, and its provider, made
 *   by `createLateProvider` from the value that holds until the work is there;
 * - `state/NAME/use-NAME.ts` holds the work, a hook that puts together one hook for each concern and
 *   gives the value through `useMemoAll`. Only the provider names it, in a function that runs then:
 *   a module is read at its first use.
 * `state/page-manager` shows it. Only what the first screen itself shows is loaded with it. A press
 * that may come before the work is there waits for it: `createLateCommands`, as in `state/order`.
 */
const PROVIDERS: readonly Provider[] = [
  KeyboardProvider,
  ThemedRuvProvider,
  GlobalStateProvider,
  LDProvider,
  IntlProvider,
  LocationProvider,
  GraphQLProvider,
  ExperimentsProvider,
  BrazeProvider,
  ErrorsProvider,
  NetworkProvider,
  SessionProvider,
  UIProvider,
  ToasterProvider,
  ServiceModeProvider,
  StoreProvider,
  LoyaltyProvider,
  InRestaurantRedemptionProvider,
  UnifiedMenuProvider,
  MenuProvider,
  RewardsEvaluationProvider,
  OffersListProvider,
  PaymentProvider,
  PageManagerProvider,
  PushPermissionProvider,
  OrderProvider,
  FavoritesProvider,
  GeolocationProvider,
  SmartAlertsProvider,
  HelmetProvider,
  ScrollProvider,
  ConfettiFriesAnimationProvider,
  AttPermissionProvider,
];

export const useProviders = (): readonly Provider[] => PROVIDERS;

export function ReduceProviders({ children }: { children: ReactNode }) {
  return useProviders().reduceRight<ReactNode>(
    (inner, Provider) => <Provider>{inner}</Provider>,
    children,
  );
}
