import { useEffect } from 'react';

import { openUrl } from '@/platform/open-url';
import { ActionButton } from '@/ruv/components/action-button';
import { KitModal } from '@/ruv/components/kit-modal';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/state/launchdarkly';
import { useUIContext } from '@/state/ui';
import { WEB_APP_MODAL_CONTENT_MAX_WIDTH } from '@/utils/constants';
import { getConfigValue } from '@/utils/environment';
import { logger } from '@/utils/logger';

export enum ForceAppUpdateVariations {
  NONE = 'none',
  LOW = 'low',
  MEDIUM = 'medium',
  HIGH = 'high',
}

const FORCING: readonly string[] = [
  ForceAppUpdateVariations.LOW,
  ForceAppUpdateVariations.MEDIUM,
  ForceAppUpdateVariations.HIGH,
];
const HEADER = 'News Flash!';
const BODY = 'Update required.';

const Content = KitModal.Content.withConfig({
  role: 'alert',
  width: '80%',
  maxWidth: `${WEB_APP_MODAL_CONTENT_MAX_WIDTH}px`,
  alignItems: 'center',
  p: '$6',
  gap: '$3',
});
const Title = OverlayTitle.withConfig({
  variant: 'headerOne',
  fontFamily: 'heading',
  textAlign: 'center',
});
const Caption = Text.withConfig({ fontWeight: 700, textAlign: 'center' });
const SubCaption = Text.withConfig({ variant: 'copyTwo', textAlign: 'center', mb: '$3' });

/**
 * Stands in the way of an app that is too old. Only a fresh answer of the flag service counts: what
 * an earlier run stored may long be outdated.
 */
export function ForceUpdateModal() {
  const formatMessage = useFormatMessage();
  const level = useFlag(LaunchDarklyFlag.ENABLE_FORCED_NATIVE_APP_UPDATE);
  const { flagsLoadStatus } = useLDContext();
  const { setIsUpdateModalOpen } = useUIContext();
  const storeUrl = String(getConfigValue({ key: 'playStoreUrl', defaultValue: '' }));
  const isShown =
    Boolean(storeUrl) && FORCING.includes(String(level)) && flagsLoadStatus === 'network';

  useEffect(() => {
    setIsUpdateModalOpen(isShown);
    if (!isShown) return;
    logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
      Message: 'Force update app',
      ModalHeader: HEADER,
      ModalMessage: BODY,
      bodyMessage: BODY,
      modalHeader: HEADER,
    });
  }, [isShown, setIsUpdateModalOpen]);

  if (!isShown) return null;
  const openStore = () =>
    void openUrl(storeUrl).catch((error: unknown) =>
      logger.warn({
        message: `Link: there was an error opening the app store URL: ${storeUrl}`,
        error,
      }),
    );
  return (
    <KitModal isOpen closeOnOverlayClick={false}>
      <Content>
        <Title>{formatMessage({ id: 'forceUpdateModalTitle' })}</Title>
        <Caption>{formatMessage({ id: 'forceUpdateModalCaption' })}</Caption>
        <SubCaption>{formatMessage({ id: 'forceUpdateModalSubCaption' })}</SubCaption>
        <ActionButton onPress={openStore}>{formatMessage({ id: 'updateNow' })}</ActionButton>
      </Content>
    </KitModal>
  );
}
