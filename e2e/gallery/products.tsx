import { useState, type ContextType } from 'react';

import { Product } from '@/components/cart/product-list-item/product';
import { ProductListItem } from '@/components/cart/product-list-item/product-list-item';
import { MenuAcceleratorBadgeBigSvg } from '@/components/loyalty/accelerator/menu-accelerator-svgs';
import { RedeemRewardView } from '@/components/loyalty/reward-button/redeem-reward-view';
import { Allergens } from '@/components/product/nutrition/allergens';
import { ProductDetailListItem } from '@/components/product/detail-list/product-detail-list-item';
import { ProductDetailListItemGroup } from '@/components/product/detail-list/product-detail-list-item-group';
import { ListCardGroup } from '@/components/product/product-card/list-card-group';
import { ProductCard } from '@/components/product/product-card/product-card';
import { Icon, Text, VStack } from '@/ruv';
import { CartEntryType } from '@/state/cart/cart-entry';
import { AllergenIncludes } from '@/state/menu/menu-object-types';
import { MoneyContext } from '@/state/ui/money';
import { formatCurrency } from '@/utils/intl/format-currency';

import { pictureAsset } from '../../sandbox/brand/pictures';

import { isFrench, say } from './say';

const noop = () => undefined;
const photoOf = (food: string) => JSON.stringify({ asset: { _id: pictureAsset(food) } });

/** The money alone: nothing here asks for more. */
const ui = {
  formatCurrencyForLocale: (amount: number) =>
    formatCurrency({
      language: isFrench ? 'fr-CA' : 'en-US',
      currency: isFrench ? 'CAD' : 'USD',
      currencyDisplay: 'symbol',
      amount,
    }),
} as ContextType<typeof MoneyContext>;

const DRINKS = [
  { name: say('Cola', 'Cola'), food: 'soda', calories: '210 Cal' },
  {
    name: say('Vanilla Shake', 'Lait frappé à la vanille'),
    food: 'shake',
    price: 150,
    calories: '560 Cal',
  },
  {
    name: say('Iced Coffee', 'Café glacé'),
    food: 'coffee',
    price: 50,
    calories: '0 - 180 Cal',
  },
  {
    name: say('Orange Juice', 'Jus d’orange'),
    food: 'juice',
    price: -20,
    calories: '180 Cal',
  },
];
const AMOUNTS = [
  { label: say('None', 'Sans'), value: '0' },
  { label: say('Light', 'Un peu'), value: '1' },
  { label: say('Regular', 'Normal'), value: '2' },
  { label: say('Extra', 'Supplément'), labelSuffix: say('+$0.50', '+0,50 $'), value: '3' },
];

function Cards() {
  const [drink, setDrink] = useState(0);
  const [amount, setAmount] = useState('2');
  return (
    <>
      <ListCardGroup
        header={say('Choose a drink', 'Choisissez une boisson')}
        items={DRINKS}
        selectedRow={Math.floor(drink / 3)}
        renderItem={({ item: { food, ...product }, index, rowIndex }) => {
          const at = rowIndex * 3 + index;
          return (
            <ProductCard
              key={food}
              isSelected={at === drink}
              accessibilityRole="radio"
              accessibilitySelected={at === drink}
              productProps={{ ...product, image: photoOf(food) }}
              onProductPress={() => setDrink(at)}
            />
          );
        }}
      />
      <ListCardGroup
        header={say('On your burger', 'Dans votre burger')}
        items={['pickles', 'bacon']}
        renderItem={({ item }) => (
          <ProductCard
            key={item}
            isSelected
            badgeContent={AMOUNTS[Number(amount)]?.label}
            productProps={{
              name: say('Smoked Bacon', 'Bacon fumé à l’érable'),
              image: photoOf(item),
              price: 50,
              calories: '80 Cal',
            }}
            options={AMOUNTS}
            selectedOption={amount}
            onOptionPress={setAmount}
          />
        )}
      />
    </>
  );
}

const SELECTIONS = [
  say('Extra Pickles', 'Supplément de cornichons'),
  say('No Ice', 'Sans glace'),
  say('Light Mayonnaise', 'Un peu de mayonnaise'),
];

const Lists = () => (
  <>
    <ProductDetailListItemGroup
      items={[
        <ProductDetailListItem
          key="burger"
          isClickable
          onNavigate={noop}
          controls={<Icon variant="next" aria-hidden />}
          productProps={{
            name: say('Flame Double', 'Double Flamme au fromage'),
            image: photoOf('double-burger'),
            price: 150,
            selections: [{ name: SELECTIONS[1], multiplier: 0 }],
          }}
        />,
        <ProductDetailListItem
          key="fries"
          productProps={{ name: say('Fries', 'Frites'), image: photoOf('fries') }}
        />,
      ]}
    />
    <ProductListItem
      isClickable
      accessibilityRole="checkbox"
      accessibilityChecked={false}
      productProps={{
        name: say('Apple Pie', 'Tarte aux pommes'),
        image: photoOf('pie'),
        price: 199,
        calories: '310 Cal',
        quantity: 2,
      }}
      controls={<MenuAcceleratorBadgeBigSvg />}
    />
    <Product
      name={say('Flame Classic Meal', 'Trio Classique Flamme')}
      image={photoOf('combo')}
      imageSize="extraLarge"
      isProductNameBold
      selections={SELECTIONS.map((element, at) => ({
        id: String(at),
        element,
        type: CartEntryType.item,
      }))}
    />
    <Product loading />
  </>
);

const reward = {
  points: 250,
  rewardTitle: 'Fries',
  incentiveNotInMenu: false,
  redeemRewardLoading: false,
  onRewardAdd: noop,
  onRewardRemove: noop,
};

export const Products = () => (
  <MoneyContext.Provider value={ui}>
    <VStack gap="$4">
      <Cards />
      <Lists />
      <RedeemRewardView {...reward} isRewardApplied itemQuantity={2} disableApplyButton={false} />
      <RedeemRewardView {...reward} isRewardApplied={false} itemQuantity={1} disableApplyButton />
      <Allergens
        allergenGroups={[
          {
            allergenIncludes: AllergenIncludes.Contains,
            allergenNames: [say('milk', 'lait'), say('tree nuts', 'noix')],
          },
        ]}
      />
      <Text variant="copyTwo">{say('The end', 'Fin')}</Text>
    </VStack>
  </MoneyContext.Provider>
);
