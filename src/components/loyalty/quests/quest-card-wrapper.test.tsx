import { router, usePathname } from 'expo-router';

import '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { QuestCardWrapper } from './quest-card-wrapper';

jest.mock('./quest-card', () => ({ QuestCard: () => null }));
jest.mock('@/state/amplitude/clicks', () => ({ logQuestEvent: jest.fn() }));
jest.mock('@/state/loyalty/quests/use-quest-card-data', () => ({
  useParseQuestCardData: () => ({}),
}));
jest.mock('@/state/loyalty/quests/use-quest-detail', () => ({
  useCmsQuestDetailLazyQuery: () => [jest.fn(), { loadingCmsQuestDetail: false }],
}));

it('a link to the challenge leads through the card of its own page alone, once', () => {
  jest.useFakeTimers();
  const show = (key: string, path: string) => {
    jest.mocked(usePathname).mockReturnValue(path);
    const props = { quest: { id: 'month' }, cmsQuestCard: {}, cmsQuestCardUI: {} } as never;
    return <QuestCardWrapper key={key} {...(props as Parameters<typeof QuestCardWrapper>[0])} />;
  };
  const opened = () => {
    jest.runAllTicks();
    return jest.mocked(router.navigate).mock.calls.length;
  };
  // Another tab's card first finds the path of the tab before.
  const { rerender } = renderInApp(show('home', '/rewards/activate-challenge'));
  rerender(show('home', '/'));
  expect(opened()).toBe(0);
  rerender(show('rewards', '/rewards/activate-challenge'));
  expect(opened()).toBe(1);
  // Pulled down to reload, the page shows a new card.
  rerender(show('reloaded', '/rewards/activate-challenge'));
  expect(opened()).toBe(1);
});
