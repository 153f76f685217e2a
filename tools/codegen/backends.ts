import type { Backend } from './backend';

export const backends: readonly Backend[] = [
  {
    name: 'gateway',
    folder: 'schema/gateway',
    output: 'src/generated/graphql-gateway',
    scalars: {
      DateTime: 'string',
      JSON: 'unknown',
      LoyaltyID: 'string',
      PriceMap: 'Record<string, number | string | null>',
    },
  },
];
