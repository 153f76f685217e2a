import type { Backend } from './backend';

export const backends: readonly Backend[] = [
  {
    name: 'gateway',
    folder: 'schema/gateway',
    output: 'src/generated/graphql-gateway',
    hooks: '@/remote/graphql/operation-hooks',
    scalars: {
      DateTime: 'string',
      JSON: 'unknown',
      LoyaltyID: 'string',
      PriceMap: 'Record<string, number | string | null>',
    },
  },
  {
    name: 'content',
    folder: 'schema/content',
    output: 'src/generated/sanity-graphql',
    hooks: '@/remote/content/query-hooks',
    hasPossibleTypes: true,
    scalars: {
      RichText: "import('@/utils/intl/content-locale').RichTextBlock[]",
    },
  },
];
