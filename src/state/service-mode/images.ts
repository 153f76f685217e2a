import dineIn from '@/assets/service-modes/dine-in.svg';
import driveThru from '@/assets/service-modes/drive-thru.svg';
import takeOut from '@/assets/service-modes/take-out.svg';

import { ServiceMode } from './modes';

export const serviceModeImages = {
  [ServiceMode.DRIVE_THRU]: driveThru,
  [ServiceMode.MOBILE_ORDER_DRIVE_THRU]: driveThru,
  [ServiceMode.TAKEOUT]: takeOut,
  [ServiceMode.EAT_IN]: dineIn,
} as const;
