/*
 * Joins the lists of six sibling modules into one array and indexes it by `_id`.
 */
import { loyaltyDocuments } from './loyalty';
import { marketingDocuments } from './marketing';
import { menuDocuments } from './menu';
import { nutritionDocuments } from './nutrition';
import { offerDocuments } from './offers';
import { pageDocuments } from './pages';
import type { Stored } from './write';

export type { Stored };

/** All that the brand's editors have written. */
export const documents: readonly Stored[] = [
  ...menuDocuments,
  ...offerDocuments,
  ...loyaltyDocuments,
  ...marketingDocuments,
  ...pageDocuments,
  ...nutritionDocuments,
];

/**
 * Should two documents share an `_id`, the later one wins here, while `documents` keeps both.
 */
export const documentsById = new Map(documents.map((one) => [one._id, one]));
