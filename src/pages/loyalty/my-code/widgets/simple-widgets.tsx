import { MarketingTileGroup } from '@/components/marketing/tile-group';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import type { MarketingTileGroupFragment } from '@/generated/sanity-graphql';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';

/** A text of the content service in the guest's language. */
type LocaleText = { locale?: string | null } | null;
export interface LinkWidget {
  text?: LocaleText;
  link?: LocaleText;
}

export const LoyaltyButtonWidget = ({ link }: { link?: LinkWidget | null }) => (
  <ActionButton
    testID="button-widget"
    alignSelf="center"
    variant={ActionButtonVariants.OUTLINE}
    size={ActionButtonSizes.SMALL}
    to={link?.link?.locale ?? ''}
  >
    {link?.text?.locale ?? ''}
  </ActionButton>
);

export const LoyaltyImageWidget = ({
  image,
}: {
  image?: { locale?: ImageReference | null } | null;
}) => (
  <Picture
    image={image?.locale}
    alt=""
    alignSelf="center"
    width="100%"
    maxWidth="260px"
    height="96px"
    objectFitContain
  />
);

export const LoyaltyTextWidget = ({ text }: { text?: LocaleText }) => (
  <Text variant="copyTwo" textAlign="center" alignSelf="center" maxWidth="288px">
    {text?.locale ?? ''}
  </Text>
);

export const LoyaltyTitleWidget = ({ title }: { title?: LocaleText }) => (
  <Header variant="headerTwo" textAlign="center" mb="$0">
    {title?.locale ?? ''}
  </Header>
);

export const LoyaltyMarketingTileGroupWidget = ({
  marketingTileGroup,
}: {
  marketingTileGroup?: MarketingTileGroupFragment | null;
}) => (
  <Box testID="loyalty-marketing-tile-widget" width="full">
    {marketingTileGroup ? <MarketingTileGroup item={marketingTileGroup} /> : null}
  </Box>
);
