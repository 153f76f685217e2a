import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useSupportData } from '@/state/support/use-support-data';
import { routes } from '@/utils/routing/routes';

/** Where a guest gets help with an order: the chat, or the topic about orders. */
export function useHelpLinkUrlGenerator(orderId: string | undefined) {
  const hasChat = useFlag(LaunchDarklyFlag.ENABLE_PYPESTREAM);
  const { orderingIssuesCategoryGroup, isSupportDataLoading } = useSupportData();
  const query = orderId ? `?orderId=${orderId}` : '';
  const topic = `${routes.supportCategories}/${orderingIssuesCategoryGroup?._id ?? ''}`;
  return {
    helpLinkUrl: `${hasChat ? routes.support : topic}${query}`,
    isLoading: isSupportDataLoading,
  };
}
