import { maySound } from '../audio/may-sound';

import type { FilmProps } from './film';

const COVERING = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;

/** The browser's own: the package's player fails aloud when its film goes before it has begun. */
export const Film = ({ video, isMuted, isLooping = false, onLoad, onEnd }: FilmProps) => (
  <video
    src={video as string}
    autoPlay
    playsInline
    disablePictureInPicture
    loop={isLooping}
    muted={isMuted || !maySound()}
    onLoadedMetadata={({ currentTarget }) => onLoad?.(currentTarget.duration)}
    onEnded={onEnd}
    onError={onEnd}
    style={COVERING}
  />
);
