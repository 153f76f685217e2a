import { ApolloLink } from '@apollo/client';
import { parse, print, type DocumentNode } from 'graphql';

import { PROD_DEFAULT_LANGUAGE, PROD_DEFAULT_REGION } from '@/utils/intl/locales';

import { Header } from '../headers';

import { getContextHeader } from './context-headers';
import { perDocument } from './per-document';

const DEFAULT_LANGUAGE = PROD_DEFAULT_LANGUAGE[PROD_DEFAULT_REGION] ?? 'en';
const LANGUAGE_PLACEHOLDER = /_LANG_/g;
/** `locale: en` and `localeRaw: enRaw`, as the documents are written. */
const ENGLISH_ALIAS = /\b(locale(?:Raw)?: )en(Raw)?\b/g;

function localize(document: DocumentNode, language: string): DocumentNode {
  const text = print(document);
  const localized = text
    .replace(LANGUAGE_PLACEHOLDER, language)
    .replace(ENGLISH_ALIAS, `$1${language}$2`);
  return localized === text ? document : parse(localized, { noLocation: true });
}

/** Each document is rewritten once a language. */
const localizedDocuments = perDocument((document) => {
  const byLanguage = new Map<string, DocumentNode>();
  return (language: string) => {
    const localized = byLanguage.get(language) ?? localize(document, language);
    byLanguage.set(language, localized);
    return localized;
  };
});

/** A document, which is written in English, as it asks for another language. */
export const inLanguage = <Document extends DocumentNode>(
  document: Document,
  language: string,
): Document => localizedDocuments(document)(language) as Document;

/** Asks for the guest's language where a document names one. */
export const withLocalizedQueries = () =>
  new ApolloLink((operation, forward) => {
    if (operation.query) {
      const language = getContextHeader(operation, Header.LANGUAGE) || DEFAULT_LANGUAGE;
      operation.query = inLanguage(operation.query, language);
    }
    return forward(operation);
  });

/** Replaces a pattern only, and builds the document anew for every request. */
export const DEPRECATED_withLocalizedQueries = (
  pattern: RegExp | string = LANGUAGE_PLACEHOLDER,
  fallbackLanguage: string = DEFAULT_LANGUAGE,
) =>
  new ApolloLink((operation, forward) => {
    const language = getContextHeader(operation, Header.LANGUAGE) || fallbackLanguage;
    operation.query = parse(print(operation.query).replace(pattern, language));
    return forward(operation);
  });
