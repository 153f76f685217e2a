import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';

/**
 * Contexts for requests with a time limit. The client joins a question to the same one that is under
 * way already, which may wait for the network to return: these get an answer of their own.
 */
const ON_ITS_OWN = { queryDeduplication: false };

/** For what a guest waits for after a press. */
export const AFTER_PRESS = { timeLimit: PRESS_LIMIT_MS, ...ON_ITS_OWN };

/** For what is asked again and again until it has come true. */
export const POLL = { isPoll: true, ...ON_ITS_OWN };
