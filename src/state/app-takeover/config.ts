import { PixelRatio, type ImageProps } from 'react-native';

import { TAKEOVER_FONT_FAMILY } from '@/ruv/themes/zu/takeover-font';
import { primitive } from '@/ruv/themes/zu/primitives';
import type { RadialGradientConfig } from '@/ruv/ui-bridge';
import { isUS } from '@/utils/environment';

/** An image, sound, video or animation that ships inside the app. */
export type Asset = number | string | object;

export interface AppTakeoverSectionSettings {
  headerBackgroundColor?: string;
  itemBackgroundColor?: string;
  transitionPicture?: Asset;
  /** Milliseconds. */
  transitionPictureTime?: number;
  footerImage?: Asset;
  footerImageOffset?: number;
  sectionBackgroundImage?: Asset;
  sectionImage?: Asset;
  transitionAudio?: Asset;
  sectionImageStyle?: Record<string, unknown>;
  titleMaxWidth?: number;
}

export interface AppTakeoverProductSettings {
  audio?: Asset;
  /** Sounds by the wizard's step. */
  additionalAudioSteps?: Record<string, Asset>;
  cartItemImage?: Asset;
  cartItemBackgroundImage?: Asset;
}

/** How one campaign dresses the app; whatever it leaves out keeps its usual look. */
export interface AppTakeoverConfig {
  splashScreen?: { lottie?: Asset; audio?: Asset; video?: Asset };
  menuIcon?: Asset;
  fontFamily?: string;
  primaryActionButton?: Record<string, unknown>;
  primaryActionButtonRadialGradient?: RadialGradientConfig;
  homePage?: {
    audio?: Asset;
    targetSimpleHomePageIds?: readonly string[];
    containerBackgroundColor?: string;
    deliveryButton?: Record<string, unknown>;
    onLottieFinishedToastArgs?: {
      title: string;
      message: string;
      imageSource?: ImageProps['source'];
      options?: { duration?: number };
    };
  };
  menu?: {
    audio?: Asset;
    targetSectionIds?: Record<string, AppTakeoverSectionSettings>;
  };
  pdp?: {
    targetMenuItemIds?: Record<string, AppTakeoverProductSettings>;
    headerBackgroundColor?: string;
    backgroundColor?: string;
    backgroundImage?: Asset;
    HeaderFlair?: unknown;
    overviewTopImage?: Asset;
    overviewBottomImage?: Asset;
    overviewBottomImageOffset?: number;
  };
  cart?: {
    audio?: Asset;
    paymentProcessingVideo?: Asset;
    paymentProcessingBackgroundColor?: string;
  };
  orderConfirmDetails?: {
    headerBackgroundColor?: string;
    headerVideo?: Asset;
    headerVideoAspectRatio?: number;
    headerFontColor?: string;
  };
}

const { $dodBrown, $white } = primitive.zu;

/** Some settings count in pixels of the screen, not of the layout. */
const pixelRatio = PixelRatio.get();

const section: AppTakeoverSectionSettings = {
  headerBackgroundColor: '#7BEAFB',
  itemBackgroundColor: '#E7F3F0',
  transitionPictureTime: 2400,
  footerImageOffset: 90,
  titleMaxWidth: 125,
};

const mainSection: AppTakeoverSectionSettings = {
  ...section,
  sectionImageStyle: { position: 'absolute', width: 210, height: 324, right: -20, bottom: -60 },
};

const kidsSection: AppTakeoverSectionSettings = {
  ...section,
  sectionImageStyle: {
    position: 'absolute',
    width: 375 / pixelRatio,
    height: 558 / pixelRatio,
    right: 10,
    bottom: -40,
  },
};

/**
 * The campaigns that ship with the app, by name. The pictures, sounds and films of this one are
 * still to come; until then its colours and font are what shows of it.
 */
export const takeoverCampaigns: Record<string, AppTakeoverConfig> = {
  reefton: {
    splashScreen: {},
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
      containerBackgroundColor: '#2676b2',
      deliveryButton: {
        _text: { fontFamily: TAKEOVER_FONT_FAMILY, color: $white },
        borderColor: $white,
      },
      onLottieFinishedToastArgs: isUS
        ? {
            title: 'Dive into Reefton!',
            message: 'Turn up your sound to join the fun! 🔊',
            options: { duration: 4000 },
          }
        : undefined,
    },
    menu: {
      targetSectionIds: {
        'b3f1c2a4-6d0e-4f57-9a38-2c7e51d90b16': mainSection,
        'e08a5d73-41bc-4c29-8f6b-97d2a3c4f150': mainSection,
        section_5603: kidsSection,
      },
    },
    pdp: {
      targetMenuItemIds: { item_92771: {}, item_95197: {}, combo_5796: {} },
      headerBackgroundColor: '#7BEAFB',
      backgroundColor: '#F3EFD9',
      overviewBottomImageOffset: 100,
    },
    cart: { paymentProcessingBackgroundColor: '#20618f' },
    orderConfirmDetails: {
      headerBackgroundColor: '#20618d',
      headerVideoAspectRatio: 2.539,
      headerFontColor: $white,
    },
  },
};
