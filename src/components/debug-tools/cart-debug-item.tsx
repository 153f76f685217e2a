/*
 * Draws one cart entry as a card with its picture, id, name, badges, figures and buttons. An entry
 * with children also gets a Debug button, whose dialog repeats the head and figures and then draws
 * this same card for each child, so a tester can go down as deep as the data does. The loyalty
 * reward found under the entry's id decides on the eligibility badge, the point cost and the
 * reward button. Cards drawn as parts leave out the row of actions and the badges that concern a
 * whole line.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { InlineModal } from '@/components/inline-modal';
import { Picture } from '@/components/picture';
import { openUrl } from '@/platform/open-url';
import { getPublishedDocumentUrl } from '@/remote/content/endpoints';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { MinimalCartEntryType, type MinimalCartPart } from '@/state/cart/cart-entry';
import { calculateEntryTotalPrice } from '@/state/cart/minimal/prices';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { MenuImage } from '@/state/menu/unified/images';
import { env, getConfigValue } from '@/utils/environment';
import { noop } from '@/utils/noop';

import { CartDebugActionButton, QuietCartDebugButton } from './cart-debug-action-button';

/**
 * `value` changes only the background, green or pale grey. The label is shown either way, so a
 * grey badge reads as "not so" rather than as missing.
 */
export const BooleanBadge = ({ value, label }: { value: boolean; label: string }) => (
  <Box
    px="$1"
    borderRadius={5}
    style={{ backgroundColor: value ? primitive.zu.$successLight : primitive.$blackOpacity10 }}
  >
    <Text fontSize={11} fontWeight={500} textAlign="center">
      {label}
    </Text>
  </Box>
);

/** Opens what the editors have published of it. */
export function CartSanityButton({ id }: { id: string }) {
  // The project comes from a flag, while the dataset name is put together here. With `env()`
  // giving 'dev' and the country 'DE', it is `dev_zu_de`; the country is lower-cased for that.
  const sanityProjectId = useFlag(LaunchDarklyFlag.SANITY_PROJECT_ID);
  const country = getConfigValue({ key: 'country', defaultValue: '' }).toLowerCase();
  const dataset = { sanityProjectId, sanityDataset: `${env()}_zu_${country}` };
  // A link that fails to open is passed over in silence: `catch(noop)` keeps the rejected promise
  // from surfacing as an unhandled one.
  return (
    <QuietCartDebugButton
      onPress={() => void openUrl(getPublishedDocumentUrl(dataset, id)).catch(noop)}
    >
      sanity ➚
    </QuietCartDebugButton>
  );
}

/**
 * Leaving out `onDebug` is what hides the Debug button, so the caller decides whether there is
 * anything to go into.
 */
interface HeadProps {
  entry: MinimalCartPart;
  isNested?: boolean;
  isRewardEligible?: boolean;
  onDebug?: () => void;
}

/**
 * The image is cast because its description is read through `locale`. The optional steps cover an
 * entry without an image or a description, and the alternative text is then empty.
 */
const Head = ({ entry, isNested = false, isRewardEligible = false, onDebug }: HeadProps) => (
  <HStack gap="$2">
    <Picture
      image={entry.image}
      size="$10"
      alt={(entry.image as MenuImage | undefined)?.locale?.imageDescription ?? ''}
    />
    <VStack flex={1} gap="$1">
      <Text bold fontSize={10} color="blackOpacity.70">
        {entry.id}
      </Text>
      <Text fontSize={14}>{entry.name}</Text>
      <HStack flexWrap="wrap" gap="$1">
        <BooleanBadge value label={entry.type} />
        {isNested ? null : <BooleanBadge value={false} label="isFavorite" />}
        {isRewardEligible && !isNested ? <BooleanBadge value label="isRewardEligible" /> : null}
      </HStack>
    </VStack>
    <VStack gap="$1">
      <CartSanityButton id={entry.id} />
      {onDebug ? (
        <QuietCartDebugButton startIcon={<Icon name="mi:settings" aria-hidden />} onPress={onDebug}>
          Debug
        </QuietCartDebugButton>
      ) : null}
    </VStack>
  </HStack>
);

