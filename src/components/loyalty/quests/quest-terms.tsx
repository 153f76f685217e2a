import { SanityBlockRenderer } from '@/components/rich-text';
import { VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { getQuestTermsText } from '@/state/loyalty/quests/texts';
import type { LocaleRawField } from '@/utils/intl/content-locale';

/** The conditions of a challenge. */
export function QuestTerms({ cmsQuestTerms }: { cmsQuestTerms?: LocaleRawField | null }) {
  const formatMessage = useFormatMessage();
  if (!cmsQuestTerms?.localeRaw) return null;
  return (
    <VStack>
      <Header>{getQuestTermsText(formatMessage)}</Header>
      <SanityBlockRenderer content={cmsQuestTerms.localeRaw} />
    </VStack>
  );
}
