import { reloadAppAsync } from 'expo';

/** Starts the app's scripts anew. */
export const reloadApp = (): void => void reloadAppAsync();
