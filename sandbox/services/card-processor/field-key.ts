import { constants, generateKeyPairSync, privateDecrypt, type KeyObject } from 'node:crypto';

export const PLAIN_PADDING = 'RSA/NONE/PKCS1Padding';
export const OAEP_PADDING = 'RSA/NONE/OAEPWithSHA512AndMGF1Padding';

/** 0, 2, random bytes, 0, then the text. Node refuses to take this padding off by itself. */
function withoutPadding(block: Buffer): string | undefined {
  const end = block.indexOf(0, 2);
  return block[0] === 0 && block[1] === 2 && end >= 10
    ? block.subarray(end + 1).toString('utf8')
    : undefined;
}

/** The key with which the app encrypts a card field by field. */
export class FieldKey {
  private keys: { publicKey: KeyObject; privateKey: KeyObject } | undefined;
  // Making the key takes a moment, which a sandbox without cards need not spend.
  private getKeys = () => (this.keys ??= generateKeyPairSync('rsa', { modulusLength: 2048 }));

  get publicText(): string {
    return this.getKeys().publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  }

  /** What stands in an `ENC_[…]`, or undefined when it isn't one for this key and padding. */
  read(value: unknown, algorithm: string): string | undefined {
    const [, encrypted] = /^ENC_\[([\w+/=]+)\]$/.exec(String(value)) ?? [];
    if (!encrypted) return undefined;
    const key = this.getKeys().privateKey;
    const block = Buffer.from(encrypted, 'base64');
    try {
      return algorithm === PLAIN_PADDING
        ? withoutPadding(privateDecrypt({ key, padding: constants.RSA_NO_PADDING }, block))
        : privateDecrypt(
            { key, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha512' },
            block,
          ).toString('utf8');
    } catch {
      return undefined;
    }
  }
}
