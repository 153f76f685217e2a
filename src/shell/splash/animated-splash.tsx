import { StyleSheet, View } from 'react-native';

import { FullScreenLottie } from '@/platform/lottie';
import { FullScreenVideo } from '@/platform/video';
import { primitive } from '@/ruv/themes/zu/primitives';
import type { AppTakeoverConfig } from '@/state/app-takeover/config';
import { isCA } from '@/utils/environment';

import brandAnimation from '@/assets/splash-animation.json';

type SplashScreen = NonNullable<AppTakeoverConfig['splashScreen']>;

/** Lies over the app while it loads: a campaign's film or animation, else the brand's. */
export function AnimatedSplash({ video, lottie, onEnd }: SplashScreen & { onEnd: () => void }) {
  return (
    <View testID="animated-splash" style={StyleSheet.absoluteFill}>
      {video ? (
        <View style={styles.cover}>
          <FullScreenVideo video={video as number} isMuted={isCA} onComplete={onEnd} />
        </View>
      ) : (
        <FullScreenLottie
          source={lottie ?? brandAnimation}
          coverColor={primitive.zu.$mayoEggWhite}
          onFinish={onEnd}
          onFailure={onEnd}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The app beneath mustn't show before the film's first picture.
  cover: { flex: 1, backgroundColor: primitive.zu.$mayoEggWhite },
});
