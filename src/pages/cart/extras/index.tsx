import { Fragment } from 'react';

import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { behindFlag } from '@/components/debug-tools/behind-flag';
import { useFormatMenuPrice } from '@/components/product/use-format-menu-price';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag } from '@/state/launchdarkly';

import { AddExtrasAccordion } from './add-extras-accordion';
import { AddExtrasContentItem } from './add-extras-content-item';
import { getAddOnLimit } from './add-ons';
import { useCartAddOns } from './use-cart-add-ons';
import { useFeatureMenuAddOn } from './use-feature-menu-add-on';

const AddExtrasDebug = behindFlag(
  LaunchDarklyFlag.ENABLE_DEBUG_TOOL,
  (tools) => tools.AddExtrasDebug,
);

/** Where the guest adds small things to the order: sauces, a dessert. */
export function ExtrasCondimentsPage() {
  const formatMessage = useFormatMessage();
  const formatPrice = useFormatMenuPrice();
  const dismiss = useGetModalDismiss();
  const { sections } = useFeatureMenuAddOn();
  const {
    addOnSelections,
    updateQuantityForItem,
    totalPrice,
    totalQuantity,
    isEdit,
    handleAddToCart,
  } = useCartAddOns({ addOnData: sections });
  const heading = formatMessage({ id: 'addCondiments' });
  const price = formatPrice(totalPrice);
  const action = formatMessage({ id: isEdit ? 'updateCart' : 'addToOrder' });
  const spokenAction = formatMessage(
    { id: 'addQuantityAndItemWithPrice' },
    { quantity: totalQuantity, itemName: totalQuantity > 1 ? 'Extras' : 'Extra', price },
  );

  return (
    <CardModal
      headerText={heading}
      analyticsEvent={heading}
      scrollView
      standardPadding
      footer={
        <ActionButton
          fullWidth
          testID="extras-add-to-order-button"
          aria-label={price ? spokenAction : undefined}
          onPress={() => {
            handleAddToCart();
            dismiss();
          }}
        >
          {price ? `${action} — ${price}` : action}
        </ActionButton>
      }
    >
      <VStack gap="$4" py="$4">
        {sections.map((section) => (
          <AddExtrasAccordion
            key={section._id}
            title={section.name?.locale ?? ''}
            subtitle={
              section.maxAmount
                ? formatMessage({ id: 'totalChoices' }, { amount: section.maxAmount })
                : undefined
            }
          >
            {section.options.map((choice) => (
              <Fragment key={choice._key}>
                <AddExtrasDebug addOn={choice.option} />
                <AddExtrasContentItem
                  item={choice.option}
                  quantity={addOnSelections[choice._key]?.quantity ?? 0}
                  max={getAddOnLimit(choice, section, addOnSelections)}
                  isCounted={Boolean(section.maxAmount)}
                  onChange={(quantity) => updateQuantityForItem(choice, quantity)}
                />
              </Fragment>
            ))}
          </AddExtrasAccordion>
        ))}
      </VStack>
    </CardModal>
  );
}
