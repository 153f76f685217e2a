import { useState } from 'react';

import { QuestFragmentDoc, useActivateQuestMutation } from '@/generated/graphql-gateway';
import { useLoyaltyContext } from '@/state/loyalty';
import { logger } from '@/utils/logger';
import { settledWithin } from '@/utils/network/settled-within';

import { useLoyaltyUser } from '../use-loyalty-user';

/** On a lost network the quests come only once it is back: the guest reads of it sooner. */
const LOOK_WAIT_MS = 5000;

/** Takes a quest on. The answer shows wherever the quest does. */
export function useActivateQuest({ questId = '' }: { questId?: string }) {
  const { loyaltyUser } = useLoyaltyUser();
  const { refetchQuests } = useLoyaltyContext();
  const [isLooking, setIsLooking] = useState(false);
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
      const { data } = await activate({ variables: { questId, loyaltyId: loyaltyUser?.id ?? '' } });
      if (data?.loyaltyActivateQuest) return;
    } catch (error) {
      logger.error(`Error activating quest: ${questId} ${JSON.stringify(error)}`);
    }
    // The answer may be lost, and the quest taken on all the same.
    setIsLooking(true);
    await settledWithin(LOOK_WAIT_MS, refetchQuests());
    setIsLooking(false);
  };
  // Until that is known, it hasn't failed.
  return [activateQuest, { ...state, loading: state.loading || isLooking }] as const;
}
