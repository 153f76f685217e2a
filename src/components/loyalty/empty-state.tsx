import { ScrollView, useWindowDimensions } from 'react-native';

import { PageFooter } from '@/components/card-modal/footer';
import { LoyaltyRewardsLogo } from '@/components/loyalty-rewards-logo';
import { MarketingTileList } from '@/components/marketing/tile-list';
import { Picture } from '@/components/picture';
import { SanityBlockRenderer } from '@/components/rich-text';
import type { EmptyStateFragment } from '@/generated/sanity-graphql';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';

/** Of the window's height. */
const PICTURE_HEIGHT = 0.2;

/** What the editors say where a guest has nothing yet. */
export function EmptyState({ content }: { content: EmptyStateFragment }) {
  const { isAuthenticated } = useAuthContext();
  const { height } = useWindowDimensions();
  const { headerText, image, title, subtitle, description } = content;
  const { marketingTileList, terms, buttonAction } = content;
  const signUp = isAuthenticated ? undefined : buttonAction?.actionText?.locale;
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false}>
        <VStack alignItems="center" gap="$3" px="$6" py="$8">
          <LoyaltyRewardsLogo />
          {headerText?.locale ? (
            <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
              {headerText.locale}
            </Header>
          ) : null}
          {image?.locale?.app ? (
            <Picture
              image={image.locale.app}
              alt={image.locale.imageDescription || 'Empty Image'}
              width="full"
              height={`${Math.round(height * PICTURE_HEIGHT)}px`}
              objectFitContain
            />
          ) : null}
          {title?.locale ? (
            <Header variant="headerTwo" textAlign="center" mb="$0">
              {title.locale}
            </Header>
          ) : null}
          {subtitle?.locale ? (
            <Header variant="headerFour" fontFamily="body" textAlign="center" mb="$0">
              {subtitle.locale}
            </Header>
          ) : null}
          <SanityBlockRenderer
            content={description?.locale}
            textProps={{ textAlign: 'center' }}
            linkProps={{ underline: true }}
          />
          <MarketingTileList tiles={marketingTileList?.tiles} />
          <SanityBlockRenderer
            content={terms?.locale}
            textProps={{ variant: 'copyTwo', textAlign: 'center' }}
          />
        </VStack>
      </ScrollView>
      {signUp ? (
        <PageFooter>
          <ActionButton fullWidth to={buttonAction?.actionUrl?.locale ?? ''}>
            {signUp}
          </ActionButton>
        </PageFooter>
      ) : null}
    </>
  );
}
