import { useState } from 'react';

import { useAcceleratorBadgesOnMenu } from '@/components/loyalty/accelerator/use-accelerator-badges-on-menu';
import { MenuAcceleratorBadge } from '@/components/loyalty/menu-accelerator-badge';
import { ListCardGroup } from '@/components/product/product-card/list-card-group';
import {
  ProductCard,
  type ProductCardProduct,
} from '@/components/product/product-card/product-card';
import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { formatCalorieRange } from '@/state/menu/menu-utils';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import { useFormatMessage } from '@/state/intl/format-message';
import type { MenuPicker } from '@/state/menu/documents/menu-data';
import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useFormatMoney } from '@/state/ui/money';

import { PickerAspectsUpdateDialog } from '../../frame/questions';
import { SelectorContainer } from '../../frame/step-frame';
import { getUserModifications } from '../configuration';
import { useProductWizardContext } from '../context';
import { FallbackImageSvg } from '../fallback-image';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { logCTAEvent } from '../log-clicks';
import {
  asPicker,
  findCheapestPickerOption,
  findMatchingPickerOption,
  getAspectCalories,
  getFilteredPickerAspects,
  getPickerOptionPriceFromSelections,
  getReachableProducts,
  type PickerAspect,
} from '../picker-choices';

/** A value as a screen reader says it, with the state that the card shows by its frame. */
function useSpeakValue() {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  return (
    { name, price = 0, showPriceUpcharge, calories }: ProductCardProduct,
    description: string | null | undefined,
    isChosen: boolean,
  ): string => {
    const sign = showPriceUpcharge ? '+' : '';
    const cost = price > 0 ? `${sign}${formatCurrencyForLocale(price)}` : '';
    const state = formatMessage({ id: isChosen ? 'selected' : 'notSelected' });
    const parts = [name, description, cost, calories, formatMessage({ id: 'option' }), state];
    return parts.flatMap((part) => (part ? `${part}.` : [])).join(' ');
  };
}

/** What is said of a value: what it leads to, from how much, and with how many calories. */
function useAspectValues(picker: MenuPicker, aspect: PickerAspect, isFirst: boolean) {
  const formatFn = useFormatCalories();
  const { pricingFunction } = useMenuPricingContext();
  const { pickerAspects } = useProductWizardContext().userSelections;
  const { rewardBenefitId } = useProductWizardFlow();
  const speak = useSpeakValue();
  const { experimentEnabled, badges, shouldShowMenuObjectBadge, bonusPoints, pointsMultiplier } =
    useAcceleratorBadgesOnMenu({ menuData: [picker], isFirstPickerAspect: isFirst });

  return (aspect.pickerAspectOptions ?? []).map(({ identifier, name, description, image }) => {
    const value = identifier ?? '';
    const product = findMatchingPickerOption(picker, pickerAspects, aspect._id, value)?.option;
    const picture = aspect.pickerAspectImagesOverride ? image : product?.image;
    const getPrice = () =>
      isFirst
        ? findCheapestPickerOption(picker, aspect._id, value, pricingFunction)
        : getPickerOptionPriceFromSelections(
            picker,
            pickerAspects,
            aspect._id,
            value,
            pricingFunction,
          );
    const earning = isFirst ? getReachableProducts(picker, aspect._id, value) : [product];
    const hasBadge =
      experimentEnabled &&
      !shouldShowMenuObjectBadge &&
      earning.some((one) => badges.has(one?._id ?? ''));
    const productProps = {
      name: name?.locale ?? '',
      image: picture ? JSON.stringify(picture) : undefined,
      // Points pay for it.
      price: rewardBenefitId ? 0 : getPrice(),
      showPriceUpcharge: !isFirst,
      calories: formatCalorieRange({
        ...getAspectCalories(picker, pickerAspects, aspect._id, value),
        formatFn,
      }),
    };
    return {
      value,
      speak: (isChosen: boolean) => speak(productProps, description?.locale, isChosen),
      badge: hasBadge ? { bonusPoints, pointsMultiplier } : undefined,
      productProps,
    };
  });
}

function PickerAspectGroup({
  picker,
  aspect,
  isFirst,
}: {
  picker: MenuPicker;
  aspect: PickerAspect;
  isFirst: boolean;
}) {
  const wizard = useProductWizardContext();
  const values = useAspectValues(picker, aspect, isFirst);
  /** The value that waits for the guest's yes. */
  const [pending, setPending] = useState<string>();
  const chosen = wizard.answered.includes(aspect._id)
    ? wizard.userSelections.pickerAspects[aspect._id]
    : undefined;
  const hasPictures = values.some(({ productProps }) => productProps.image);

  const choose = (value: string) => {
    if (value === chosen) return;
    logButtonClick(
      {
        attributes: {
          component: ClickEventComponentNames.PRODUCT_SELECTION_MODIFICATION,
          componentId: aspect._id,
          headerText: aspect.name?.locale ?? '',
          name: value,
        },
      },
      { logDuplicateClickEvent: true },
    );
    const { comboSlot, modifiers } = getUserModifications(wizard.menuObject, wizard);
    if (comboSlot || modifiers) setPending(value);
    else wizard.updatePickerAspectSelections(aspect._id, value);
  };
  const forget = () => setPending(undefined);
  return (
    <SelectorContainer>
      <ListCardGroup
        header={aspect.name?.locale ?? undefined}
        items={values}
        renderItem={({ item: { value, speak, badge, productProps } }) => (
          <ProductCard
            key={value}
            isFlippable={false}
            isSelected={value === chosen}
            accessibilityRole="radio"
            accessibilityLabel={speak(value === chosen)}
            accessibilitySelected={value === chosen}
            badgeContentLeft={badge && <MenuAcceleratorBadge {...badge} />}
            productProps={{
              ...productProps,
              fallbackImage: hasPictures ? FallbackImageSvg : undefined,
            }}
            onProductPress={() => choose(value)}
          />
        )}
      />
      <PickerAspectsUpdateDialog
        showDialog={pending !== undefined}
        onAnswer={logCTAEvent}
        onConfirm={() => {
          if (pending) wizard.updatePickerAspectSelections(aspect._id, pending);
          forget();
        }}
        onCancel={forget}
        onDismiss={forget}
      />
    </SelectorContainer>
  );
}

/** One thing that a picker asks, such as the size. Without an id it is the first. */
export function ProductPickerFlow({ aspectId }: { aspectId?: string }) {
  const { menuObject, userSelections } = useProductWizardContext();
  const picker = asPicker(menuObject);
  const aspects = getFilteredPickerAspects(picker, userSelections.pickerAspects);
  const aspect = aspects.find(({ _id }) => _id === aspectId) ?? aspects[0];
  if (!picker || !aspect) return null;
  return (
    <PickerAspectGroup
      key={aspect._id}
      picker={picker}
      aspect={aspect}
      isFirst={aspect === aspects[0]}
    />
  );
}
