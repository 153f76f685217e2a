import type { ComponentType } from 'react';

import { InRestaurantRedemptionRewardList } from '../cart/reward-list';
import { LoyaltyQrCodeLoyaltyIdWidget } from '../qr-code-widget';
import { LoyaltyShortCodeWidget } from '../short-code-widget';

import { LoyaltyButtonArrayWidget } from './button-array-widget';
import { LoyaltyPaymentMethodWidget } from './payment-method-widget';
import {
  LoyaltyButtonWidget,
  LoyaltyImageWidget,
  LoyaltyMarketingTileGroupWidget,
  LoyaltyTextWidget,
  LoyaltyTitleWidget,
} from './simple-widgets';
import type { Layout, Widget } from './use-widget-components';

/** What the content service may place on My Code, by the names that it has for them. */
export const LoyaltyInRestaurantRedemptionWidgets = {
  Button: 'buttonWidget',
  Image: 'imageWidget',
  MarketingTiles: 'marketingTileGroupWidget',
  Text: 'textWidget',
  Title: 'titleWidget',
  ShortCodeWidget: 'shortCodeWidget',
  QrCodeLoyaltyIdWidget: 'qrCodeLoyaltyIdWidget',
  CartWidget: 'cartWidget',
  PaymentMethodWidget: 'paymentMethodWidget',
  ButtonArray: 'loyaltyButtonArrayWidget',
} as const;

const Widgets = LoyaltyInRestaurantRedemptionWidgets;

/** The content brings each widget the fields that it reads. */
export const WIDGET_COMPONENTS = {
  [Widgets.Button]: LoyaltyButtonWidget,
  [Widgets.Image]: LoyaltyImageWidget,
  [Widgets.Text]: LoyaltyTextWidget,
  [Widgets.MarketingTiles]: LoyaltyMarketingTileGroupWidget,
  [Widgets.Title]: LoyaltyTitleWidget,
  [Widgets.QrCodeLoyaltyIdWidget]: LoyaltyQrCodeLoyaltyIdWidget,
  [Widgets.ShortCodeWidget]: LoyaltyShortCodeWidget,
  [Widgets.CartWidget]: InRestaurantRedemptionRewardList,
  [Widgets.PaymentMethodWidget]: LoyaltyPaymentMethodWidget,
  [Widgets.ButtonArray]: LoyaltyButtonArrayWidget,
} as Partial<Record<string, ComponentType<Record<string, unknown>>>>;

/** The least that a guest needs at the counter, for when nobody says how My Code is laid out. */
export const CODE_ALONE = {
  topWidgets: [{ componentKey: Widgets.ShortCodeWidget }],
  bottomWidgets: [
    { componentKey: Widgets.QrCodeLoyaltyIdWidget },
    { componentKey: Widgets.CartWidget },
  ],
};

/**
 * For a layout that comes while the guest holds the code to the reader: the code stays where it is,
 * and what is new goes below it.
 */
export function layOutBelowCode(layout: Layout | null | undefined) {
  const { ShortCodeWidget, QrCodeLoyaltyIdWidget, CartWidget } = Widgets;
  const shown: unknown[] = [ShortCodeWidget, QrCodeLoyaltyIdWidget, CartWidget];
  const widgets: Widget[] = [...(layout?.topWidgets ?? []), ...(layout?.bottomWidgets ?? [])]
    // One above and one below may have the same key.
    .map((widget) => ({ ...widget, _key: undefined }));
  return {
    topWidgets: [{ componentKey: ShortCodeWidget, areWordsLate: true }],
    bottomWidgets: [
      { componentKey: QrCodeLoyaltyIdWidget, areWordsLate: true },
      // An empty cart shows the tile that comes with the layout.
      { ...widgets.find((one) => one.componentKey === CartWidget), componentKey: CartWidget },
      ...widgets.filter(({ componentKey }) => !shown.includes(componentKey)),
    ],
  };
}
