/*
 * Describes the shape of a campaign's look, split by the screen that uses it. The takeover hooks
 * pick the matching part and merge it with an active flag. Home pages, menu sections and products
 * are targeted by id, so a part applies only where its id is listed, while the cart part applies
 * whenever it is present.
 */
import type { ComponentType } from 'react';
import type { ImageProps } from 'react-native';

import type { RadialGradientConfig } from '@/ruv/ui-bridge';

/** An image, sound, video or animation that ships inside the app. */
export type Asset = number | string | object;

/**
 * An empty object counts as no settings: the section with that id then stays inactive.
 */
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

/**
 * Unlike for a section, an empty object is enough here to make the product's page active, which
 * then gets the shared pdp settings.
 */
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
  /**
   * Handed on to the home page, product and cart hooks, but not to the menu section hook.
   */
  fontFamily?: string;
  primaryActionButton?: Record<string, unknown>;
  primaryActionButtonRadialGradient?: RadialGradientConfig;
  homePage?: {
    audio?: Asset;
    /**
     * Without this list no simple home page is dressed, even if the other settings are filled.
     */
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
    /** What hangs into the bar of a product's page. */
    HeaderFlair?: ComponentType;
    overviewTopImage?: Asset;
    overviewBottomImage?: Asset;
    overviewBottomImageOffset?: number;
  };
  cart?: {
    audio?: Asset;
    /**
     * Its presence alone sets hasPaymentProcessingTakeover; the background colour below doesn't.
     */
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
