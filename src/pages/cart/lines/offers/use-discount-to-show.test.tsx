import type { ReactNode } from 'react';

import { actions, store } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { SanityOfferTypename } from '@/state/loyalty/offers/types';
import { UnifiedMenuContext, type UnifiedMenuContextValue } from '@/state/menu/unified/context';
import { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto, StoreMenu } from '@/state/menu/unified/menu-entry';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useDiscountToShow } from './use-discount-to-show';

const IDS = ['first', 'second', 'third'];
const PAYMENT = 'invalid-payment-method';
const MINIMUM = 'below-minimum-spend';

it.each([
  ['none', {}, IDS, 'first'],
  ['one that asks for more food', { second: MINIMUM }, IDS, 'second'],
  ['one that this restaurant does not honour', {}, ['first', 'second'], 'third'],
  ['one that another way of paying goes with', { second: PAYMENT }, IDS, 'second'],
  ['that one, and one that asks for more food', { first: PAYMENT, third: MINIMUM }, IDS, 'third'],
])('shows of several discounts what is in the way: %s', (_what, problems, honoured, shown) => {
  const discounts = IDS.map((id) => ({
    _id: id,
    __typename: SanityOfferTypename.SYSTEMWIDE_OFFER,
    _type: 'systemwideOffer',
    loyaltyEngineId: id,
    incentives: [{ _type: 'offerDiscount' }],
  }));
  const applied = IDS.map((id) => ({ id, type: 'GLOBAL', cartId: DISCOUNT_OFFER_CART_ID }));
  const feedback = Object.entries(problems).map(([id, code]) => [id, [{ code }]]);
  store.dispatch(actions.loyalty.setCmsOffers(discounts as never));
  store.dispatch(actions.loyalty.setAppliedOffers(applied as never));
  store.dispatch(actions.loyalty.setOffersFeedbackMap(Object.fromEntries(feedback)));

  const menu = {
    rawMenu: {} as StoreMenu,
    indexedMenu: new IndexedMenu(new Map(honoured.map((id) => [id, { id } as MenuEntryDto]))),
  } as UnifiedMenuContextValue;
  const MenuAround = ({ children }: { children: ReactNode }) => (
    <UnifiedMenuContext value={menu}>{children}</UnifiedMenuContext>
  );
  const { result } = renderHookInApp(useDiscountToShow, {
    flags: { 'enable-one-menu': true },
    store: { store: createTestStore({ pos: { vendor: 'SICOM' } }) },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [MenuAround],
  });
  expect(result.current?._id).toBe(shown);
});
