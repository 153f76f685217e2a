/**
 * Watchers and overlays of features that aren't built yet. Each has its place in the app already;
 * it moves to its feature when that comes.
 */
const Nothing = () => null;

export const AutoSelectClosestStorePromptWrapper = Nothing;
export const AutoSelectStore = Nothing;
