import { LoyaltyServiceMode } from '@/generated/graphql-gateway/enums';
import { createFormatter } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';
import { blockContentToPlainText, type RichTextBlock } from '@/utils/intl/content-locale';
import { logger } from '@/utils/logger';

import type { PlaceholderFormatters } from '../interpolate';
import type { EngineOffer } from '../types';
import { mergePersonalizedOffers, type PersonalizedOfferData } from './personalized-offers';

const formatters: PlaceholderFormatters = {
  formatMessage: createFormatter('en-US', messagesEnUS).formatMessage,
  formatDate: (date) => date.toDateString(),
  formatTime: (date) => `${date.getHours()} o'clock`,
  formatDollars: String,
  formatCurrency: (cents) => `$${cents / 100}`,
};

const paragraph = (text: string): RichTextBlock => ({ _type: 'block', children: [{ text }] });
const value = (_ref: string): RichTextBlock => ({ _type: 'reference', _ref });
const field = (_id: string, path: string, formatter?: string) => ({ _id, path, formatter });

const data = (localeRaw: RichTextBlock[]): PersonalizedOfferData => ({
  configMap: {
    config: {
      _id: 'config-content',
      _type: 'configOffer',
      offerPrice: 250,
      name: { localeRaw: [paragraph('Own name')] },
    },
  },
  templateMap: {
    template: { _id: 'template-content', _type: 'offerTemplate', name: { localeRaw } },
  },
  placeholderFieldsMap: {
    price: field('price', 'config.offerPrice', 'currency'),
    modes: field('modes', 'engineOffer.serviceModes', 'localized'),
    firstMode: field('firstMode', 'engineOffer.serviceModes[0]'),
    end: field('end', 'engineOffer.endDate', 'date'),
    from: field('from', 'engineOffer.metadata[0].value', 'time'),
    config: field('config', 'config.name', 'sanityBlockContent'),
    lost: field('lost', 'engineOffer.nothing'),
    pathless: field('pathless', ''),
    wrong: field('wrong', 'engineOffer.id', 'currency'),
    strange: field('strange', 'engineOffer.id', 'upperCase'),
  },
});

const engineOffer: EngineOffer = {
  __typename: 'LoyaltyOffer',
  id: 'engine-1',
  type: 'PERSONALIZED',
  configId: 'config',
  templateId: 'template',
  serviceModes: ['DRIVE_THRU', 'DELIVERY'],
  endDate: '2026-07-08',
  metadata: [{ key: 'from', value: '9:30' }],
};
const nameOf = (blocks: RichTextBlock[]) => {
  const [offer] = mergePersonalizedOffers([engineOffer], data(blocks), formatters);
  return offer?.name?.localeRaw?.map((block) => blockContentToPlainText([block]));
};

it('words an offer for one guest, paragraph by paragraph', () => {
  const blocks = [
    value('price'),
    paragraph(' for '),
    value('modes'),
    paragraph(''),
    paragraph('Until '),
    value('end'),
    paragraph(', from '),
    value('from'),
    paragraph(''),
    value('config'),
    paragraph(', '),
    value('firstMode'),
  ];
  const before = structuredClone(blocks);
  expect(nameOf(blocks)).toEqual([
    '$2.5 for Drive-Thru, Delivery',
    '',
    "Until Wed Jul 08 2026, from 9 o'clock",
    '',
    'Own name, DRIVE_THRU',
  ]);
  expect(blocks).toEqual(before);
});

it('has a name for each way to get an order', () => {
  const offer = { ...engineOffer, serviceModes: Object.values(LoyaltyServiceMode) };
  const [named] = mergePersonalizedOffers([offer], data([value('modes')]), formatters);
  expect(blockContentToPlainText(named?.name?.localeRaw)).toBe(
    'Catering Delivery, Catering Pickup, Curbside, Delivery, Drive-Thru, Eat In, ' +
      'Mobile Order Drive-Thru, Table Service, Take Out',
  );
});

it.each([
  ['lost', 'Missing property engineOffer.nothing in object {"engineOffer":{"'],
  ['pathless', 'Missing property '],
  ['wrong', 'Wrong variable type on path engineOffer.id.'],
  ['strange', 'Unsupported formatter type: upperCase'],
  ['unknown', 'Missing placeholder field with ID: unknown'],
])('leaves out an offer with a placeholder that is %s, and tells why', (reference, reason) => {
  const error = jest.spyOn(logger, 'error').mockReturnValue(undefined);
  expect(nameOf([value(reference)])).toBeUndefined();
  expect(error).toHaveBeenLastCalledWith(
    expect.stringContaining(`Failed processing personalized offer: engine-1 - Error: ${reason}`),
  );
});

it('leaves out an offer that has no content, and only that one', () => {
  jest.spyOn(logger, 'error').mockReturnValue(undefined);
  const offers = [
    { ...engineOffer, configId: 'gone' },
    { ...engineOffer, templateId: null },
  ];
  const [offer, ...others] = mergePersonalizedOffers(offers, data([]), formatters);
  expect(others).toEqual([]);
  expect(offer).toMatchObject({
    cmsId: 'config-content',
    loyaltyEngineId: 'engine-1',
    name: { localeRaw: [paragraph('Own name')] },
  });
});
