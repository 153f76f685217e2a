import { getServiceAddress } from '@/utils/environment/service-addresses';

interface ContentDataset {
  sanityDataset: string;
  sanityProjectId: string;
  /** The service's edge answers faster, a little behind the editors. */
  useCdn?: boolean;
}

const API_DOMAIN = 'api.content.velkaro.example';
const CDN_DOMAIN = 'apicdn.content.velkaro.example';

function getApiBase({ sanityProjectId, useCdn = true }: ContentDataset): string {
  const standIn = getServiceAddress('content');
  if (standIn) return `${standIn}/v1`;
  return `https://${sanityProjectId}.${useCdn ? CDN_DOMAIN : API_DOMAIN}/v1`;
}

export const getSanityGroqQueryUrl = (dataset: ContentDataset): string =>
  `${getApiBase(dataset)}/data/query/${dataset.sanityDataset}`;

export const getSanityGraphqlQueryUrl = (dataset: ContentDataset): string =>
  `${getApiBase(dataset)}/graphql/${dataset.sanityDataset}/default`;

/** Whether an address is a GraphQL address of the content service. */
export function isSanityGraphqlUrl(url: string): boolean {
  const standIn = getServiceAddress('content');
  const isContentService = standIn
    ? url.startsWith(standIn)
    : url.includes(API_DOMAIN) || url.includes(CDN_DOMAIN);
  return isContentService && url.includes('graphql');
}
