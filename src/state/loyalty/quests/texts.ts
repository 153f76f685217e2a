import type { FormatMessage } from '@/state/intl/format-message';

/** Guests know quests as challenges. */
export const getQuestText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'challenge' });
export const getContinueQuestText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'continueChallenge' });
export const getQuestTermsText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'questTerms' }, { quest: getQuestText(formatMessage) });
export const getLinkText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'viewTerms' });
export const getQuestStartedBadgeText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'challengeStarted' });
export const getQuestLoadErrorText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'questLoadError' }, { quest: getQuestText(formatMessage) });
export const getQuestCheckConnectionText = (formatMessage: FormatMessage): string =>
  formatMessage({ id: 'questCheckNetworkText' });
