import { UserJourneySections } from '@/state/loyalty/quests/user-journey';

import { getSectionProgress, UserJourneySectionStatus } from './rules';

const { NOT_STARTED, STARTED, COMPLETED } = UserJourneySectionStatus;
const done = (field: string, bonusPoints: number | null = 50) => ({
  id: field,
  field,
  bonusPoints,
  status: 'COMPLETED' as const,
});
const open = (field: string) => ({ ...done(field), status: 'NOT_COMPLETED' as const });

test.each([
  ['nothing done', [open('dob'), open('zipCode'), done('email')], 100, NOT_STARTED],
  ['one done', [done('dob'), open('zipCode')], 100, STARTED],
  ['one of two for one field done', [done('dob'), open('dob')], 100, STARTED],
  ['one done that earns nothing', [done('dob', null), open('zipCode')], 50, NOT_STARTED],
  ['all done', [done('dob'), done('zipCode'), open('email')], 100, COMPLETED],
  ['nothing to do', [open('email')], 0, COMPLETED],
])('a section of the profile: %s', (_name, steps, totalMirels, status) => {
  const progress = getSectionProgress({ steps }, UserJourneySections.ProfileSetting);
  expect(progress).toEqual({ totalMirels, status });
});
