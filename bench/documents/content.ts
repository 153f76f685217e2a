import * as documents from '@/generated/sanity-graphql';

import './none';

Object.assign(globalThis, { documents });
