import { createAction } from '@reduxjs/toolkit';

export const SYNC_WITH_STORAGE_ACTION = 'SYNC_WITH_STORAGE_ACTION';

/** Every slice that keeps persisted state reloads it; sent once storage is loaded. */
export const syncWithStorage = createAction(SYNC_WITH_STORAGE_ACTION);
