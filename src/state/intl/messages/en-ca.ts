import type { MessageTable } from './types';

/** Canadian English, where it differs from the American texts. */
const messagesEnCA: MessageTable = {
  cal: 'Cals',
  cancelledOrderAction:
    "We're sorry, but it looks like your order has been cancelled and will be refunded within the next few business days. If you’d like to place your order again you can use the button below.",
  clickHereForDetails: 'Click here for details',
  deliveryFeeDescription:
    'Delivery fee varies for each restaurant based on your location and other factors.',
  deliveryTerms:
    'Delivery terms and fees apply.\nPrices may be higher than at restaurants.\n{link}.',
  editFavorite: 'Edit Favourite',
  errorDialogFavoriteStoreMessage:
    'To set a favourite store, first sign up or log in to an account.',
  errorDialogFavoriteStoreTitle: 'Sign Up to Save Favourites',
  euNutritionValues: '{calories} / {joules}',
  favorite: 'Favourites',
  favoriteLocationRequiredError: 'Choose a favourite restaurant',
  favoriteOrders: 'Favourite Orders',
  favoriteRemoveAllModalBody:
    'Removing all the items in this order will delete your favourite. Are you sure you want to delete this order?',
  favoriteRemoveAllModalHeader: 'Delete This Favourite?',
  favoritesFailed: "We couldn't load your favourites",
  itemFavorited: 'Item saved to favourites!',
  itemFavoritedError: 'Oops! There was an error with your favourite. Please try again later.',
  itemFavoritedRemove: 'Item removed from favourites!',
  loyaltyProfileEarnMirelsBody: 'Get 100 Mirels for every $1 spent on eligible purchases.',
  loyaltyProfileRedeemMirelsBody: 'Redeem Mirels for your favourite ZU® menu items.',
  minimumPointsRequired: 'Minimum mirels required 50',
  nameYourFavorite: 'Name Your Favourite',
  noFavoritesHeader: 'Favourites',
  noFavoritesSubheader: 'Favourite an item from your cart or recents to save it as a favourite.',
  otpFormHeadline: 'Earn Mirels towards items on the menu',
  paymentNotSupported: 'Please try selecting another payment method or another nearby restaurant.',
  pointsExpireMonthly: 'Mirels older than 12 months will expire at the end of each month.',
  removeFavorite: 'Remove from Favourites?',
  removeFavoriteConfirm: 'Are you sure you want to remove this favourite?',
  removeFavoriteOrderSucess: 'Order removed from favourites.',
  removeFavoriteSucess: 'Your favourite has been removed.',
  removeItemFavorites: 'Remove This Item From Favourites?',
  removeItemFavoritesConfirm: 'Are you sure you want to remove this favourite?',
  removeRestaurantFromFavorites: 'Remove this restaurant from favourites',
  'routes.accepted': '/accepted',
  'routes.claimPointsBase': '/claim-mirels',
  'routes.claimPointsProcessing': '/claim',
  'routes.claimPointsSurvey': '/survey',
  saveFavoriteOrderButton: 'Save In Favourites',
  saveFavoriteOrderSucess: 'Order saved to favourites!',
  saveFavoriteOrderText: 'Give this order a name, so that you find it again under your favourites.',
  saveFavoriteOrderUnsavedBody:
    'Do you want to continue without saving your changes in the favourite order?',
  serviceFeeDescription: 'Service Fee consists of {percent}% of your order before taxes.',
  setRestaurantAsFavorite: 'Set this restaurant as a favourite',
  shareMyLocation: 'Share my location',
  smallCartFeeDescription:
    'This fee only applies to orders less than {amount}. Add items to remove the fee.',
  storeLocatorEmptyStateFavoritesErrorTitle: "We Couldn't Load Your Favourites",
  storeLocatorEmptyStateFavoritesNoAuthBody:
    'To set a favourite location, first log in or sign up for an account.',
  storeLocatorEmptyStateFavoritesNoAuthTitle: 'Login to Save Favourites',
  storeLocatorEmptyStateFavoritesNoStoresBody:
    'Tap the heart on a store to save it as a favourite.',
  storeLocatorEmptyStateFavoritesNoStoresTitle: 'No Favourites Yet',
  sulphurDioxide: 'Sulphites',
  theseAreOurFavorite: 'These are our favourite',
  unauthenticatedFavoritesHeader: 'Log In to Save Favourites',
  unauthenticatedFavoritesSubtext: 'Sign up or log in to save your favourites.',
  weWillCallNameWhenYourOrderIsReady: 'We will call {name} when your order is ready. ',
  whenYouHitCertainMilestones:
    'When you hit certain milestones in the ZU® App, like ordering your favourites or trying something new, you earn a badge.',
  yourFavorites: 'Favourites',
  zipCode: 'Postal Code',
  zipCodeError: 'Please enter either a valid Canadian postal code',
  zipCodeInvalid: 'Postal Code Invalid',
  zipCodeRequiredError: 'Postal code is a required field',
};

export default messagesEnCA;
