import { renderHook } from '@testing-library/react-native';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useDeliveryFeesStripe } from './use-delivery-fees-stripe';

jest.mock('@/state/launchdarkly', () => ({
  LaunchDarklyFlag: jest.requireActual('@/state/launchdarkly/flags').LaunchDarklyFlag,
  useFlag: jest.fn(),
}));

const app = { fee: 300, discount: 100, smallCartFee: 250, serviceFeePercent: 15 };
const read = (form: string) => {
  const flags: Record<string, unknown> = {
    [LaunchDarklyFlag.DELIVERY_FEES_STRIPE]: form,
    [LaunchDarklyFlag.OVERRIDE_CHECKOUT_DELIVERY_MINIMUM]: 500,
    [LaunchDarklyFlag.TIERED_DELIVERY_FEES]: {
      0: { app: { ...app, geographicalFee: 50 } },
      1000: { app: { ...app, smallCartFee: 0 } },
    },
  };
  jest.mocked(useFlag).mockImplementation((flag) => flags[flag] as never);
  return renderHook(useDeliveryFeesStripe).result.current;
};

it('says what a delivery costs by the size of the order, a discount taken off', () => {
  expect(read('disabled')).toBeUndefined();
  const shared = { minimum: 500, smallCartFeeThreshold: 1000 };
  const tiers = [
    { tier: 1000, fees: 500 },
    { tier: 1000, fees: 200 },
  ];
  expect(read('enabled')).toEqual({ ...shared, tiers, current: undefined });
  const current = { ...app, geographicalFee: 50 };
  expect(read('enabled-with-title-only')).toEqual({ ...shared, tiers: [], current });
});
