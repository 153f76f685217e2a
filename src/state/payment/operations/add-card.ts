import {
  AddCreditAccountDocument,
  GetEncryptionDetailsDocument,
  type AddCreditAccountInput,
} from '@/generated/graphql-gateway';
import type { CreditCardValues } from '@/remote/card-processor/credit-card';
import { getNonce, type EncryptionDetails } from '@/remote/card-processor/get-nonce';
import { AFTER_PRESS } from '@/remote/graphql/request-limits';
import { noop } from '@/utils/noop';

import {
  canPay,
  findPaymentMethod,
  getPaymentMethodId,
  type CreditAccount,
  type PaymentAccount,
} from '../payment-kinds';
import type { PageEncryptionResult } from '../value';

import {
  changeKnownAccounts,
  fetchAccounts,
  readAccounts,
  refreshAccounts,
  type AccountsSource,
} from './accounts';
import { changeOrLook } from './change-or-look';

/** What one exchange of a card needs. It is asked for each time and kept by nobody. */
export async function getEncryptionDetails({
  client,
}: Pick<AccountsSource, 'client'>): Promise<EncryptionDetails> {
  // What encrypts the card is loaded while the key is on its way.
  import('@/remote/card-processor/encrypt-credit').catch(noop);
  const { data } = await client.mutate({
    mutation: GetEncryptionDetailsDocument,
    fetchPolicy: 'no-cache',
    context: AFTER_PRESS,
  });
  const details = data?.encryptionDetails;
  if (!details?.fdPublicKey || !details.fdAccessToken || !details.fdApiKey) {
    throw new Error('Missing encryption details');
  }
  const { fdPublicKey, fdAccessToken, fdApiKey, fdCustomerId, algorithm } = details;
  return { fdPublicKey, fdAccessToken, fdApiKey, fdCustomerId, algorithm };
}

/** The part of a card's first digits that names its bank. */
const getBin = (cardNumber: string): string => cardNumber.slice(0, 6);

/** A card that a page has encrypted, as the gateway takes it. */
export function toOrbitalCard(
  { cardNumber, cardType, expiryDate }: CreditCardValues,
  encrypted: PageEncryptionResult,
) {
  return {
    encryptedCardNum: encrypted.cryptCard,
    encryptedCvv: encrypted.cryptCvv,
    expiryMonth: expiryDate?.month ?? '',
    expiryYear: expiryDate?.year ?? '',
    pieFormat: encrypted.pieFormat,
    pieMode: encrypted.mode,
    piePhaseId: String(encrypted.phase),
    pieIntegrityCheck: encrypted.integrityCheck,
    pieSubscriberId: encrypted.subscriberId,
    pieKeyID: encrypted.keyId,
    cardBrand: cardType.toLowerCase(),
    bin: getBin(cardNumber),
  };
}

export interface CardToAdd {
  card: CreditCardValues;
  isOrbital: boolean;
  /** For a guest whose cards go to the other processor. */
  encryptionResult?: PageEncryptionResult | null;
  sendPostalCodeOnly: boolean;
}

async function encryptCard(
  source: AccountsSource,
  { card, isOrbital, encryptionResult, sendPostalCodeOnly }: CardToAdd,
): Promise<Pick<AddCreditAccountInput, 'firstDataInput' | 'orbitalInput'>> {
  if (isOrbital) {
    if (!encryptionResult) {
      throw new Error(
        'Orbital encryption results encryption results not available for add payment method',
      );
    }
    if (!encryptionResult.cryptCard) throw new Error('Orbital Encryption Failure');
    return { orbitalInput: toOrbitalCard(card, encryptionResult) };
  }
  const encryptionDetails = await getEncryptionDetails(source);
  const fdNonce = await getNonce({ credit: card, encryptionDetails, sendPostalCodeOnly });
  const { fdAccessToken } = encryptionDetails;
  return { firstDataInput: { fdAccessToken, fdNonce, ccBin: getBin(card.cardNumber) } };
}

/** What may be known of a card: the end of its number, and how long it holds. */
const getMark = ({
  alias,
  expiryMonth,
  expiryYear,
}: Pick<CreditAccount, 'alias' | 'expiryMonth' | 'expiryYear'>) =>
  `${alias} ${Number(expiryMonth)}/${Number(expiryYear)}`;

/** Keeps a card with the guest's account. Only its encrypted form leaves the phone. */
export async function addCard(source: AccountsSource, toAdd: CardToAdd): Promise<PaymentAccount> {
  const { billingAddress, nameOnCard, cardNumber, expiryDate } = toAdd.card;
  const encrypted = await encryptCard(source, toAdd);

  const send = async () => {
    const { data } = await source.client.mutate({
      mutation: AddCreditAccountDocument,
      variables: { input: { billingAddress, ...encrypted, fullName: nameOnCard } },
    });
    const added = data?.addCreditAccount;
    const id = toAdd.isOrbital ? added?.accountIdentifier : getPaymentMethodId(added);
    if (!added || !id) throw new Error('Add Account Failure');
    const { credit, ...ids } = added;
    return { ...ids, credit: credit && withoutAddress(credit) };
  };
  const mark = getMark({
    alias: cardNumber.slice(-4),
    expiryMonth: expiryDate?.month,
    expiryYear: expiryDate?.year,
  });
  const look = async () =>
    (await fetchAccounts(source)).find(
      (account) =>
        account.credit && getMark(account.credit) === mark && canPay(account, toAdd.isOrbital),
    );
  const added = await changeOrLook<PaymentAccount>(`add ${mark}`, send, look);
  await refreshAccounts(source);
  // The answer may name only the processor's id of a card that the list has under the account's.
  const listed = findPaymentMethod(readAccounts(source), getPaymentMethodId(added));
  if (listed) return listed;
  changeKnownAccounts(source, (accounts) => [
    ...accounts,
    { __typename: 'PaymentAccount', prepaid: null, paypal: null, ...added },
  ]);
  return added;
}

/** As the list of accounts has it. */
function withoutAddress<Credit extends { billingAddress?: unknown }>({
  billingAddress: _address,
  ...credit
}: Credit) {
  return credit;
}
