import { useCallback, useMemo, useRef, useState, type ReactNode, type RefObject } from 'react';
import type { View } from 'react-native';

import { Pressable } from '@/ruv/components/pressable';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { noop } from '@/utils/noop';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import {
  getCurrencySymbol,
  getFormatCurrencyForLocale,
  getFormatCurrencyForUser,
} from './currency-formatters';
import { MoneyContext, type MoneyFormats } from './money';
import { useAccessibleMainContent } from './use-accessible-main-content';

interface DialogStaticPageState {
  /** The path of a page of the content service. */
  page: string;
  isOpen: boolean;
}

export interface UIContextValue extends MoneyFormats {
  /** The guest must update the app before anything else. */
  isUpdateModalOpen: boolean;
  setIsUpdateModalOpen: (isOpen: boolean) => void;
  /** A pickup order asks for the restaurant to be confirmed before it is sent. */
  confirmStoreOnCheckout: boolean;
  shouldConfirmStoreOnCheckout: (shouldConfirm: boolean) => void;
  dialogStaticPageState: DialogStaticPageState;
  setDialogStaticPageState: (state: DialogStaticPageState) => void;
  isStoreOrderUnavailableDialogOpen: boolean;
  /** Takes effect later, and never behind the splash. */
  setIsStoreOrderUnavailableDialogOpen: (isOpen: boolean) => void;
  /** An e-mail address that one sign-in flow hands to the next. */
  userEmail: string | null;
  setUserEmail: (email: string) => void;
  accessibilityMainContentRef: RefObject<View | null>;
  hasAccessibleMainContent: boolean;
  setHasAccessibleMainContent: (hasContent: boolean) => void;
  handleSkipToMain: () => void;
  setIsWebViewVisible: (isVisible: boolean) => void;
  /** Height in pixels of the home screen's message ribbon, which the ribbon writes. */
  promoMessageHeightRef: RefObject<number>;
}

export const [UIContext, useUIContext] = createStrictContext<UIContextValue>('UIContext');

function useMoneyFormats() {
  const { language, region, locale } = useLocale();
  const { user } = useAuthContext();
  const [userISOCountryCode, setUserISOCountryCode] = useState('USA');
  const currentCountry = user?.details?.isoCountryCode;
  // Signing out forgets the guest's country; the balances on screen keep their currency.
  if (currentCountry && currentCountry !== userISOCountryCode) {
    setUserISOCountryCode(currentCountry);
  }

  const formatCurrencyForLocale = useMemo(
    () => getFormatCurrencyForLocale({ userISOCountryCode, language, region }),
    [userISOCountryCode, language, region],
  );
  const formatCurrencyForUser = useMemo(
    () => getFormatCurrencyForUser({ userISOCountryCode, locale }),
    [userISOCountryCode, locale],
  );
  const formats = useMemoAll({
    formatCurrencyForLocale,
    formatCurrencyForUser,
    currencyIsSuffix: language === 'fr',
  });
  return useMemo<MoneyFormats>(
    () => ({
      ...formats,
      // The first formatter of a run takes its time, and the first screen shows no price.
      get currencySymbol() {
        return getCurrencySymbol(formats.formatCurrencyForLocale);
      },
    }),
    [formats],
  );
}

function useStoreConfirmation() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL);
  const [isWanted, setIsWanted] = useState(true);
  const shouldConfirmStoreOnCheckout = useCallback(
    (shouldConfirm: boolean) => {
      if (isEnabled) setIsWanted(shouldConfirm);
    },
    [isEnabled],
  );
  return { confirmStoreOnCheckout: isEnabled && isWanted, shouldConfirmStoreOnCheckout };
}

/** State that belongs to no single screen. A dialog is no such state: its own screen holds it. */
export function UIProvider({ children }: { children: ReactNode }) {
  'use no memo';
  const [isUpdateModalOpen, setIsUpdateModalOpen] = useState(false);
  const [dialogStaticPageState, setDialogStaticPageState] = useState<DialogStaticPageState>({
    page: '',
    isOpen: false,
  });
  const [isStoreOrderUnavailableDialogOpen, setIsDialogOpen] = useState(false);
  const setIsStoreOrderUnavailableDialogOpen = useCallback((isOpen: boolean) => {
    void nativeSplashScreenHiddenDeferred.promise.then(() => setIsDialogOpen(isOpen));
  }, []);
  const [userEmail, setUserEmail] = useState<string | null>(null);
  const promoMessageHeightRef = useRef(0);
  const mainContent = useAccessibleMainContent();

  const money = useMoneyFormats();
  const { formatCurrencyForLocale, formatCurrencyForUser, currencyIsSuffix } = money;
  const shared = useMemoAll<Omit<UIContextValue, 'currencySymbol'>>({
    formatCurrencyForLocale,
    formatCurrencyForUser,
    currencyIsSuffix,
    ...useStoreConfirmation(),
    ...mainContent,
    isUpdateModalOpen,
    setIsUpdateModalOpen,
    dialogStaticPageState,
    setDialogStaticPageState,
    isStoreOrderUnavailableDialogOpen,
    setIsStoreOrderUnavailableDialogOpen,
    userEmail,
    setUserEmail,
    // A phone's web views cover the page by themselves.
    setIsWebViewVisible: noop,
    promoMessageHeightRef,
  });
  const value = useMemo<UIContextValue>(
    () => ({
      ...shared,
      get currencySymbol() {
        return money.currencySymbol;
      },
    }),
    [shared, money],
  );

  return (
    <UIContext.Provider value={value}>
      {mainContent.hasAccessibleMainContent ? (
        <Pressable
          focusable
          accessible
          role="button"
          aria-label="Skip to main content"
          position="absolute"
          left="-9999px"
          zIndex={999}
          onPress={mainContent.handleSkipToMain}
        >
          Skip to main content
        </Pressable>
      ) : null}
      <MoneyContext.Provider value={money}>{children}</MoneyContext.Provider>
    </UIContext.Provider>
  );
}
