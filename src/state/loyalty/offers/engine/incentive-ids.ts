import { groqQuery } from '@/remote/content/groq-query';
import { logger } from '@/utils/logger';

/** What each offer gives first: a product, or for a picker all that it leads to. */
const QUERY = `
  *[_type in ['systemwideOffer', 'configOffer'] && defined(incentives[0])
    && !(incentives[0]._type in ['offerDiscount'])]{
      "refs": incentives[0]{
        _type == 'picker' => @->{"_ref": options[].option._ref},
        (_type == 'combo' || _type == 'item') => {_ref},
        (_type != 'combo' && _type != 'picker') => @
      }
    }.refs._ref`;

/** Content ids of the products that only offers give; nothing when they can't be had now. */
export async function fetchIncentiveIds(endpoint: string): Promise<string[] | undefined> {
  try {
    const ids = await groqQuery<(string | string[] | null)[] | null>(endpoint, QUERY);
    return (ids ?? []).flat().filter((id) => id !== null);
  } catch (error) {
    logger.error(`Error fetching incentive ids with Groq query: ${String(error)}`);
    return undefined;
  }
}
