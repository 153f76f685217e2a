/** All tools that stand within a guest's screens: read only for testers. */
export { AddExtrasDebug } from './add-extras-debug';
export { CartContentDebug } from './cart-content-debug';
export { CartDebugFooter } from './cart-debug-footer';
export { CartDebugMenu } from './cart-debug-menu';
export { DebugToggleButton } from './debug-toggle-button';
export { FoodwareDebug } from './foodware-debug';
export { IncentiveDebugTool } from './incentive-debug';
export { PriceMismatchInternalOnly } from './price-mismatch';
