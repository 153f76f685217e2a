import type { PublicKey } from 'micro-rsa-dsa-dh/rsa.js';

const SEQUENCE = 0x30;
const INTEGER = 0x02;
const BIT_STRING = 0x03;

interface Part {
  tag: number;
  content: Uint8Array;
}

/** The parts that follow one another in DER: each with its kind, its length and its content. */
function readParts(bytes: Uint8Array): Part[] {
  const parts: Part[] = [];
  let at = 0;
  while (at + 1 < bytes.length) {
    const tag = bytes[at]!;
    let length = bytes[at + 1]!;
    at += 2;
    if (length > 0x7f) {
      const end = at + (length & 0x7f);
      for (length = 0; at < end; at += 1) length = length * 256 + (bytes[at] ?? 0);
    }
    parts.push({ tag, content: bytes.subarray(at, at + length) });
    at += length;
  }
  return parts;
}

const toNumber = (bytes: Uint8Array): bigint =>
  BigInt(`0x${Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')}`);

/** Reads an RSA key as PEM files hold it between their marker lines. */
export function readPublicKey(base64: string): PublicKey {
  const bytes = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
  const find = (parts: Part[], tag: number) => parts.find((part) => part.tag === tag)?.content;
  const [whole] = readParts(bytes);
  const keyBits = find(readParts(whole?.content ?? bytes), BIT_STRING);
  // The first byte counts the bits that are left over, of which a key has none.
  const key = keyBits && find(readParts(keyBits.subarray(1)), SEQUENCE);
  const [modulus, exponent] = readParts(key ?? new Uint8Array()).filter(
    ({ tag }) => tag === INTEGER,
  );
  if (!modulus || !exponent) throw new Error('The card processor’s key can not be read');
  return { n: toNumber(modulus.content), e: toNumber(exponent.content) };
}
