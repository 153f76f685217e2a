import { createContext, useContext, type ReactNode } from 'react';

import type { UserQuest } from '../quests';

const QuestContext = createContext<{ quest: Partial<UserQuest> }>({ quest: {} });
QuestContext.displayName = 'QuestContext';

/** Tells the pieces of a quest's page which quest they are about. */
export const QuestProvider = ({ quest, children }: { quest: UserQuest; children: ReactNode }) => (
  <QuestContext value={{ quest }}>{children}</QuestContext>
);

export const useQuestContext = () => useContext(QuestContext);
