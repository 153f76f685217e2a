import { QuestFragmentDoc, useActivateQuestMutation } from '@/generated/graphql-gateway';
import { logger } from '@/utils/logger';

import { useLoyaltyUser } from '../use-loyalty-user';

/** Takes a quest on. The answer shows wherever the quest does. */
export function useActivateQuest({ questId = '' }: { questId?: string }) {
  const { loyaltyUser } = useLoyaltyUser();
  const [activate, state] = useActivateQuestMutation({
    update: (cache, { data }) => {
      const quest = data?.loyaltyActivateQuest;
      if (!quest) return;
      cache.writeFragment({
        id: `LoyaltyQuest:${questId}`,
        fragment: QuestFragmentDoc,
        fragmentName: 'QuestFragment',
        // The engine may answer with the quest's own copy for this guest.
        data: { ...quest, id: questId },
      });
    },
  });
  const activateQuest = async (): Promise<void> => {
    try {
      await activate({ variables: { questId, loyaltyId: loyaltyUser?.id ?? '' } });
    } catch (error) {
      logger.error(`Error activating quest: ${questId} ${JSON.stringify(error)}`);
    }
  };
  return [activateQuest, state] as const;
}
