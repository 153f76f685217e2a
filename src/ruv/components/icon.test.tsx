import { render, screen } from '@testing-library/react-native';

import '../themes/theme';
import { iconVariants } from '../themes/shared/icon-variants';

import { Badge } from './badge';
import { BrandLogo } from './brand-logo';
import { getIconNames, Icon, type IconName, type IconProps } from './icon';

test.each<[string, IconProps, string | undefined]>([
  ['a glyph by its variant', { variant: 'cancel' }, 'close'],
  ['a glyph by its name, up to a second colon', { name: 'mi:close:old' as IconName }, 'close'],
  ['a drawing', { name: 'custom:Back' }, 'Back'],
  ["the brand's drawing", { variant: 'rewards' }, 'ZuMirel'],
  ['a title', { variant: 'cancel', title: 'Remove' }, 'Remove'],
  ['nothing for a drawing that is not there', { name: 'custom:Nothing' as IconName }, undefined],
  ['nothing for another font', { name: 'fa:close' as IconName }, undefined],
  ['nothing for a name without a colon', { name: 'close' as IconName }, undefined],
])('an icon shows %s', (_name, props, label) => {
  render(<Icon {...props} />);
  expect(Boolean(screen.queryByLabelText(label ?? /./))).toBe(Boolean(label));
});

test('every variant of the theme has something to draw', () => {
  const names = getIconNames();
  const missing = Object.values(iconVariants).filter(({ name }) => !names.includes(name));
  expect(missing).toEqual([]);
});

test('only badges with words have room for an icon', () => {
  render(
    <>
      <Badge variant="default-subtle" iconName="offer" testID="words" />
      <Badge variant="number-solid" iconName="offer" testID="number" />
    </>,
  );
  expect(screen.getByTestId('words').children).toHaveLength(1);
  expect(screen.getByTestId('number').children).toHaveLength(0);
});

test('a logo that the theme lacks is an error that names it', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<BrandLogo variant={'ZuLogoNone' as 'primary'} />)).toThrow(
    'BrandLogo variant "ZuLogoNone" not found in theme',
  );
});
