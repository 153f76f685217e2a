import { Camera, CameraView } from 'expo-camera';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';

export interface Photo {
  uri: string;
  /** Without the head of a data URL. */
  base64: string;
  /** In pixels; 0 when the camera doesn't tell. */
  width: number;
  height: number;
}

export interface LiveCameraHandle {
  takePhoto: () => Promise<Photo | undefined>;
}

interface Props {
  handle: Ref<LiveCameraHandle>;
  side: 'front' | 'back';
  isFlashOn: boolean;
  /** It may take photos from then on. */
  onReady: () => void;
  /** There is no such camera, or another app has it. */
  onFailure: () => void;
}

const NOT_READY = 'ERR_CAMERA_NOT_READY';
const TRIES = 20;
const TRY_AGAIN_AFTER_MS = 100;

/** A browser calls its camera ready a moment before the first picture is there. */
async function whenReady<T>(take: () => Promise<T>, triesLeft = TRIES): Promise<T> {
  try {
    return await take();
  } catch (error) {
    if (!triesLeft || (error as { code?: string }).code !== NOT_READY) throw error;
    await new Promise((resolve) => setTimeout(resolve, TRY_AGAIN_AFTER_MS));
    return whenReady(take, triesLeft - 1);
  }
}

const withoutHead = (text: string): string => text.slice(text.indexOf(',') + 1);

/** What the camera sees, filling its place. */
export function LiveCamera({ handle, side, isFlashOn, onReady, onFailure }: Props) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(handle, () => ({
    takePhoto: async () => {
      // A browser makes other pictures than a phone unless it is told.
      const photo = await whenReady(async () =>
        camera.current?.takePictureAsync({ base64: true, imageType: 'jpg' }),
      );
      if (!photo) return undefined;
      const { uri, base64 = '', width = 0, height = 0 } = photo;
      return { uri, base64: withoutHead(base64), width, height };
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={side}
      flash={isFlashOn ? 'on' : 'off'}
      onCameraReady={onReady}
      onMountError={onFailure}
    />
  );
}

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

export const cameraPermission = {
  /** A phone says "denied", too, where it would ask again: after a yes for one time, or a first no. */
  get: async () => {
    const { granted, canAskAgain, status } = await Camera.getCameraPermissionsAsync();
    return (granted || !canAskAgain ? status : 'undetermined') as CameraPermission;
  },
  request: async () => (await Camera.requestCameraPermissionsAsync()).status as CameraPermission,
};
