import { useEffect, useEffectEvent, useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { toaster } from '@/components/toaster';
import { useBackToClose } from '@/platform/back-button';
import { cameraPermission, type Photo } from '@/platform/camera';
import { useHardwareBack } from '@/platform/hardware-back';
import { useFormatMessage } from '@/state/intl/format-message';
import { openPushSetting } from '@/state/os-prompts/prompts';
import { useIsMounted } from '@/utils/hooks/use-is-mounted';
import { usePermission } from '@/utils/hooks/use-permission';
import { logger } from '@/utils/logger';

import { CameraScreen } from './camera-screen';
import type { CameraOptions, FlipMode } from './options';
import { PhotoReviewScreen } from './photo-review-screen';
import { processPhoto } from './process-photo';

interface Props {
  /** The side to begin with. */
  flip: FlipMode;
  options?: CameraOptions;
  /** Gets the photo as Base64 text. */
  callback: (image: string) => void;
  onClose: () => void;
  onCameraAccessDenied: () => void;
}

/** Takes a photo for a campaign's page, over that page. */
export function Camera({ flip, options = {}, callback, onClose, onCameraAccessDenied }: Props) {
  const formatMessage = useFormatMessage();
  const [permission, askForPermission] = usePermission(cameraPermission);
  const [reviewed, setReviewed] = useState<Photo | null>(null);
  const isMounted = useIsMounted();
  // "Back" is a button of the phone, or of the browser.
  useHardwareBack(onClose);
  useBackToClose(onClose);
  const { format, maxSize, maxWidth, maxHeight, fixMirroring } = options;

  const report = (error: unknown) => {
    logger.error({ error, message: 'Failed to take a photo for a campaign' });
    toaster.negative(formatMessage({ id: 'somethingWrong' }));
  };
  const send = async (photo: Photo) => {
    const image = await processPhoto(
      photo,
      flip,
      format,
      maxSize,
      maxWidth,
      maxHeight,
      fixMirroring,
    );
    // A guest who closes the camera meanwhile doesn't want it sent.
    if (isMounted.current) callback(image);
  };

  const handlePermission = useEffectEvent(() => {
    if (permission === 'undetermined') askForPermission().catch(report);
    if (permission === 'denied') onCameraAccessDenied();
  });
  useEffect(() => handlePermission(), [permission]);

  if (permission === 'denied') {
    return (
      <ConfirmDialog
        showDialog
        heading={formatMessage({ id: 'allowCameraAccess' })}
        body={formatMessage({ id: 'goToDeviceSettings' })}
        confirmLabel={formatMessage({ id: 'openDeviceSettings' })}
        cancelLabel={formatMessage({ id: 'notNow' })}
        modalAppearanceEventMessage="Confirm Open device Camera Access settings"
        onConfirm={() => {
          openPushSetting();
          onClose();
        }}
        onCancel={onClose}
        onDismiss={onClose}
      />
    );
  }
  if (reviewed) {
    return (
      <PhotoReviewScreen
        photo={reviewed}
        flip={flip}
        onRetake={() => setReviewed(null)}
        onSubmit={() => send(reviewed).catch(report)}
        onClose={onClose}
      />
    );
  }
  return (
    <CameraScreen
      flip={flip}
      onTakePhoto={options.enablePreview ? setReviewed : send}
      onFailure={report}
      onClose={onClose}
      promptText={options.promptText}
      flippable={options.flippable}
      imageOverlay={options.imageOverlay}
      textInstructions={options.textInstructions}
      isCameraReady={permission === 'granted'}
    />
  );
}
