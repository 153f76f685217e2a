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

it('a link to the challenge leads through the card of its own page alone', () => {
  jest.useFakeTimers();
  const show = (key: string, path: string) => {
    jest.mocked(usePathname).mockReturnValue(path);
    const props = { quest: { id: 'month' }, cmsQuestCard: {}, cmsQuestCardUI: {} } as never;
    return <QuestCardWrapper key={key} {...(props as Parameters<typeof QuestCardWrapper>[0])} />;
  };
  const { rerender } = renderInApp(show('rewards', '/rewards/activate-challenge'));
  jest.runOnlyPendingTimers();
  expect(router.navigate).toHaveBeenCalledTimes(1);
  // Another tab's card first finds the path of the tab before.
  rerender(show('home', '/rewards/activate-challenge'));
  rerender(show('home', '/'));
  jest.runOnlyPendingTimers();
  expect(router.navigate).toHaveBeenCalledTimes(1);
});