/**
 * The check is on the type and not on truthiness, so a reward costing 0 points still shows
 * `pointCost: 0`, while null and undefined add no figure. The first figure has no left border,
 * since the borders only separate neighbours.
 */
function Figures({ entry, pointCost }: { entry: MinimalCartPart; pointCost?: number | null }) {
  const figures = [`qty: ${entry.quantity}`, `price: ${calculateEntryTotalPrice(entry)}`];
  if (typeof pointCost === 'number') figures.push(`pointCost: ${pointCost}`);
  return (
    <HStack my="$2">
      {figures.map((figure, at) => (
        <Box key={at} px="$2" borderLeftWidth={at ? 1 : 0} borderColor="token.border-color-default">
          <Text style={{ fontFamily: 'monospace', fontSize: 12 }}>{figure}</Text>
        </Box>
      ))}
    </HStack>
  );
}

/** Neither has a page of its own. */
const WITHOUT_PAGE: readonly MinimalCartEntryType[] = [
  MinimalCartEntryType.donation,
  MinimalCartEntryType.extra,
];

/**
 * Removal needs the `cartId` together with the type, so an entry without a `cartId` gets no delete
 * button.
 */
function Actions({ entry, hasReward }: { entry: MinimalCartPart; hasReward: boolean }) {
  const { removeItemFromMinimalCart } = useMinimalCart();
  const { cartId, type, url } = entry;
  const openPage = () => router.navigate(url);
  return (
    <HStack flexWrap="wrap" gap="$1">
      {WITHOUT_PAGE.includes(type) ? null : (
        <>
          <CartDebugActionButton onPress={openPage}>edit</CartDebugActionButton>
          <CartDebugActionButton onPress={openPage}>duplicate</CartDebugActionButton>
        </>
      )}
      {cartId ? (
        <CartDebugActionButton onPress={() => removeItemFromMinimalCart({ cartId, type })}>
          delete
        </CartDebugActionButton>
      ) : null}
      {/* Only tells analytics that it was wanted. */}
      {hasReward ? <CartDebugActionButton>apply reward</CartDebugActionButton> : null}
    </HStack>
  );
}

/**
 * Despite its name, `isDebugModalOpen` doesn't say whether this card's own dialog is open. It
 * marks a card that is drawn inside the dialog of its parent.
 */
interface Props {
  cartEntry: MinimalCartPart;
  /** It is shown as a part of another. */
  isDebugModalOpen?: boolean;
}

/** One waiting line, or a part of one, as the app holds it. */
export function CartDebugItem({ cartEntry, isDebugModalOpen = false }: Props) {
  // Each card keeps its own state, so a child's dialog opens over its parent's and closing it
  // leaves the parent's open.
  const [isOpen, setIsOpen] = useState(false);
  // An id that isn't in the map gives undefined, which below means no badge, no point cost and no
  // reward button.
  const reward = useAppSelector(
    ({ loyalty }) => loyalty.rewards.availableLoyaltyRewardsMap[cartEntry.id],
  );
  // The dialog is built only while open, so the cards of the children don't exist until someone
  // asks for them. Their keys join position and id, because the same product can occur twice among
  // the children: `0 fries` and `1 fries` stay apart.
  return (
    <Box bg="white" p="10px" mb="8px" borderRadius={8} testID="cart-debug-item">
      <Head
        entry={cartEntry}
        isNested={isDebugModalOpen}
        isRewardEligible={Boolean(reward)}
        onDebug={cartEntry.children.length > 0 ? () => setIsOpen(true) : undefined}
      />
      <Figures entry={cartEntry} pointCost={reward?.pointCost} />
      {isDebugModalOpen ? null : <Actions entry={cartEntry} hasReward={Boolean(reward)} />}
      {isOpen ? (
        <InlineModal
          isOpen
          onClose={() => setIsOpen(false)}
          header={{ title: `Debug ${cartEntry.type}`, variant: 'light' }}
        >
          <Head entry={cartEntry} isNested />
          <Figures entry={cartEntry} />
          {cartEntry.children.map((child, at) => (
            <CartDebugItem key={`${at} ${child.id}`} cartEntry={child} isDebugModalOpen />
          ))}
        </InlineModal>
      ) : null}
    </Box>
  );
}
