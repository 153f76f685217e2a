import { logger } from '@/utils/logger';

import type { MessageTable } from './types';

type Loader = () => Promise<{ default: MessageTable }>;

const loaders: Record<string, Loader> = {
  en_US: () => import('./en-us'),
  en: () => import('./en-us'),
  en_CA: () => import('./en-ca'),
  fr_CA: () => import('./fr-ca'),
  fr: () => import('./fr-ca'),
};

async function loadTable(key: string): Promise<MessageTable> {
  try {
    const load = loaders[key];
    if (!load) throw new Error(`No messages for ${key}`);
    return (await load()).default;
  } catch (error) {
    logger.warn(error);
    return {};
  }
}

const tables = new Map<string, Promise<MessageTable>>();
const loaded = new Map<string, MessageTable>();

/** The texts of a language once they are there: the first screen shows no others. */
export const findLoadedMessages = (language: string, region: string): MessageTable | undefined =>
  loaded.get(`${language}_${region}`);

/** The texts of a language with those of its region over them; loaded once, never rejecting. */
export function getMessagesForLanguage(language: string, region: string): Promise<MessageTable> {
  const pair = `${language}_${region}`;
  const known = tables.get(pair);
  if (known) return known;
  const table = Promise.all([loadTable(pair), loadTable(language)]).then(([ofPair, ofLanguage]) => {
    // One table for both stays itself: the screens that already show it needn't render again.
    const both = ofPair === ofLanguage ? ofPair : { ...ofLanguage, ...ofPair };
    loaded.set(pair, both);
    return both;
  });
  tables.set(pair, table);
  return table;
}
