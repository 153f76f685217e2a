import { router, Slot, Stack, Tabs, useRoute } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';

const seen: unknown[] = [];
const Section = () => {
  seen.push((useRoute() as { path?: string }).path ?? null);
  return null;
};
const None = () => null;
const pages = {
  _layout: { unstable_settings: { initialRouteName: '(tabs)' }, default: () => <Stack /> },
  '(tabs)/_layout': { unstable_settings: { initialRouteName: 'index' }, default: () => <Tabs /> },
  '(tabs)/index': None,
  '(tabs)/menu/_layout': () => <Slot />,
  '(tabs)/menu/index': None,
  'menu/section/[id]': Section,
};
it('scratch', () => {
  renderRouter(pages, { initialUrl: '/menu/section/a' });
  act(() => router.setParams({ id: 'b' }));
  const can = router.canGoBack();
  const linked = [...seen];
  act(() => router.dismissTo('/menu'));
  const after = screen.getPathname();
  seen.length = 0;
  act(() => router.push('/menu/section/c'));
  const pushed = [...seen];
  act(() => router.back());
  throw new Error(JSON.stringify({ can, linked, after, pushed, end: screen.getPathname() }));
});
