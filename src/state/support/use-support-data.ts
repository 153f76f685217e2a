import { useEffect } from 'react';

import { useGetSupportDataQuery } from '@/generated/sanity-graphql';
import { useErrorContext } from '@/state/errors';

/** What the help centre offers, as the content service has it. */
export function useSupportData() {
  const { data, loading } = useGetSupportDataQuery({
    variables: { supportDataId: 'support-data-singleton' },
  });
  const { setSanityDataRef } = useErrorContext();
  useEffect(() => {
    if (data && !loading) setSanityDataRef({ data });
  }, [data, loading, setSanityDataRef]);

  const content = data?.SupportData;
  return {
    supportCategoryGroups: content?.supportCategoryGroups,
    supportDataFaqs: content?.supportDataFaqs,
    orderingIssuesCategoryGroup: content?.orderingIssuesCategoryGroup,
    deliveryNeverArriveSubcategory: content?.deliveryNeverArriveSubcategory,
    deliveryMissingItemsSubcategory: content?.deliveryMissingItemsSubcategory,
    isSupportDataLoading: loading,
  };
}
