import { useGetSupportDataQuery } from '@/generated/sanity-graphql';

/** What the help centre offers, as the content service has it. */
export function useSupportData() {
  const { data, loading } = useGetSupportDataQuery({
    variables: { supportDataId: 'support-data-singleton' },
  });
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
