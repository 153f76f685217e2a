import { useState } from 'react';

import { Button } from '@/ruv/components/button';
import { Icon } from '@/ruv/components/icon';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import type { ColorValue } from '@/ruv/kit/types';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';

import { LanguageSelectorModal } from './modal';

/** "fr/CA" */
export const formatActiveLanguageForRegion = (language: string, region: string): string =>
  `${language}/${region}`;

/** Shows the language in use, and opens the choice of another. */
export function LanguageSelector({ color = Styles.color.white }: { color?: ColorValue }) {
  const formatMessage = useFormatMessage();
  const { language, region } = useLocale();
  const [isOpen, setIsOpen] = useState(false);
  const active = formatActiveLanguageForRegion(language, region);
  return (
    <>
      <Button
        variant="ghost"
        alignSelf="flex-start"
        testID="language-selector-button"
        aria-label={`${formatMessage({ id: 'languageAndRegionSelector' })} ${active}`}
        leftIcon={<Icon variant="language" color={color} {...hiddenAccessibilityPlatformProps} />}
        _text={{ color }}
        onPress={() => setIsOpen(true)}
      >
        {active}
      </Button>
      {isOpen ? <LanguageSelectorModal onModalDismiss={() => setIsOpen(false)} /> : null}
    </>
  );
}
