import { fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { MenuSectionPageById } from '.';

const mockSections = [
  { _id: 'burgers', _type: 'section', name: { locale: 'Burgers' }, options: [{ _id: 'classic' }] },
  {
    _id: 'deals',
    _type: 'section',
    name: { locale: 'Deals' },
    redirectLink: { locale: '/offers' },
  },
];
jest.mock('../helpers/use-documents-menu', () => ({
  useDocumentsMenu: () => ({
    data: { Menu: { options: mockSections } },
    sections: mockSections,
    getPricingAndAvailability: () => ({ isAvailable: true }),
  }),
}));
jest.mock('@/state/menu/documents/variant-content', () => ({
  useGetVariantContentOptions: () => (menuObject: object) => menuObject,
}));
jest.mock('../helpers/use-menu-scroll', () => ({ useMenuScroll: () => {} }));
jest.mock('@/utils/routing/use-route', () => ({
  useRoute: () => ({ params: { id: 'burgers' }, pathname: '/menu/section/burgers' }),
}));
const MockText = Text;
jest.mock('@/components/location-empty-state', () => ({
  LocationEmptyState: ({ title }: { title: string }) => <MockText>{title}</MockText>,
}));
jest.mock('./takeover', () => ({
  SectionPageFrame: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('./unified-page', () => ({}));
jest.mock('./header-navigation', () => ({ MenuHeaderNavigation: () => null }));
jest.mock('../tab/floating-view-cart-fab', () => ({ FloatingViewCartFab: () => null }));
jest.mock('../tiles/use-menu-badges', () => ({ useMenuBadges: () => undefined }));
jest.mock('../tiles/menu-tile-grid', () => ({ MenuTileGrid: () => null }));

it('asks a guest who has left the finder without a restaurant for one', () => {
  const { changeApp } = renderInApp(<MenuSectionPageById />, {
    store: { noStoreSelected: true, store: {} },
    serviceMode: {},
  });
  expect(screen.getByText('Select a Restaurant to See Its Menu')).toBeTruthy();
  expect(screen.queryByRole('tab')).toBeNull();
  changeApp({ store: { store: {} } });
  expect(screen.getByRole('tab', { name: 'Burgers' })).toBeTruthy();
});

it('leads from a tab to another section, or to the page for which that one stands', () => {
  renderInApp(<MenuSectionPageById />, { store: { store: {} }, serviceMode: {} });
  fireEvent.press(screen.getByRole('tab', { name: 'Burgers' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Deals' }));
  expect(jest.mocked(router.setParams).mock.calls).toEqual([[{ id: 'burgers' }]]);
  expect(jest.mocked(router.navigate).mock.calls).toEqual([['/offers']]);
});
