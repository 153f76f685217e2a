import { escapeAttribute } from '../web-view/page-text';

import type {
  PageEncryptionResult,
  PageEncryptionSettings,
  SafetechEncryptionProps,
} from './types';

/** The processor's own name for the mode that keeps the card number's form. */
const EMBEDDED = 'eFPE';
/** A script that hangs would leave the guest waiting for ever. */
const ANSWER_LIMIT_MS = 15_000;

/**
 * The page that encrypts a card with the processor's scripts. The card comes into it later, as data,
 * by a call of `encrypt`. `post` is the expression that hands a text to the app.
 */
export function buildPage(
  { baseUrl, pieFormat, subscriberId, mode }: PageEncryptionSettings,
  post: string,
) {
  const scripts = [
    `${baseUrl}/pie/v1/${pieFormat}${subscriberId}/getkey.js`,
    `${baseUrl}/pie/v1/encryption.js`,
  ].map((address) => `<script src="${escapeAttribute(address)}"></script>`);
  const isEmbedded = mode === EMBEDDED;
  return `<!doctype html><html><body>${scripts.join('')}<script>
function send(message) { ${post}(JSON.stringify(message)); }
function encrypt(cardNumber, cvv) {
  try {
    if (!ValidatePANChecksum(cardNumber)) throw new Error('PAN has invalid checksum');
    var parts = ProtectPANandCVV(cardNumber, cvv, ${!isEmbedded});
    if (!parts) throw new Error('Encryption failed');
    send({
      cryptCard: parts[0], cryptCvv: parts[1], integrityCheck: parts[2],
      keyId: PIE.key_id, phase: PIE.phase, mode: '${isEmbedded ? EMBEDDED : 'FPE'}'
    });
  } catch (error) {
    send({ error: error.message });
  }
}
</script></body></html>`;
}

function readMessage(text: unknown): Partial<PageEncryptionResult> & { error?: string } {
  try {
    return JSON.parse(String(text)) as Partial<PageEncryptionResult>;
  } catch {
    return { error: 'The page has answered with something else' };
  }
}

/** Hands a message of the page to whoever waits. */
export function takeMessage(
  text: unknown,
  { subscriberId, pieFormat }: PageEncryptionSettings,
  { onResult, onError }: Pick<SafetechEncryptionProps, 'onResult' | 'onError'>,
): void {
  const message = readMessage(text);
  if (message.error !== undefined) onError({ error: message.error });
  else onResult({ ...(message as PageEncryptionResult), subscriberId, pieFormat });
}

/** Ends the wait for a page that doesn't answer, or for one that can't be shown. */
export function startLimit(
  settings: PageEncryptionSettings | undefined,
  onError: SafetechEncryptionProps['onError'],
): () => void {
  const limit = setTimeout(
    () => onError({ error: settings ? 'No answer in time' : 'No settings for the encryption' }),
    settings ? ANSWER_LIMIT_MS : 0,
  );
  return () => clearTimeout(limit);
}
