import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { LiveCamera, type LiveCameraHandle, type Photo } from '@/platform/camera';
import { PlatformImage } from '@/platform/image';
import { Box, Center, HStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { useFormatMessage } from '@/state/intl/format-message';

import { FlipMode } from './options';
import {
  CameraFrame,
  CameraIcons,
  CloseButton,
  CustomButton,
  HIT_SLOP,
  Instruction,
  PromptText,
  PromptTextContainer,
  TopBar,
} from './pieces';
import { getNormalizedImage } from './process-photo';

const Shutter = Pressable.withConfig({
  width: '54px',
  height: '54px',
  borderRadius: 'full',
  borderWidth: 4,
  borderColor: 'white',
  bg: 'black',
  alignItems: 'center',
  justifyContent: 'center',
  _disabled: { opacity: 0.4 },
});
const ShutterDisc = Box.withConfig({
  width: '36px',
  height: '36px',
  borderRadius: 'full',
  bg: 'white',
});

interface Props {
  flip?: FlipMode;
  /** The shutter rests until it is done. */
  onTakePhoto: (photo: Photo) => Promise<void> | void;
  onFailure: (error: unknown) => void;
  onClose: () => void;
  promptText?: string;
  flippable?: boolean;
  imageOverlay?: string;
  textInstructions?: string;
  isCameraReady?: boolean;
}

/** The live picture, and what takes a photo of it. */
export function CameraScreen({
  flip = FlipMode.Front,
  onTakePhoto,
  onFailure,
  onClose,
  promptText,
  flippable = false,
  imageOverlay = '',
  textInstructions = '',
  isCameraReady = false,
}: Props) {
  const formatMessage = useFormatMessage();
  const camera = useRef<LiveCameraHandle>(null);
  const [side, setSide] = useState(flip);
  const [isFlashOn, setIsFlashOn] = useState(false);
  const [isLive, setIsLive] = useState(false);
  const [isBroken, setIsBroken] = useState(false);
  const [isTaking, setIsTaking] = useState(false);

  const takePhoto = async () => {
    setIsTaking(true);
    try {
      const photo = await camera.current?.takePhoto();
      if (photo) await onTakePhoto(photo);
    } catch (error) {
      onFailure(error);
    }
    setIsTaking(false);
  };

  const getInstruction = () => {
    if (isBroken) return formatMessage({ id: 'cameraUnavailable' });
    return isCameraReady ? textInstructions : formatMessage({ id: 'waitingForCamera' });
  };
  const instruction = getInstruction();

  return (
    <CameraFrame title={formatMessage({ id: 'takePhoto' })}>
      <TopBar>
        <CloseButton onPress={onClose} />
        {flippable ? (
          <HStack gap="$4">
            <CustomButton
              hitSlop={HIT_SLOP}
              aria-label={formatMessage({ id: 'switchCamera' })}
              onPress={() => setSide(side === FlipMode.Back ? FlipMode.Front : FlipMode.Back)}
            >
              <CameraIcons name="mi:flip-camera-android" />
            </CustomButton>
            <CustomButton
              hitSlop={HIT_SLOP}
              role="switch"
              aria-checked={isFlashOn}
              aria-label={formatMessage({ id: 'flash' })}
              onPress={() => setIsFlashOn(!isFlashOn)}
            >
              <CameraIcons name={isFlashOn ? 'mi:flash-on' : 'mi:flash-off'} />
            </CustomButton>
          </HStack>
        ) : null}
      </TopBar>
      <Box flex={80} overflow="hidden">
        {isCameraReady ? (
          <LiveCamera
            handle={camera}
            side={side}
            isFlashOn={isFlashOn}
            onReady={() => setIsLive(true)}
            onFailure={() => setIsBroken(true)}
          />
        ) : null}
        {promptText ? (
          <PromptTextContainer pointerEvents="none">
            <PromptText>{promptText}</PromptText>
          </PromptTextContainer>
        ) : null}
        {imageOverlay ? (
          <Box style={StyleSheet.absoluteFill} pointerEvents="none">
            <PlatformImage
              source={{ uri: getNormalizedImage(imageOverlay) }}
              accessibilityLabel=""
              style={StyleSheet.absoluteFill}
            />
          </Box>
        ) : null}
        {instruction ? <Instruction>{instruction}</Instruction> : null}
      </Box>
      <Center flex={15} minHeight="72px" bg="black">
        <Shutter
          aria-label={formatMessage({ id: 'takePhoto' })}
          testID="camera-shutter"
          isDisabled={!isLive || isBroken || isTaking}
          onPress={takePhoto}
        >
          <ShutterDisc />
        </Shutter>
      </Center>
    </CameraFrame>
  );
}
