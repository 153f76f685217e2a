import { Box, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import { useLocale } from '@/state/intl';
import { useStoreContext } from '@/state/store';

import { NutritionDisclaimer } from './nutrition-disclaimer';
import { SodiumFlag } from './sodium-flag';

/** The law gives the words, in English. */
function SodiumDisclaimerUS() {
  const { region } = useLocale();
  if (region !== 'US') return null;
  return (
    <Text variant="copyTwo">
      {'Warning: '}
      <SodiumFlag size="22px" style={{ transform: [{ translateY: 5 }] }} />
      {
        ' indicates that sodium (salt) content of this item is higher than the total daily recommended limit (2,300mg). High Sodium intake can increase blood pressure and risk of heart disease and stroke.'
      }
    </Text>
  );
}

/** What has to be said below a product. */
export function LegalDisclaimers({
  hideNutritionLegalDisclaimer = false,
}: {
  hideNutritionLegalDisclaimer?: boolean;
}) {
  const { noStoreSelected } = useStoreContext();
  const { featureDisclaimers } = useFeatureDisclaimers();
  return (
    <VStack gap="$2">
      {noStoreSelected && featureDisclaimers?.itemAvailability?.locale ? (
        <Text variant="copyTwo">{featureDisclaimers.itemAvailability.locale}</Text>
      ) : null}
      {hideNutritionLegalDisclaimer ? null : (
        <Box testID="wizard-nutrition-disclaimer">
          <NutritionDisclaimer content={featureDisclaimers?.superUpsell?.localeRaw} />
          <NutritionDisclaimer content={featureDisclaimers?.calorie?.localeRaw} />
        </Box>
      )}
      <SodiumDisclaimerUS />
    </VStack>
  );
}
