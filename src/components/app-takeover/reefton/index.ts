import { PixelRatio } from 'react-native';

import { primitive } from '@/ruv/themes/zu/primitives';
import { TAKEOVER_FONT_FAMILY } from '@/ruv/themes/zu/takeover-font';
import type {
  AppTakeoverConfig,
  AppTakeoverProductSettings,
  AppTakeoverSectionSettings,
} from '@/state/app-takeover/config';
import { isUS } from '@/utils/environment';

import bubbles from './bubbles.webp';
import cartItemBackground from './cart-item-background.webp';
import confirmationVideo from './confirmation.webm';
import dancingCook from './dancing-cook.webp';
import dancingTurtle from './dancing-turtle.webp';
import { HeaderFlair } from './header-flair';
import mainCharacter from './main-character.webp';
import mainSectionBackground from './main-section-background.webp';
import menuIcon from './menu-icon.webp';
import overviewBottom from './overview-bottom.webp';
import overviewTop from './overview-top.webp';
import paymentVideo from './payment.webm';
import productBackground from './product-background.webp';
import cartSound from './route-audio/cart.webm';
import frozenDrinkSound from './route-audio/frozen-drink.webm';
import homeSound from './route-audio/home.webm';
import kidsSectionSound from './route-audio/kids-section.webm';
import mainSectionSound from './route-audio/main-section.webm';
import menuSound from './route-audio/menu.webm';
import secondProductSound from './route-audio/second-product.webm';
import sidesSound from './route-audio/sides.webm';
import signatureSandwichSound from './route-audio/signature-sandwich.webm';
import thirdProductSound from './route-audio/third-product.webm';
import toppingsSound from './route-audio/toppings.webm';
import sandSectionBackground from './sand-section-background.webp';
import secondCharacter from './second-character.webp';
import sectionFooter from './section-footer.webp';
import splashVideo from './splash.webm';
import thirdCharacter from './third-character.webp';

const { $dodBrown, $white } = primitive.zu;

/** The kids' picture counts in pixels of the screen, not of the layout. */
const pixelRatio = PixelRatio.get();

const section: AppTakeoverSectionSettings = {
  headerBackgroundColor: '#7BEAFB',
  itemBackgroundColor: '#E7F3F0',
  transitionPicture: bubbles,
  transitionPictureTime: 2400,
  footerImage: sectionFooter,
  footerImageOffset: 90,
  titleMaxWidth: 125,
};

const mainSection: AppTakeoverSectionSettings = {
  ...section,
  sectionBackgroundImage: mainSectionBackground,
  sectionImage: dancingCook,
  sectionImageStyle: { position: 'absolute', width: 210, height: 324, right: -20, bottom: -60 },
  transitionAudio: mainSectionSound,
};

const kidsSection: AppTakeoverSectionSettings = {
  ...section,
  sectionBackgroundImage: sandSectionBackground,
  sectionImage: dancingTurtle,
  sectionImageStyle: {
    position: 'absolute',
    width: 375 / pixelRatio,
    height: 558 / pixelRatio,
    right: 10,
    bottom: -40,
  },
  transitionAudio: kidsSectionSound,
};

const product: AppTakeoverProductSettings = {
  cartItemImage: mainCharacter,
  cartItemBackgroundImage: cartItemBackground,
};
const signatureSandwich: AppTakeoverProductSettings = {
  ...product,
  audio: signatureSandwichSound,
  additionalAudioSteps: {
    PickerCustomization: toppingsSound,
    PickerCustomizationSides: sidesSound,
    PickerCustomizationDrinks: frozenDrinkSound,
  },
};
const secondProduct = { ...product, audio: secondProductSound, cartItemImage: secondCharacter };
const thirdProduct = { ...product, audio: thirdProductSound, cartItemImage: thirdCharacter };
const frozenDrink = { ...product, audio: frozenDrinkSound };

const dress = (ids: readonly string[], settings: AppTakeoverProductSettings) =>
  Object.fromEntries(ids.map((id) => [id, settings]));

/** A cart line takes the first of these that its product's address holds. */
const targetMenuItemIds = {
  ...dress(
    ['item-flame-classic', 'combo-classic', 'combo-large-classic', 'picker-classic-meal'],
    signatureSandwich,
  ),
  ...dress(['item-flame-double', 'combo-double'], secondProduct),
  ...dress(['item_95197', 'combo_5796'], product),
  ...dress(['item_92771'], thirdProduct),
  ...dress(['item-frozen-lemonade', 'picker-shakes'], frozenDrink),
  ...dress(
    [
      'combo-chicken',
      'combo-little-box',
      'item-apple',
      'item-brownie',
      'item-cola',
      'item-cookie',
      'item-crispy-chicken',
      'item-fries',
      'item-garden',
      'item-lemonade',
      'item-little-brownie',
      'item-little-sundae',
      'item-nuggets-10',
      'item-nuggets-6',
      'item-paper-crown',
      'item-pie',
      'item-rings',
      'item-salad',
      'item-shake',
      'item-sundae',
      'picker-bites',
    ],
    product,
  ),
};

/** A summer under water. */
export const reefton: AppTakeoverConfig = {
  splashScreen: { video: splashVideo },
  menuIcon,
  fontFamily: TAKEOVER_FONT_FAMILY,
  primaryActionButton: {
    backgroundColor: '#f2c337',
    borderColor: '#c09a49',
    borderWidth: 2,
    _text: { color: $dodBrown, fontFamily: TAKEOVER_FONT_FAMILY },
    _pressed: { backgroundColor: '#e3b330' },
  },
  primaryActionButtonRadialGradient: {
    center: { x: 0.5, y: 0.75 },
    radius: { x: 4, y: 4 },
    stops: [
      { color: '#FFF', offset: 0, opacity: 0.6 },
      { color: '#f2c337', offset: 0.2, opacity: 0 },
    ],
  },
  homePage: {
    audio: homeSound,
    targetSimpleHomePageIds: ['simple-home-default', 'simple-home-members', 'simple-home-morning'],
    containerBackgroundColor: '#2676b2',
    deliveryButton: {
      _text: { fontFamily: TAKEOVER_FONT_FAMILY, color: $white },
      borderColor: $white,
    },
    onLottieFinishedToastArgs: isUS
      ? {
          title: 'Dive into Reefton!',
          message: 'Turn up your sound to join the fun! 🔊',
          imageSource: mainCharacter,
          options: { duration: 4000 },
        }
      : undefined,
  },
  menu: {
    audio: menuSound,
    targetSectionIds: {
      'section-burgers': mainSection,
      'section-sweets': mainSection,
      section_5603: kidsSection,
    },
  },
  pdp: {
    targetMenuItemIds,
    headerBackgroundColor: '#7BEAFB',
    backgroundColor: '#F3EFD9',
    backgroundImage: productBackground,
    HeaderFlair,
    overviewTopImage: overviewTop,
    overviewBottomImage: overviewBottom,
    overviewBottomImageOffset: 100,
  },
  cart: {
    audio: cartSound,
    paymentProcessingVideo: paymentVideo,
    paymentProcessingBackgroundColor: '#20618f',
  },
  orderConfirmDetails: {
    headerBackgroundColor: '#20618d',
    headerVideo: confirmationVideo,
    headerVideoAspectRatio: 2.539,
    headerFontColor: $white,
  },
};
