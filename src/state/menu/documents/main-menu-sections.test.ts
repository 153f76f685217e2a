import { ServiceMode } from '@/state/service-mode/modes';

import {
  excludeDisabledMenuSections,
  filterWithChannelExclusions,
  getTabbedMenuData,
  reduceMenuSectionOptions,
  type MenuListing,
} from './main-menu-sections';

const FOR_BREAKFAST = 'Zedozid ave Roziduvuv';
const section = (_id: string, more: MenuListing = {}): MenuListing => ({
  _id,
  _type: 'section',
  ...more,
});
const ids = (list: readonly MenuListing[]) => list.map(({ _id }) => _id);

const morning = section('morning', { daypart: ['Breakfast'] });
const both = section('both', { daypart: [FOR_BREAKFAST, 'Main Menu'] });
const always = section('always');
const menu = [
  morning,
  both,
  always,
  section('hidden', { hiddenFromMainMenu: true }),
  section('delivered', { channelExclusions: { pickup: true } }),
  section('unknown'),
];
const getPricingAndAvailability = (id: string) =>
  id === 'unknown' ? undefined : { isAvailable: true };

it.each([
  [['Main Menu'], false, ServiceMode.TAKEOUT, ['both', 'always']],
  [['Main Menu'], false, ServiceMode.DELIVERY, ['both', 'always', 'delivered']],
  [['Main Menu', FOR_BREAKFAST], false, ServiceMode.TAKEOUT, ['always']],
  [['breakfast', FOR_BREAKFAST], true, ServiceMode.TAKEOUT, ['morning', 'both', 'always']],
])('shows at %j, burgers in the morning: %s, by %s: %j', (keys, isOffered, serviceMode, shown) => {
  const sections = excludeDisabledMenuSections({
    menuData: menu,
    activeDayParts: keys.map((key) => ({ key })),
    showVizirasForBreakfast: isOffered,
    serviceMode,
    getPricingAndAvailability,
  });
  expect(ids(sections)).toEqual(shown);
});

it('splits the menu into tabs, and a section into tiles and the rest', () => {
  const tab = (dayPartMenu: string, mainMenuItems = [morning, both, always]) =>
    ids(getTabbedMenuData({ dayPartMenu, mainMenuItems }));
  expect(tab('all')).toHaveLength(3);
  expect(tab('Breakfast')).toEqual(['morning']);
  expect(tab('Main Menu')).toEqual(['both', 'always']);
  expect(tab('Breakfast', [always])).toEqual(['always']);

  const { inlineTileSections, standardSections } = reduceMenuSectionOptions({
    menuSectionOptions: [section('tile', { uiPattern: 'inlineTile' }), null, ...menu],
    serviceMode: null,
    getPricingAndAvailability,
  });
  expect(ids(inlineTileSections)).toEqual(['tile']);
  expect(ids(standardSections)).toEqual(['morning', 'both', 'always', 'hidden', 'delivered']);
});

it('goes by the rule for pickup when something is hidden both ways', () => {
  const exclusions = { pickup: true, delivery: true };
  expect(filterWithChannelExclusions(exclusions, ServiceMode.DELIVERY)).toBe(true);
  expect(filterWithChannelExclusions(exclusions, ServiceMode.TAKEOUT)).toBe(false);
});
