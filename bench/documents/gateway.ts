import * as documents from '@/generated/graphql-gateway';

import './none';

Object.assign(globalThis, { documents });
