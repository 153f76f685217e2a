import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** A video that the guest plays, stops and winds. */
export function Video({ address, title }: { address: string; title: string }) {
  const player = useVideoPlayer(address);
  return (
    <VideoView
      player={player}
      accessibilityLabel={title}
      contentFit="contain"
      nativeControls
      style={styles.video}
    />
  );
}

const styles = StyleSheet.create({
  video: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'black',
  },
});
