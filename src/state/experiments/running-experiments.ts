export enum RunningExperiments {
  /** Its value is the key of the menu experiment that is running. */
  OngoingMenuExperiment = 'menu-a-b',
  OfferGroups = 'offer-groups-experiment',
  NotificationCenterTest = 'notification-center-test',
  CheckoutV2 = 'enable-checkout-v2',
  AcceleratorBadgesOnMenu = 'accelerator-badges-on-menu',
  DisableCartBackGesture = 'cart-back-gesture',
  SignInUpAfterCart = 'sign-in-up-after-cart',
  LocationModalWithMap = 'location-modal-with-map',
}
