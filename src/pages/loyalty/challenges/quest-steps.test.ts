import { getOwnContent, getSingleProductId } from './quest-steps';
import { computeProductCalories } from './step-product';

const group = (...ids: string[]) => ids.map((id) => ({ id, quantity: 1 }));

test.each([
  ['one product', [group('muffin')], 'muffin'],
  ['a choice within a group', [group('muffin', 'coffee')], undefined],
  ['a choice of groups', [group('muffin'), group('coffee')], undefined],
  ['nothing', null, undefined],
])('a step that asks for %s', (_name, cartRequirements, id) => {
  expect(getSingleProductId({ cartRequirements })).toBe(id);
});

test('what the editors say of a step counts only as a whole', () => {
  const image = { locale: { asset: { _id: 'image-a-1x1-png' } } };
  const step = { title: { localeRaw: 'Coffee' }, image, link: { localeRaw: '/menu' } };
  expect(getOwnContent(step as never)).toMatchObject({ title: 'Coffee', link: '/menu' });
  expect(getOwnContent({ ...step, link: null } as never)).toBeUndefined();
  expect(getOwnContent(undefined)).toBeUndefined();
});

test('a meal has the calories of what it comes with', () => {
  const item = (calories: number) => ({ nutritionWithModifiers: { calories } });
  const options = [
    { defaultAmount: 2, option: item(100) },
    { defaultAmount: 0, option: item(900) },
  ];
  const meal = { _type: 'combo', mainItem: item(500), options: [{ options }, null] };
  expect(computeProductCalories(meal as never)).toBe(700);
  expect(computeProductCalories(item(40) as never)).toBe(40);
});
