import { createPublicKey, generateKeyPairSync, sign, verify, type KeyObject } from 'node:crypto';

export type Claims = Record<string, unknown>;

/** Signs and checks JSON Web Tokens as the identity service does: RS256, one key with an id. */
export interface TokenSigner {
  sign(claims: Claims): string;
  /** The claims, or undefined when this signer did not sign the text. Expiry is the caller's. */
  verify(token: string): Claims | undefined;
  /** The public half, as the service publishes it. */
  keySet(): { keys: unknown[] };
}

const KEY_ID = 'sandbox-1';
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

export function createTokenSigner(): TokenSigner {
  let keys: { publicKey: KeyObject; privateKey: KeyObject } | undefined;
  // Making the key takes a moment, which a sandbox without guests need not spend.
  const getKeys = () => (keys ??= generateKeyPairSync('rsa', { modulusLength: 2048 }));

  return {
    sign(claims) {
      const content = `${encode({ alg: 'RS256', kid: KEY_ID, typ: 'JWT' })}.${encode(claims)}`;
      const signature = sign('sha256', Buffer.from(content), getKeys().privateKey);
      return `${content}.${signature.toString('base64url')}`;
    },
    verify(token) {
      const [header = '', claims = '', signature = ''] = token.split('.');
      const isOurs = verify(
        'sha256',
        Buffer.from(`${header}.${claims}`),
        getKeys().publicKey,
        Buffer.from(signature, 'base64url'),
      );
      if (!isOurs) return undefined;
      return JSON.parse(Buffer.from(claims, 'base64url').toString('utf8')) as Claims;
    },
    keySet() {
      const key = createPublicKey(getKeys().privateKey).export({ format: 'jwk' });
      return { keys: [{ ...key, kid: KEY_ID, alg: 'RS256', use: 'sig' }] };
    },
  };
}
