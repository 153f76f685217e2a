import { LanguageSelector } from '@/components/language-selector';
import { Box } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { PROD_SUPPORTED_REGIONS, regionSupportedLanguages } from '@/utils/intl/locales';

/** Whether there is any other language or region to choose. */
export function useIsLocalizationEnabled(): boolean {
  const { region } = useLocale();
  return (
    regionSupportedLanguages[region].size > 1 || Object.keys(PROD_SUPPORTED_REGIONS).length > 1
  );
}

const Section = Box.withConfig({
  pb: '$4',
  mb: '$4',
  borderBottomWidth: '1',
  borderBottomColor: '__legacyToken.border-color-default',
});

export function LanguageSection() {
  const formatMessage = useFormatMessage();
  if (!useIsLocalizationEnabled()) return null;
  return (
    <Section>
      <Header variant="headerFour">{formatMessage({ id: 'languageAndRegion' })}</Header>
      <LanguageSelector color="__legacyToken.text-default" />
    </Section>
  );
}
