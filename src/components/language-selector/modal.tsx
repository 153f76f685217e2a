import { useEffect, useState, type ReactNode } from 'react';

import { Modal, ModalContent, ModalHeader } from '@/components/modal';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { updateAmplitudeUserAttributes } from '@/state/amplitude/identity';
import { logEvent } from '@/state/amplitude/log-event';
import { inferSupportedLocale, useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';

import { LanguageSelectorModalContents, type RegionFilter } from './modal-contents';
import { useChangeLocale } from './use-change-locale';

const HEADING_ID = 'language-select-modal-heading';

const Explanation = Text.withConfig({ variant: 'copyOne', textAlign: 'center' });

interface ModalProps {
  onModalDismiss: () => void;
  heading?: string;
  /** Two texts above the choices. */
  primaryText?: ReactNode;
  secondaryText?: ReactNode;
  /** Below the choices. */
  disclaimer?: ReactNode;
  /** Says which regions' locales are offered; all, without it. */
  regionFilter?: RegionFilter;
}

export function LanguageSelectorModal({
  onModalDismiss,
  heading,
  primaryText,
  secondaryText,
  disclaimer,
  regionFilter,
}: ModalProps) {
  const formatMessage = useFormatMessage();
  const { language, region, locale } = useLocale();
  const [selection, setSelection] = useState({ langKey: language, regionKey: region });
  const { langKey, regionKey } = selection;
  const changeLocale = useChangeLocale(selection);

  useEffect(
    () => logEvent(CustomEventNames.LOCALE_SELECTOR_MODAL_SHOWN, EventTypes.Navigation),
    [],
  );
  useEffect(() => updateAmplitudeUserAttributes({ language }), [language]);

  const apply = () => {
    if (inferSupportedLocale(langKey, regionKey) !== locale) changeLocale();
    onModalDismiss();
  };

  const title =
    heading ?? formatMessage({ id: region === 'CA' ? 'selectLanguage' : 'changeLanguage' });
  return (
    <Modal
      onDismiss={onModalDismiss}
      amplitudeEventData={{
        modalAppearanceEventMessage: 'Language and region selector',
        modalHeader: title,
      }}
      backgroundColor="__legacyToken.background-dialog"
      header={
        <ModalHeader nativeID={HEADING_ID} variant="headerOne" lineHeight="2xl" fontSize="lg">
          {title}
        </ModalHeader>
      }
    >
      <ModalContent testID="select-language-modal">
        {primaryText || secondaryText ? (
          <>
            <Explanation>{primaryText}</Explanation>
            <Explanation>{secondaryText}</Explanation>
          </>
        ) : null}
        <LanguageSelectorModalContents
          ariaRadioGroupLabeledBy={HEADING_ID}
          regionFilter={regionFilter}
          langKey={langKey}
          regionKey={regionKey}
          disclaimer={disclaimer}
          applyButtonText={formatMessage({ id: 'apply' })}
          setLanguage={apply}
          handleSelection={(chosenLanguage, chosenRegion) =>
            setSelection({ langKey: chosenLanguage, regionKey: chosenRegion })
          }
        />
      </ModalContent>
    </Modal>
  );
}
