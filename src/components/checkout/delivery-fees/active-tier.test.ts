import { findActiveTier } from './active-tier';

const tier = { fee: 100, discount: 0, smallCartFee: 0, serviceFeePercent: 15 };
const fees = {
  0: { app: { ...tier, smallCartFee: 250 } },
  1000: { app: tier },
  3000: { app: { ...tier, discount: 100 } },
};

it.each([
  [fees, 999, { freeDeliveryThreshold: 3000, smallCartFeeThreshold: 1000, smallCartFee: 250 }],
  [fees, 1000, { freeDeliveryThreshold: 3000, smallCartFeeThreshold: 1000, smallCartFee: 0 }],
  // Nobody has said what the app takes there.
  [{ ...fees, 1000: { web: tier } }, 1500, { freeDeliveryThreshold: 0, smallCartFee: 0 }],
  [undefined, 1500, { smallCartFeeThreshold: 0, smallCartFee: 0 }],
])('finds what a delivery costs (%#)', (given, subTotalCents, expected) => {
  const { tier: found, ...thresholds } = findActiveTier(given, { platform: 'app', subTotalCents });
  expect({ ...thresholds, ...found }).toMatchObject(expected);
});
