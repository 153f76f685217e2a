import { screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';

import '@/ruv/themes/theme';
import { primitive } from '@/ruv/themes/zu/primitives';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { MenuAcceleratorBadgePDP } from './accelerator-badge';

jest.mock('../context', () => ({ useProductWizardContext: () => ({ menuObject: {} }) }));
jest.mock('@/components/loyalty/accelerator/use-accelerator-badges-on-menu', () => ({
  useAcceleratorBadgesOnMenu: () => ({
    experimentEnabled: true,
    shouldShowMenuObjectBadge: true,
    pointsMultiplier: 2,
  }),
}));

it('shows the sign of the points on its yellow ground', () => {
  renderInApp(<MenuAcceleratorBadgePDP />);
  expect(screen.getByText(/2x/)).toBeVisible();
  expect(screen.UNSAFE_getByType(Path).props.fill).toBe(primitive.zu.$dodBrown);
});
