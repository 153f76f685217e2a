import { fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';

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
jest.mock('./takeover', () => ({
  SectionPageFrame: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('./unified-page', () => ({}));
jest.mock('./header-navigation', () => ({ MenuHeaderNavigation: () => null }));
jest.mock('../tab/floating-view-cart-fab', () => ({ FloatingViewCartFab: () => null }));
jest.mock('../tiles/use-menu-badges', () => ({ useMenuBadges: () => undefined }));
jest.mock('../tiles/menu-tile-grid', () => ({ MenuTileGrid: () => null }));

it('leads from a tab to another section, or to the page for which that one stands', () => {
  renderInApp(<MenuSectionPageById />, { store: { store: {} }, serviceMode: {} });
  fireEvent.press(screen.getByRole('tab', { name: 'Burgers' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Deals' }));
  expect(jest.mocked(router.setParams).mock.calls).toEqual([[{ id: 'burgers' }]]);
  expect(jest.mocked(router.navigate).mock.calls).toEqual([['/offers']]);
});
