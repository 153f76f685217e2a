/** Share of sessions, in percent, of which screen views are recorded. */
export const SESSION_SAMPLE_RATE: number = 100;
export const isSessionSampleDisabled: boolean = SESSION_SAMPLE_RATE === 0;
