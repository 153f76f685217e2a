import { useVideoPlayer, VideoView, type VideoSource } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

export interface FilmProps {
  video: VideoSource;
  isMuted: boolean;
  isLooping?: boolean;
  /** How many seconds it takes, once that is known. */
  onLoad?: (duration: number) => void;
  /** It has been seen to its end, or can't be shown. A loop may not tell. */
  onEnd: () => void;
}

/** Plays over its whole parent, with nothing to press. */
export function Film({ video, isMuted, isLooping = false, onLoad, onEnd }: FilmProps) {
  const player = useVideoPlayer(video, (created) => {
    created.loop = isLooping;
    created.muted = isMuted;
  });
  const load = useEffectEvent(() => onLoad?.(player.duration));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const subscriptions = [
      player.addListener('playToEnd', () => end()),
      player.addListener('statusChange', ({ status, oldStatus, error }) => {
        if (error || (oldStatus === 'readyToPlay' && status === 'idle')) end();
        else if (status === 'readyToPlay') load();
      }),
    ];
    player.play();
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={false}
      fullscreenOptions={{ enable: false }}
      allowsPictureInPicture={false}
      style={StyleSheet.absoluteFill}
    />
  );
}
