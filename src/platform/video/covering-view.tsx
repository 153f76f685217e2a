import { VideoView, type VideoPlayer } from 'expo-video';
import { StyleSheet } from 'react-native';

/** Shows a film over its whole parent, with nothing to press. */
export const CoveringVideoView = ({ player }: { player: VideoPlayer }) => (
  <VideoView
    player={player}
    contentFit="cover"
    nativeControls={false}
    fullscreenOptions={{ enable: false }}
    allowsPictureInPicture={false}
    style={styles.view}
  />
);

const styles = StyleSheet.create({
  // A browser's film keeps its own size between four edges.
  view: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
