import { useEffect, useState, type ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import { FullWidthAutoHeightImage } from '@/components/picture';
import { Box } from '@/ruv/components/box';
import { ZIndex } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverMenuSection } from '@/state/app-takeover';
import { maybePlayAudioOnce } from '@/state/app-takeover/play-audio';

import { toImageSource } from '../tiles/tile-takeover';

const TRANSITION_MS = 5000;

/** Welcomes the guest to a campaign's section with a picture over the page, and a sound. */
export function AppTakeoverMenuSectionTransition({ sectionId }: { sectionId?: string }) {
  const { isTakeoverActive, transitionAudio, transitionPicture, transitionPictureTime } =
    useAppTakeoverMenuSection(sectionId);
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (!isTakeoverActive) return undefined;
    maybePlayAudioOnce(transitionAudio);
    const timer = setTimeout(() => setIsDone(true), transitionPictureTime ?? TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isTakeoverActive, transitionAudio, transitionPictureTime]);

  const picture = toImageSource(transitionPicture);
  if (!isTakeoverActive || isDone || !picture) return null;
  return (
    <Box style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Image source={picture} style={styles.picture} />
    </Box>
  );
}

/** The page of a section, in a campaign's colours while one is on. */
export function SectionPageFrame({
  sectionId,
  children,
}: {
  /** None where no campaign dresses the page. */
  sectionId?: string;
  children: ReactNode;
}) {
  const { itemBackgroundColor, footerImage, footerImageOffset } =
    useAppTakeoverMenuSection(sectionId);
  const footer = toImageSource(footerImage);
  return (
    <Box flex={1} bg={itemBackgroundColor as 'white'}>
      <AppTakeoverMenuSectionTransition sectionId={sectionId} />
      {children}
      {footer ? (
        <>
          <Box width="full" height={`${footerImageOffset ?? 0}px`} />
          <FullWidthAutoHeightImage source={footer} style={styles.footer} />
        </>
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({
  overlay: { zIndex: ZIndex.OVERLAY, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  footer: { position: 'absolute', bottom: 0 },
});
