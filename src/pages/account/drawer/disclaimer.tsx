import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';

const Wrapper = Box.withConfig({ py: '$4', borderTopWidth: 1, borderColor: 'black' });

/** The brand's two legal lines. */
export function Disclaimer() {
  const { featureDisclaimers } = useFeatureDisclaimers();
  const trademark = featureDisclaimers?.copyrightAndTrademark?.locale;
  const rights = featureDisclaimers?.reservedRights?.locale;
  if (!trademark || !rights) return null;
  return (
    <Wrapper testID="branding-disclaimer">
      <Text size="2xs">{trademark}</Text>
      <Text size="2xs">{rights}</Text>
    </Wrapper>
  );
}
