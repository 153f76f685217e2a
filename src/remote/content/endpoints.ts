import { getServiceAddress } from '@/utils/environment/service-addresses';

interface ContentDataset {
  sanityDataset: string;
  sanityProjectId: string;
  /** The service's edge answers faster, a little behind the editors. */
  useCdn?: boolean;
}

const API_DOMAIN = 'api.content.velkaro.example';
const CDN_DOMAIN = 'apicdn.content.velkaro.example';

function getApiBase(
  { sanityProjectId, useCdn = true }: ContentDataset,
  version: 'v1' | 'vX' = 'v1',
): string {
  const standIn = getServiceAddress('content');
  if (standIn) return `${standIn}/${version}`;
  return `https://${sanityProjectId}.${useCdn ? CDN_DOMAIN : API_DOMAIN}/${version}`;
}

export const getSanityGroqQueryUrl = (dataset: ContentDataset): string =>
  `${getApiBase(dataset)}/data/query/${dataset.sanityDataset}`;

/** Where a browser shows one document as it has been published. */
export function getPublishedDocumentUrl(dataset: ContentDataset, id: string): string {
  const query = encodeURIComponent(`*[_id==${JSON.stringify(id)}]\n`);
  const base = getApiBase({ ...dataset, useCdn: false }, 'vX');
  return `${base}/data/query/${dataset.sanityDataset}?query=${query}&perspective=published`;
}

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
