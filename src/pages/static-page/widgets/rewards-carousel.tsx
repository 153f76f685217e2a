import { Picture } from '@/components/picture';
import { ResponsiveCarousel } from '@/components/responsive-carousel';
import { Box, Center } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import type { Widget } from './widget';

type Category = NonNullable<
  NonNullable<Widget<'rewardsCarouselWidget'>['rewardCarouselCategories']>[number]
>;
type Reward = NonNullable<NonNullable<Category['rewards']>[number]>;

const { black, white, orange, red, tertiary } = Styles.color;
/** By the category's place in the list; those after the last look like the first. */
const SCHEMES = [
  { bg: 'transparent', color: black },
  { bg: orange, color: black },
  { bg: tertiary, color: white },
  { bg: red, color: white },
  { bg: primitive.zu.$meltyYellow, color: black },
] as const;

const CARD_WIDTH_PX = 260;

const isThere = <T,>(one: T | null): one is T => one !== null;

function CategoryCarousel({ category, position }: { category: Category; position: number }) {
  const formatMessage = useFormatMessage();
  const { bg, color } = SCHEMES[position] ?? SCHEMES[0];
  const renderReward = ({ item }: { item: Reward }) => (
    // Whoever moves by keyboard scrolls the strip by its cards.
    <Center accessible tabIndex={0} bg={bg} borderRadius="lg" p="$4" gap="$2" minHeight="100px">
      <Picture
        image={item.image?.locale}
        alt=""
        objectFitContain
        width="$20"
        height="$20"
        alignSelf="center"
      />
      <Text color={color} textAlign="center">
        {item.name?.locale}
      </Text>
    </Center>
  );
  return (
    <Box mt="$10" alignItems="center">
      <Header mb="$0" textAlign="center">
        {[category.label?.locale, formatMessage({ id: 'mirels' })].filter(Boolean).join(' ')}
      </Header>
      <ResponsiveCarousel
        data={(category.rewards ?? []).filter(isThere)}
        itemWidth={CARD_WIDTH_PX}
        centerCards
        loop={false}
        renderItem={renderReward}
        keyExtractor={({ name }, index) => name?.locale || String(index)}
      />
    </Box>
  );
}

/** What points bring: a strip of rewards for each number of points. */
export const RewardsCarouselWidget = ({
  rewardsCarouselTitle,
  rewardsCarouselDescription,
  rewardCarouselCategories,
}: Widget<'rewardsCarouselWidget'>) => (
  <Box my="$6">
    <Header accessibilityLevel={2}>{rewardsCarouselTitle?.locale}</Header>
    <Text>{rewardsCarouselDescription?.locale}</Text>
    {(rewardCarouselCategories ?? []).filter(isThere).map((category, position) => (
      <CategoryCarousel key={position} category={category} position={position} />
    ))}
  </Box>
);
