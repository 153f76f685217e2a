/*
 * Asks the guest to share the device's position and then leads on to the offers, whatever the
 * choice. The upper part shows a drawn phone, the lower one the texts and two buttons. Skipping
 * leaves at once, and so does sharing unless the permission was denied before; in that case a
 * modal comes first, and closing it leaves too. No path waits for a position.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GeolocationDeniedModal } from '@/components/geolocation-denied-modal';
import { StaticImage } from '@/components/static-image';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Center, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { StaticImages } from '@/state/content/static-images';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';

import { celebrateOffers } from './leave';

/**
 * Also read by the styles at the end, so it must be defined at module level.
 */
const { zu } = primitive;

/** A phone that shows the restaurants nearby, cut off by the page's lower half. */
const Phone = () => (
  <View style={styles.phone}>
    <StaticImage
      source={StaticImages.MarquellLocation}
      alt="ZU Image"
      width="full"
      height="full"
      objectFitContain
      style={styles.screen}
    />
    <Center position="absolute" bottom="$6" px="$4" py="$2" bg="white" borderRadius="full">
      <Icon variant="marquellLogo" width="75px" height="26px" aria-hidden />
    </Center>
  </View>
);

/** Right after the accounts were linked: with the position the app finds the restaurants nearby. */
export function MarquellLocation() {
  const formatMessage = useFormatMessage();
  const { top, bottom } = useSafeAreaInsets();
  const { data, loading } = useLoyaltyMarquell();
  const { isPermissionPrompt, isPermissionDenied, setPermissionChecking } = useGeolocation();
  // Goes from false to true and never back, since closing the modal leaves the page.
  const [isExplaining, setIsExplaining] = useState(false);
  if (loading) return null;

  // The empty object keeps the destructuring from failing without content. The buttons then fall
  // back to messages, while title and description stay empty.
  const { title, description, shareLocationButton, notShareLocationButton } = data?.location ?? {};
  const share = () => {
    // The return matters: celebrateOffers would take the guest off the page before the modal could
    // be read.
    if (isPermissionDenied) {
      setIsExplaining(true);
      return;
    }
    // Only a permission that is still undecided needs the check. If it was granted before, the
    // guest goes straight on.
    if (isPermissionPrompt) setPermissionChecking();
    celebrateOffers();
  };

  // The safe-area insets are added to fixed paddings. A top inset of 47 gives 79, and a bottom
  // inset of 34 gives 50; on a device without insets 32 and 16 remain.
  return (
    <View style={styles.page}>
      <View style={[styles.upper, { paddingTop: top + 32 }]}>
        <Phone />
      </View>
      <VStack
        alignItems="center"
        px="$4"
        pt="$6"
        bg="token.background-default"
        style={{ paddingBottom: bottom + 16 }}
      >
        <Header variant="headerOne" accessibilityLevel={1} textAlign="center">
          {title}
        </Header>
        <Text textAlign="center" mb="$6">
          {description}
        </Text>
        <ActionButton fullWidth onPress={share}>
          {shareLocationButton?.buttonText?.locale ??
            formatMessage({ id: 'enableLocationServices' })}
        </ActionButton>
        <ActionButton
          fullWidth
          mt="$2"
          variant={ActionButtonVariants.TEXT_ONLY}
          onPress={celebrateOffers}
        >
          {notShareLocationButton?.buttonText?.locale ?? formatMessage({ id: 'skip' })}
        </ActionButton>
      </VStack>
      <GeolocationDeniedModal isOpen={isExplaining} dismissModal={celebrateOffers} />
    </View>
  );
}

/**
 * The phone fills the upper part down to its edge, without padding or round corners at the bottom,
 * so it looks as if it went on behind the lower part. The screen's corners are rounder by less
 * than the frame's, 24 against 32, because it lies 10 further in. Phone uses these styles above
 * their definition, which works because it reads them only when it renders.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: zu.$mayoEggWhite },
  upper: { flex: 1, overflow: 'hidden', alignItems: 'center', backgroundColor: zu.$blueMarquell },
  phone: {
    flex: 1,
    width: 240,
    alignItems: 'center',
    padding: 10,
    paddingBottom: 0,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: zu.$dodBrown,
  },
  screen: {
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: zu.$mayoEggWhite,
  },
});
