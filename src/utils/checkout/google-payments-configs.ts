/** What a guest pays for. */
export enum TransactionType {
  PAYMENT = 'payment',
  /** Loading the prepaid card. */
  PREPAID = 'prepaid',
}

type ByCountry = Partial<Record<'us' | 'ca', string>>;

/** The section "google" of the app's configuration. */
export interface GoogleConfig {
  paymentsGateway?: string;
  paymentsGatewayMerchantId?: ByCountry;
  prepaidPaymentsGateway?: string;
  prepaidPaymentsGatewayMerchantId?: ByCountry;
}

const COUNTRIES: Readonly<Record<string, keyof ByCountry>> = { CA: 'ca', US: 'us' };

/** Through whom Google Pay pays, and in whose name; a country that isn't served has no merchant. */
export function getGooglePaymentsConfigs({
  transactionType,
  countryCode,
  googleConfig,
}: {
  transactionType: TransactionType;
  /** "US" or "CA". */
  countryCode: string;
  googleConfig: GoogleConfig;
}): { gateway: string; gatewayMerchantId: string } {
  const isPayment = transactionType === TransactionType.PAYMENT;
  const merchantIds = isPayment
    ? googleConfig.paymentsGatewayMerchantId
    : googleConfig.prepaidPaymentsGatewayMerchantId;
  const country = COUNTRIES[countryCode];
  return {
    gateway: (isPayment ? googleConfig.paymentsGateway : googleConfig.prepaidPaymentsGateway) ?? '',
    gatewayMerchantId: (country && merchantIds?.[country]) ?? '',
  };
}
