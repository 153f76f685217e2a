import { IntlMessageFormat } from 'intl-messageformat';
import { createContext, Fragment, useContext, type ReactNode } from 'react';

import { logger } from '@/utils/logger';

import messagesEnUS from './messages/en-us';
import type { MessageId, MessageTable, ValuesOf } from './messages/types';

export type { MessageId };

export interface MessageDescriptor<Id extends MessageId = MessageId> {
  id: Id;
  /** Shows when the table of the current language lacks the id. */
  defaultMessage?: string;
}

type PlainValue = string | number;

/** Gives a text, or with components among the values a piece of screen. */
export interface FormatMessage {
  <Id extends MessageId>(
    message: MessageDescriptor<Id>,
    ...values: ValuesOf<Id, PlainValue>
  ): string;
  <Id extends MessageId>(
    message: MessageDescriptor<Id>,
    ...values: ValuesOf<Id, ReactNode>
  ): ReactNode;
}

export interface Formatter {
  locale: string;
  messages: MessageTable;
  formatMessage: FormatMessage;
}

const compiled = new Map<string, IntlMessageFormat>();

function compile(text: string, locale: string): IntlMessageFormat {
  const key = `${locale}:${text}`;
  let message = compiled.get(key);
  if (!message) {
    message = new IntlMessageFormat(text, locale, undefined, { ignoreTag: true });
    compiled.set(key, message);
  }
  return message;
}

const missing = new Set<string>();

function reportMissing(id: string, locale: string) {
  const key = `${locale}:${id}`;
  if (missing.has(key)) return;
  missing.add(key);
  logger.warn({ message: `Missing message "${id}" for "${locale}"`, messageId: id, locale });
}

export function createFormatter(locale: string, messages: MessageTable): Formatter {
  const formatMessage = (
    { id, defaultMessage }: MessageDescriptor,
    values?: Record<string, ReactNode>,
  ): ReactNode => {
    const text = messages[id];
    if (text === undefined) reportMissing(id, locale);
    // Better English than an id, should a language's texts fail to load.
    const source = text ?? defaultMessage ?? messagesEnUS[id] ?? id;
    if (!source.includes('{')) return source;
    try {
      const parts = compile(source, locale).format(values as Record<string, string>) as
        string | ReactNode[];
      if (!Array.isArray(parts)) return parts;
      return parts.map((part, at) => <Fragment key={at}>{part}</Fragment>);
    } catch (error) {
      logger.warn({ message: `Message "${id}" can not be formatted`, error, locale });
      return source;
    }
  };
  return { locale, messages, formatMessage: formatMessage as FormatMessage };
}

export const FormatterContext = createContext<Formatter>(createFormatter('en-US', messagesEnUS));

/** How screens get their texts, by message id. */
export const useFormatMessage = (): FormatMessage => useContext(FormatterContext).formatMessage;
