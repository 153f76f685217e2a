import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  GetMeDocument,
  useEditDeliveryAddressMutation,
  useGetMeQuery,
  useRemoveDeliveryAddressMutation,
  useSaveDeliveryAddressMutation,
  useUpdateMeMutation,
  type EditDeliveryAddressInput,
  type RemoveDeliveryAddressInput,
  type SaveDeliveryAddressInput,
  type UpdateUserDetailsInput,
} from '@/generated/graphql-gateway';
import { crashReporter } from '@/platform/crash-reporter';
import { updateUserAttributes } from '@/remote/auth/cognito';
import {
  checkForUnexpectedSignOut,
  getCurrentSession,
  storeUserName,
  type IdentitySession,
} from '@/remote/auth/cognito/session';
import { useAskAgain } from '@/remote/graphql/use-ask-again';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLDContext } from '@/state/launchdarkly';
import { useNetworkContext } from '@/state/network';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';
import { getName } from '@/utils/get-name';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { usePrevious } from '@/utils/hooks/use-previous';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys } from '@/utils/local-storage';
import { addLoggingContext, logger } from '@/utils/logger';
import { settledWithin } from '@/utils/network/settled-within';
import { addEventListener, EventName, removeEventListener } from '@/utils/performance/event-bus';

import type { SessionSurroundings } from './surroundings';
import type { User, UserDetails } from './user';

export interface UpdateOptions {
  /** Fails the call too, once the failure has been reported. */
  shouldThrowException?: boolean;
}

export interface UpdateUserInfoOptions extends UpdateOptions {
  /** Logs a failure without telling the guest. */
  shouldMuteUserInfoErrors?: boolean;
}

/** What the profile forms and the payment methods save. */
export interface UserInfoValues extends Partial<
  Omit<UpdateUserDetailsInput, 'defaultAccountIdentifier' | 'defaultPaymentAccountId'>
> {
  defaultCheckoutPaymentMethodId?: string | null;
  defaultReloadPaymentMethodId?: string | null;
  agreesToTermsOfService?: boolean;
  deliveryAddresses?: unknown;
  email?: string | null;
  emailVerified?: boolean | null;
  phoneVerified?: boolean | null;
}

/** The form in which analytics gets a guest's details. */
export const configUserDetails = (details: UserDetails) => ({
  dob: details.dob ?? '',
  email: details.email ?? '',
  name: details.name ?? '',
  phoneNumber: details.phoneNumber ?? '',
  isoCountryCode: details.isoCountryCode ?? '',
  zipcode: details.zipcode ?? '',
  defaultAccountIdentifier: details.defaultAccountIdentifier ?? '',
  defaultFdAccountId: details.defaultFdAccountId ?? '',
  defaultPaymentAccountId: details.defaultPaymentAccountId ?? '',
  emailVerified: details.emailVerified,
  phoneVerified: details.phoneVerified,
  promotionalEmails: details.promotionalEmails,
  defaultReloadAmt: details.defaultReloadAmt,
  autoReloadEnabled: details.autoReloadEnabled,
  autoReloadThreshold: details.autoReloadThreshold,
  loyaltyTier: details.loyaltyTier,
  communicationPreferences: details.communicationPreferences ?? null,
  favoriteStores: details.favoriteStores ?? null,
  deliveryAddresses: details.deliveryAddresses ?? null,
});

const LONGEST_WAIT_FOR_RECORD_MS = 10_000;

/** An answer without an error may still hold nothing: then nothing was changed. */
const NO_RESULT = 'The change gave no result';

const thenRefetchUser = { refetchQueries: [GetMeDocument], awaitRefetchQueries: true };

/** The address, the consent and the confirmations are not the profile's to change. */
function toUpdateInput({
  agreesToTermsOfService: _agreed,
  defaultCheckoutPaymentMethodId,
  defaultReloadPaymentMethodId,
  deliveryAddresses: _addresses,
  email: _email,
  emailVerified: _emailVerified,
  phoneVerified: _phoneVerified,
  ...details
}: UserInfoValues): UpdateUserDetailsInput {
  return {
    ...details,
    defaultAccountIdentifier: defaultCheckoutPaymentMethodId,
    defaultPaymentAccountId: defaultReloadPaymentMethodId,
  };
}

/** A session that went away without a sign-out is worth knowing of: the guest has to sign in again. */
async function reportUnexpectedSignOut(cognitoId: string | undefined) {
  const error = await checkForUnexpectedSignOut();
  if (!error) return;
  const text = error instanceof Error ? error.message : String(error);
  const hasExpired = /refresh token has expired/i.test(text);
  logger.error({ error, message: hasExpired ? 'Refresh token expired' : 'Unexpected Sign out' });
  logEvent(
    hasExpired ? CustomEventNames.REFRESH_TOKEN_EXPIRED : CustomEventNames.UNEXPECTED_SIGN_OUTS,
    EventTypes.Other,
    { cognitoId, error: text },
  );
}

