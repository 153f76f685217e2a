import type { ReactNode } from 'react';

import { formatCurrencyCodeForRegion } from '@/components/currency';
import { ActionButton } from '@/ruv/components/action-button';
import { Center, VStack } from '@/ruv/components/box';
import { Radio } from '@/ruv/components/radio';
import { Text } from '@/ruv/components/text';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  LOCALE_SEPARATOR,
  type Language,
  type LocaleData,
  type RegionCode,
} from '@/utils/intl/locales';

export type RegionFilter = (region: RegionCode) => boolean;

interface ContentsProps {
  regionFilter?: RegionFilter;
  langKey: Language;
  regionKey: RegionCode;
  /** Reports a choice, which applies nothing yet. */
  handleSelection: (language: Language, region: RegionCode) => void;
  /** Applies the choice. */
  setLanguage: () => void;
  applyButtonText: string;
  disclaimer?: ReactNode;
  /** Element id of the heading that names the choices. */
  ariaRadioGroupLabeledBy?: string;
}

const Choices = Radio.Group.withConfig({ alignSelf: 'center', alignItems: 'flex-start', my: '$4' });
const Choice = Radio.withConfig({ my: '$2' });
const LanguageName = Text.withConfig({ variant: 'headerThree', mb: 0 });
const RegionName = Text.withConfig({ variant: 'copyOne', mb: 0 });
const Disclaimer = Text.withConfig({ size: 'sm', textAlign: 'center', mb: '$4' });

export function LanguageSelectorModalContents({
  regionFilter = Boolean,
  langKey,
  regionKey,
  handleSelection,
  setLanguage,
  applyButtonText,
  disclaimer,
  ariaRadioGroupLabeledBy = '',
}: ContentsProps) {
  const formatMessage = useFormatMessage();
  const {
    supportedLocales,
    region: currentRegion,
    readableLanguages,
    readableRegions,
  } = useLocale();
  // Canada has two languages to choose from, and no other region.
  const isSingleRegion = currentRegion === 'CA';
  const offered = supportedLocales.filter(
    ({ region }) => (!isSingleRegion || region === 'CA') && regionFilter(region),
  );

  const renderChoice = ({ code, language, region }: LocaleData) => {
    const tag = code.toLowerCase();
    const name = readableLanguages[language];
    return (
      <Choice
        key={code}
        value={code}
        testID={`dialog-button-${tag}`}
        aria-label={`${formatMessage({ id: 'select' })} ${name} / ${region}`}
      >
        <VStack>
          <LanguageName accessibilityLanguage={language}>{name}</LanguageName>
          {isSingleRegion ? null : (
            <RegionName testID={`dialog-code-${tag}`}>
              {formatCurrencyCodeForRegion(readableRegions[region])}
            </RegionName>
          )}
        </VStack>
      </Choice>
    );
  };

  return (
    <>
      <Choices
        name={ariaRadioGroupLabeledBy}
        aria-labelledby={ariaRadioGroupLabeledBy}
        value={`${langKey}${LOCALE_SEPARATOR}${regionKey}`}
        onChange={(code) => {
          const [language, region] = code.split(LOCALE_SEPARATOR);
          handleSelection(language as Language, region as RegionCode);
        }}
      >
        {offered.map(renderChoice)}
      </Choices>
      {disclaimer ? <Disclaimer>{disclaimer}</Disclaimer> : null}
      <Center>
        <ActionButton testID="action-button-apply-language-selection" onPress={setLanguage}>
          {applyButtonText}
        </ActionButton>
      </Center>
    </>
  );
}
