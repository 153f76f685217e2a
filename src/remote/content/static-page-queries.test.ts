import { parse, print, validate } from 'graphql';

import { readSchema } from '../../../tools/codegen/backend';

import { GetStaticPageQuery, GetStaticPageRoutesQuery } from './static-page-queries';

const schema = readSchema('schema/content');

test.each(['en', 'fr'])(
  'the content service knows what pages are asked for in "%s"',
  (language) => {
    for (const query of [GetStaticPageRoutesQuery, GetStaticPageQuery]) {
      const text = print(query).replaceAll('_LANG_', language);
      expect(validate(schema, parse(text))).toEqual([]);
    }
  },
);
