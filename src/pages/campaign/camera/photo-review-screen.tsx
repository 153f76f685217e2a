import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Photo } from '@/platform/camera';
import { PlatformImage } from '@/platform/image';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, Center } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { FlipMode } from './options';
import {
  CameraFrame,
  CloseButton,
  HIT_SLOP,
  RetakeButton,
  RetakeText,
  Title,
  TopBar,
} from './pieces';

interface Props {
  photo: Photo;
  flip: FlipMode;
  onRetake: () => void;
  /** The button is busy until it is done. */
  onSubmit: () => Promise<void>;
  onClose: () => void;
}

/** The photo as it was taken: to be sent, or to be taken again. */
export function PhotoReviewScreen({ photo, flip, onRetake, onSubmit, onClose }: Props) {
  const formatMessage = useFormatMessage();
  const [isSending, setIsSending] = useState(false);
  const submit = async () => {
    setIsSending(true);
    await onSubmit();
    setIsSending(false);
  };
  const title = formatMessage({ id: 'reviewPhoto' });
  return (
    <CameraFrame title={title}>
      <TopBar>
        <CloseButton onPress={onClose} />
        <Title role="heading">{title}</Title>
        <RetakeButton hitSlop={HIT_SLOP} isDisabled={isSending} onPress={onRetake}>
          <RetakeText>{formatMessage({ id: 'retakePhoto' })}</RetakeText>
        </RetakeButton>
      </TopBar>
      <Box flex={80}>
        <PlatformImage
          source={{ uri: photo.uri }}
          accessibilityLabel={title}
          contentFit="contain"
          // The guest sees themselves as in a mirror.
          style={[StyleSheet.absoluteFill, flip === FlipMode.Front && styles.mirrored]}
        />
      </Box>
      <Center flex={15} minHeight="72px" bg="white">
        <ActionButton width="300px" isLoading={isSending} testID="camera-submit" onPress={submit}>
          {formatMessage({ id: 'submitYourPhoto' })}
        </ActionButton>
      </Center>
    </CameraFrame>
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
