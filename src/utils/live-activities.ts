const activities = { startActivity: (_order?: unknown): void => {} };

/** Android has no live activities: starting one does nothing. */
export const useIOSLiveActivities = () => activities;
