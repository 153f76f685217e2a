import type { ComponentType } from 'react';

import homeActive from '@/assets/nav/home-active.svg';
import home from '@/assets/nav/home.svg';
import menuActive from '@/assets/nav/menu-active.svg';
import menu from '@/assets/nav/menu.svg';
import myCodeActive from '@/assets/nav/my-code-active.svg';
import myCode from '@/assets/nav/my-code.svg';
import offersActive from '@/assets/nav/offers-active.svg';
import offers from '@/assets/nav/offers.svg';
import rewardsActive from '@/assets/nav/rewards-active.svg';
import rewards from '@/assets/nav/rewards.svg';
import type { MessageId } from '@/state/intl/format-message';

import { MyCodeBadge } from './my-code-badge';

export interface Tab {
  route: string;
  message: MessageId;
  image: number;
  activeImage: number;
  /** What analytics calls the tab, whatever the language. */
  text: string;
  path: string;
  /** The screens of this tab bring their own. */
  hasOwnHeader?: boolean;
  BadgeComponent?: ComponentType;
}

export const tabs: readonly Tab[] = [
  {
    route: 'index',
    message: 'navHome',
    image: home,
    activeImage: homeActive,
    text: 'Home',
    path: '/',
  },
  {
    route: 'menu',
    message: 'navMenu',
    image: menu,
    activeImage: menuActive,
    text: 'Menu',
    path: '/menu',
    hasOwnHeader: true,
  },
  {
    route: 'my-code',
    message: 'navMyCode',
    image: myCode,
    activeImage: myCodeActive,
    text: 'My Code',
    path: '/my-code',
    BadgeComponent: MyCodeBadge,
  },
  {
    route: 'offers',
    message: 'navOffers',
    image: offers,
    activeImage: offersActive,
    text: 'Offers',
    path: '/offers',
    hasOwnHeader: true,
  },
  {
    route: 'rewards',
    message: 'navRewards',
    image: rewards,
    activeImage: rewardsActive,
    text: 'Rewards',
    path: '/rewards',
  },
];
