import { UserPool, type IdentityError } from '@/platform/identity';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { getConfigValue } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

const pools = () =>
  getConfigValue({ key: 'aws', defaultValue: { region: '', userPoolClientId: '' } });

/** Why the service has ended the last session: it tells only the request that met the end. */
export const endOfSession: { reason?: unknown } = {};

/** The user pool of this build's deployment. */
export const Cognito = {
  storage: NativeAuthStorage,

  userPoolEndpoint: (): string =>
    `${getServiceAddress('identity') ?? `https://cognito-idp.${pools().region}.amazonaws.com`}/`,

  /** Made anew for each call: a tester may have picked another deployment. */
  userPool: (): UserPool =>
    new UserPool({
      clientId: pools().userPoolClientId ?? '',
      endpoint: Cognito.userPoolEndpoint(),
      storage: Cognito.storage,
      // Whichever call has noticed it: nobody is signed in any more.
      onSessionOver: (reason) => {
        endOfSession.reason = reason;
        emitEvent(EventName.SET_CURRENT_USER, undefined);
      },
    }),
};

export const normalizeString = (text = ''): string => text.trim().toLowerCase();

export const getCognitoRetryConfig = (operationName: string) => ({
  operationName,
  typeName: 'Cognito',
  canRetry: (error: unknown): boolean =>
    (error as Partial<IdentityError> | undefined)?.code === 'NetworkError',
});
