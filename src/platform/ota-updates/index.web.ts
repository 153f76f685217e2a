import type { UpdateState } from './index';

const STATE: UpdateState = {
  current: {},
  isUpdateAvailable: false,
  lastCheckSinceStart: undefined,
};

/** A browser always runs what its server has. */
export const useUpdateState = (): UpdateState => STATE;
