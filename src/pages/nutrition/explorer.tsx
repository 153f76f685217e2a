import { useMemo, useState } from 'react';

import { UnstyledButton } from '@/components/common/unstyled-button';
import { LayoutContainer } from '@/components/layout-container';
import type { NutritionExplorerWidgetFragment } from '@/generated/sanity-graphql';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { Accordion } from './category-row';
import { NutritionFilterModal } from './filter-modal';
import { filterData, getFilterGroup, type FilterGroup, type IdentifiedFilter } from './filters';
import { MadLibSelect } from './mad-lib-select';
import { getParsedMenuData, type ExplorerMenuObject } from './products';

/** The filters in force; each leads back to where they are chosen. */
function Tags({
  activeModalFilters,
  openFilterModal,
}: {
  activeModalFilters: readonly IdentifiedFilter[];
  openFilterModal: () => void;
}) {
  if (activeModalFilters.length === 0) return null;
  return (
    <HStack flexWrap="wrap" gap="$2" testID="tags-container">
      {activeModalFilters.map(({ _id, description }) => (
        <Pressable
          key={_id}
          bg={Styles.color.grey.five}
          borderRadius="full"
          px="$3"
          minHeight="32px"
          justifyContent="center"
          hitSlop={8}
          onPress={openFilterModal}
        >
          <Text variant="copyTwo" bold textTransform="uppercase">
            {description?.locale}
          </Text>
        </Pressable>
      ))}
    </HStack>
  );
}

type Props = Pick<
  NutritionExplorerWidgetFragment,
  'menu' | 'categoryWhitelist' | 'moreOptionsButtonText' | 'madLibFilterGroup' | 'modalFilterGroups'
>;

/** The menu by what is in it: its categories, narrowed by what the guest wants or can't eat. */
export function NutritionExplorerWidget({
  menu,
  categoryWhitelist,
  moreOptionsButtonText,
  madLibFilterGroup,
  modalFilterGroups,
}: Props) {
  const formatMessage = useFormatMessage();
  const hasAllergens = useFlag(LaunchDarklyFlag.ENABLE_NUTRITION_EXPLORER_ALLERGENS);
  const [selectedFilter, setSelectedFilter] = useState<IdentifiedFilter | undefined>(undefined);
  const [activeModalFilters, setActiveModalFilters] = useState<readonly IdentifiedFilter[]>([]);
  const [isModalOpen, setIsModalOpen] = useState(false);

  // The whole menu is read once, not with every filter.
  const categories = useMemo(
    () =>
      getParsedMenuData(
        {
          menu: menu as { options?: ExplorerMenuObject[] } | null,
          categoryWhitelist: categoryWhitelist as { _id?: string }[] | null,
        },
        { enableNutritionExplorerAllergens: Boolean(hasAllergens) },
      ),
    [menu, categoryWhitelist, hasAllergens],
  );
  const sentence = madLibFilterGroup ? getFilterGroup(madLibFilterGroup as FilterGroup) : undefined;
  const filters = selectedFilter ? [...activeModalFilters, selectedFilter] : activeModalFilters;
  const shown = filterData(categories, filters);
  const resultsLeft = shown.reduce((sum, { products }) => sum + products.length, 0);
  const openFilterModal = () => setIsModalOpen(true);
  const moreOptions = moreOptionsButtonText?.locale || formatMessage({ id: 'more' });

  return (
    <LayoutContainer testID="nutrition-explorer" isFullContainer>
      <Box position="absolute" top="$0" left="$0" right="$0" height="$24" bg={Styles.color.black} />
      <VStack
        mx="$4"
        mt="$4"
        p="$4"
        gap="$3"
        bg="token.background-pattern"
        borderRadius="xl"
        shadow={2}
        // The sentence's list lies over the menu.
        zIndex={1}
      >
        <MadLibSelect
          prompt={sentence?.description?.locale}
          filters={sentence?.filters ?? []}
          selectedFilter={selectedFilter}
          onFilterChange={setSelectedFilter}
        />
        <Tags activeModalFilters={activeModalFilters} openFilterModal={openFilterModal} />
        <UnstyledButton
          alignSelf="flex-end"
          minHeight="48px"
          justifyContent="center"
          _text={{ color: 'token.text-active' }}
          onPress={openFilterModal}
        >
          {moreOptions}
        </UnstyledButton>
      </VStack>
      <Text variant="copyTwo" m="$4">
        {formatMessage({ id: 'nutritionCommitment' })}
      </Text>
      <Box px="$4">
        {shown.map((category, position) => (
          <Accordion
            key={category.parentMenuObject._id}
            {...category}
            startsOpen={position === 0}
            hasBorderTop={position > 0}
          />
        ))}
      </Box>
      {isModalOpen ? (
        <NutritionFilterModal
          label={moreOptions}
          filterGroups={(modalFilterGroups ?? [])
            .filter((group) => group !== null)
            .map((group) => getFilterGroup(group as FilterGroup))}
          activeFilters={activeModalFilters}
          resultsLeft={resultsLeft}
          applyFilters={setActiveModalFilters}
          onDismiss={() => setIsModalOpen(false)}
        />
      ) : null}
    </LayoutContainer>
  );
}
