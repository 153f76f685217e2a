import * as content from '@/remote/content/query-hooks';
import * as gateway from '@/remote/graphql/operation-hooks';
import { createDocuments } from '@/utils/graphql/documents';
import { enumerations } from '@/utils/graphql/enumerations';

/** What the generated modules stand on, without them. */
Object.assign(globalThis, { content, gateway, createDocuments, enumerations });