/** The signed-in guest's session and record, kept in step, and every change of the record. */
export function useCurrentUser({
  toaster,
  signInSteps,
  onSessionOver,
}: Pick<SessionSurroundings, 'toaster' | 'signInSteps'> & {
  /** The identity service has ended the session of a guest who was signed in. */
  onSessionOver: () => void;
}) {
  const formatMessage = useFormatMessage();
  const { updateLDUser } = useLDContext();
  const { isNetworkConnected } = useNetworkContext();
  const userName = useCognitoId();
  const [currentUserSession, setCurrentUserSession] = useState<IdentitySession | null>(null);
  const { client, data, loading, refetch } = useGetMeQuery({
    fetchPolicy: 'cache-and-network',
    skip: !userName,
  });
  const hasAsked = useRef(false);
  useEffect(() => {
    if (userName) hasAsked.current = true;
  }, [userName]);

  const [updateMe, { loading: useUpdateMeMutationLoading }] = useUpdateMeMutation(thenRefetchUser);
  const [saveAddress] = useSaveDeliveryAddressMutation(thenRefetchUser);
  const [editAddress] = useEditDeliveryAddressMutation(thenRefetchUser);
  const [removeAddress] = useRemoveDeliveryAddressMutation(thenRefetchUser);

  const isAuthenticated = Boolean(currentUserSession);
  const user = (isAuthenticated && data?.me) || null;
  // Without the record, the guest's points, cards and addresses would seem to be gone.
  const { isAskingAgain, askNow } = useAskAgain(isAuthenticated && !user && !loading, refetch);
  const userLoading = loading || isAskingAgain;

  /** Counts who came and who left: what was asked for before the latest of them is outdated. */
  const sessionChanges = useRef(0);

  /**
   * The new guest's record comes first, so that no screen shows the one before. When it can't be had
   * now, the guest is signed in all the same.
   */
  const takeSession = async (session: IdentitySession | null) => {
    const ownChange = sessionChanges.current;
    if (session && hasAsked.current) {
      const knownId = data?.me?.cognitoId;
      const isSameGuest = !knownId || knownId === session.getAccessToken().payload.username;
      // The guest before may have gone without a sign-out, which forgets what was theirs.
      const refreshed = isSameGuest ? refetch() : client.resetStore();
      refreshed.catch((error: unknown) =>
        logger.error({ error, message: 'An error occurred while refreshing the current user.' }),
      );
      await settledWithin(LONGEST_WAIT_FOR_RECORD_MS, refreshed);
    }
    if (ownChange === sessionChanges.current) setCurrentUserSession(session);
  };

  const setCurrentUser = useStableCallback((session: IdentitySession | null) => {
    sessionChanges.current += 1;
    return takeSession(session);
  });

  const refetchCurrentUser = useStableCallback(async () => {
    if (!userName) return;
    refetch().catch((error: unknown) =>
      logger.error({ error, message: 'An error occurred while refetching the current user.' }),
    );
  });

  const refreshCurrentUser = useStableCallback(async () => {
    const ownChange = sessionChanges.current;
    // That of the last run can't be renewed without a network, and may be now.
    const isUnknown = !currentUserSession && ownChange === 0;
    const session = isUnknown ? await getCurrentSession() : currentUserSession;
    if (ownChange !== sessionChanges.current) return;
    storeUserName(session);
    await takeSession(session);
  });

  const takeRenewed = useEffectEvent((session: IdentitySession | undefined) => {
    sessionChanges.current += 1;
    setCurrentUserSession(session ?? null);
    if (!session && isAuthenticated) onSessionOver();
  });
  useEffect(() => {
    void getCurrentSession().then((session) => {
      if (sessionChanges.current === 0) setCurrentUserSession(session);
    });
    const onSession = (session: unknown) => takeRenewed(session as IdentitySession | undefined);
    addEventListener(EventName.SET_CURRENT_USER, onSession);
    return () => removeEventListener(EventName.SET_CURRENT_USER, onSession);
  }, []);

  useEffectOnUpdates(() => {
    if (isNetworkConnected) void refreshCurrentUser();
  }, [isNetworkConnected]);

  useEffectOnUpdates(() => {
    // It was out of reach at the start, and a later request has renewed it.
    const isFound = userName && !currentUserSession && sessionChanges.current === 0;
    if (isFound) void refreshCurrentUser();
  }, [userName]);

  const dataBefore = usePrevious(data);
  useEffect(() => {
    if (!user) void reportUnexpectedSignOut(dataBefore?.me?.cognitoId);
    // Versions long ago kept the whole record there.
    if (NativeAuthStorage.getItem(StorageKeys.USER)) {
      NativeAuthStorage.removeItem(StorageKeys.USER);
    }
  }, [user, dataBefore]);

  const userId = user?.cognitoId ?? userName;
  useEffect(() => {
    addLoggingContext({ userId });
    if (userId) crashReporter.setAttributes({ userId });
  }, [userId]);

  const knownId = useRef<string | null>(null);
  const announce = useEffectEvent((known: User) => signInSteps.forEach((step) => step(known)));
  useEffect(() => {
    // Signing out has told the outside services to forget the guest.
    if (!userName) knownId.current = null;
    else if (user && user.cognitoId !== knownId.current) {
      knownId.current = user.cognitoId;
      announce(user);
    }
  }, [user, userName]);

  const updateUserInfo = useStableCallback(
    async (values: UserInfoValues, options?: UpdateUserInfoOptions) => {
      try {
        await getCurrentSession();
        // The gateway's record is the one that counts.
        updateUserAttributes(values).catch(() => undefined);
        updateAmplitudeUserAttributes({ ...values });
        const { name, email } = values;
        void updateLDUser({
          ...(user ? { key: user.cognitoId } : undefined),
          ...(name ? { ...getName(name, { firstName: '', lastName: '' }), name } : undefined),
          ...(email ? { email } : undefined),
        });
        const { data: answer } = await updateMe({ variables: { input: toUpdateInput(values) } });
        if (!answer?.updateMe) throw new Error(NO_RESULT);
      } catch (error) {
        if (!options) return;
        const message = 'Error: Update User Info Failure';
        if (options.shouldMuteUserInfoErrors)
          logger.error({ error, message: `${message} - Muted` });
        else {
          logger.error({ error, message });
          toaster.negative(formatMessage({ id: 'updateInfoError' }));
        }
        if (options.shouldThrowException) throw new Error(message, { cause: error });
      }
    },
  );

  const updateUserCommPrefs = useStableCallback(
    async (communicationPreferences: { id: string; value: string }[], options?: UpdateOptions) => {
      try {
        const answer = await updateMe({
          variables: {
            input: {
              communicationPreferences,
              ...(communicationPreferences.length > 0
                ? {
                    promotionalEmails: communicationPreferences.some(
                      ({ value }) => value === 'true',
                    ),
                  }
                : undefined),
            },
          },
        });
        const details = answer.data?.updateMe?.details;
        if (details) updateAmplitudeUserAttributes(configUserDetails(details));
        else logger.error({ message: 'An error occurred updating communication preference' });
      } catch (error) {
        const message = 'Error: Update User Communication Preferences Failure';
        logger.error({ error, message });
        toaster.negative(formatMessage({ id: 'updateInfoError' }));
        if (options?.shouldThrowException) throw new Error(message, { cause: error });
      }
    },
  );

  const updateUserFavStores = useStableCallback(
    async (favoriteStores: { storeId: string; storeNumber: string }[]) => {
      const message = 'An error occurred updating favorite store';
      const report = (text: string) => {
        logger.error({ message: text });
        toaster.negative(formatMessage({ id: 'updateInfoError' }));
      };
      try {
        const answer = await updateMe({ variables: { input: { favoriteStores } } });
        if (!answer.data?.updateMe) report(message);
      } catch (error) {
        report(`${message}: ${String(error)}`);
      }
    },
  );

  const changeAddress = async (
    name: 'Save' | 'Edit' | 'Remove',
    change: () => Promise<unknown>,
    options?: UpdateOptions,
  ) => {
    try {
      if (!(await change())) throw new Error(NO_RESULT);
    } catch (error) {
      const message = `${name} Delivery Address Failure`;
      logger.error({ error, message: `Error: ${message}` });
      if (options?.shouldThrowException) throw new Error(message, { cause: error });
    }
  };
  const saveDeliveryAddress = useStableCallback(
    (input: SaveDeliveryAddressInput, options?: UpdateOptions) =>
      changeAddress(
        'Save',
        async () => (await saveAddress({ variables: { input } })).data?.saveDeliveryAddress,
        options,
      ),
  );
  const editDeliveryAddress = useStableCallback(
    (input: EditDeliveryAddressInput, options?: UpdateOptions) =>
      changeAddress(
        'Edit',
        async () => (await editAddress({ variables: { input } })).data?.editDeliveryAddress,
        options,
      ),
  );
  const removeDeliveryAddress = useStableCallback(
    (input: RemoveDeliveryAddressInput, options?: UpdateOptions) =>
      changeAddress(
        'Remove',
        async () => (await removeAddress({ variables: { input } })).data?.removeDeliveryAddress,
        options,
      ),
  );

  return useMemoAll({
    user,
    isAuthenticated,
    userLoading,
    useUpdateMeMutationLoading,
    currentUserSession,
    setCurrentUserSession,
    setCurrentUser,
    askForUserAgain: useStableCallback(askNow),
    refetchCurrentUser,
    refreshCurrentUser,
    updateUserInfo,
    updateUserCommPrefs,
    updateUserFavStores,
    saveDeliveryAddress,
    editDeliveryAddress,
    removeDeliveryAddress,
  });
}
