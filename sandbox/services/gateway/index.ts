/*
 * GraphQL requests and the sandbox's manual controls both act on one memory of guests, orders and
 * points. A request to `/graphql` is resolved to its query text, parsed and validated once per
 * text, then executed against the merged field functions with a context made from its headers. The
 * control paths change that same memory directly, as a till or the staff would. A reset replaces
 * the memory, so code here has to read the variable afresh and not keep an old reference.
 */
import { createHash } from 'node:crypto';

import { execute, GraphQLError, parse, validate, type DocumentNode } from 'graphql';

import { monthlyQuests, type MonthlyQuest } from '../../brand/loyalty';
import type { CreateService, SandboxRequest, SandboxResponse } from '../../core/service';
import { SEED_USERS, userPoolOf } from '../identity/user-pool';

import { accountFields, signInFields } from './account';
import { completeQuest } from './achievements';
import { Memory, type Call } from './context';
import { favoriteFields } from './favorites';
import { hydrationFields } from './hydration';
import { claim, inRestaurantFields } from './in-restaurant';
import { readLedger } from './ledger';
import { loyaltyFields } from './loyalty';
import { menuFields } from './menu';
import { forceStatus, refund } from './order-life';
import { orderFields } from './orders';
import { paymentFields } from './payments';
import { refuse } from './refuse';
import { restaurantFields } from './restaurants';
import { loadSchema } from './schema';

interface Operation {
  query?: string;
  variables?: Record<string, unknown>;
  operationName?: string;
  extensions?: { persistedQuery?: { sha256Hash?: string } };
}

interface ControlInput {
  code?: string;
  cents?: number;
  isCash?: boolean;
  order?: string;
  status?: string;
  times?: number;
  quest?: MonthlyQuest;
  isDone?: boolean;
}

/**
 * As the root value, these functions are called by GraphQL's default resolver with the arguments
 * first and the `Call` second. If two groups had a field of the same name, the later one would
 * win.
 */
const fields = {
  ...accountFields,
  ...favoriteFields,
  ...hydrationFields,
  ...inRestaurantFields,
  ...loyaltyFields,
  ...menuFields,
  ...orderFields,
  ...paymentFields,
  ...restaurantFields,
  ...signInFields,
};

/**
 * The cast to `never` lets the parsed value fit whichever field of `Operation` it is assigned to.
 */
const read = (text: string | null) => (text ? (JSON.parse(text) as never) : undefined);

const fromQuery = ({ query }: SandboxRequest): Operation => ({
  query: query.get('query') ?? undefined,
  operationName: query.get('operationName') ?? undefined,
  variables: read(query.get('variables')),
  extensions: read(query.get('extensions')),
});

const sha256 = (text: string) => createHash('sha256').update(text).digest('hex');

/** The gateway: one schema over the restaurants, orders, guests and points of the sandbox. */
export const createGatewayService: CreateService = (world) => {
  const schema = loadSchema();
  const documents = new Map<string, string>();
  // Holds only documents that passed validation, under their full text.
  const checked = new Map<string, DocumentNode>();
  let memory = new Memory(world);

  /** The text of a query that comes as its hash, once it has come in full. */
  function textOf({ query, extensions }: Operation): string {
    const hash = extensions?.persistedQuery?.sha256Hash;
    if (!hash) return query ?? '';
    // The hash is checked before the text is stored, so that a hash can't come to stand for
    // another query.
    if (query && sha256(query) !== hash) throw refuse('BAD_REQUEST', 'provided sha does not match');
    if (query) documents.set(hash, query);
    const known = documents.get(hash);
    // A client of persisted queries takes this message as the sign to send the hash again together
    // with the full text.
    if (!known) throw refuse('PERSISTED_QUERY_NOT_FOUND', 'PersistedQueryNotFound');
    return known;
  }

  // Made anew for each request, so it carries the memory as it is after the last reset. A language
  // such as `fr-CA` counts as French; whatever is not recognised falls back to US and English.
  function callOf({ headers }: SandboxRequest): Call {
    return {
      memory,
      user: userPoolOf(world).readAuthorization(headers.authorization),
      region: headers['x-ui-region']?.toUpperCase() === 'CA' ? 'CA' : 'US',
      language: headers['x-ui-language']?.startsWith('fr') ? 'fr' : 'en',
    };
  }

  async function answer(request: SandboxRequest): Promise<SandboxResponse> {
    const operation = request.method === 'GET' ? fromQuery(request) : request.json<Operation>();
    if (!operation) return { status: 400, body: { errors: [{ message: 'Not JSON' }] } };
    try {
      const source = textOf(operation);
      // The app's operations are few and come often.
      const document = checked.get(source) ?? parse(source);
      // The schema stays the same for the life of the service, so a document that passed once
      // needs no second check. One that failed is not kept and is validated again each time.
      const errors = checked.has(source) ? [] : validate(schema, document);
      if (errors.length) return { status: 400, body: { errors } };
      checked.set(source, document);
      const result = await execute({
        schema,
        document,
        rootValue: fields,
        contextValue: callOf(request),
        variableValues: operation.variables,
        operationName: operation.operationName,
      });
      return { body: result };
    } catch (error) {
      // A syntax error from `parse` is a GraphQLError and becomes a normal answer. Errors thrown
      // by the field functions don't come this way, because `execute` collects them in its result.
      if (!(error instanceof GraphQLError)) throw error;
      return { body: { errors: [error] } };
    }
  }

  /** Also those whose phones have yet to ask anything: a guest may have signed in long ago. */
  const meetGuests = () => {
    for (const { id } of SEED_USERS) {
      const user = userPoolOf(world).findUser(id);
      if (user) memory.guestOf(user);
    }
  };
  // The guest is returned along with the order because a refund needs both.
  const findOrder = (id: string) => {
    for (const guest of memory.guests.values()) {
      const order = guest.orders.find(({ tovarOrderId }) => tovarOrderId === id);
      if (order) return { guest, order };
    }
    return undefined;
  };

  return {
    handle: (request) =>
      request.path === '/graphql' ? answer(request) : { status: 404, body: 'No such address' },
    /** A till that reads a code, an order moved on by hand, money given back, prices that fail. */
    control(request) {
      // This comes before the paths are told apart, since several of them walk through
      // `memory.guests`, which a reset leaves without the seed users.
      meetGuests();
      // `cents` gets no default here: left undefined it lets `claim` ring up its usual sum, while
      // an explicit 0 is kept.
      const { code = '', cents, order: id = '', ...input } = request.json<ControlInput>() ?? {};
      if (request.path === '/ledger') return { body: readLedger(memory) };
      if (request.path === '/price-errors') {
        memory.priceErrors = input.times ?? 1;
        return { status: 204 };
      }
      if (request.path === '/quest') {
        const { quest: name = 'points' } = input;
        const quest = monthlyQuests[name];
        if (!quest) {
          const names = Object.keys(monthlyQuests).join(', ');
          return { status: 400, body: { error: `No quest "${name}". There are: ${names}` } };
        }
        // The quest is set for the whole gateway; `isDone` then completes it for each guest known
        // by now.
        memory.monthlyQuest = name;
        if (!input.isDone) return { status: 204 };
        for (const guest of memory.guests.values()) completeQuest(guest, quest);
        return { status: 204 };
      }
      if (request.path === '/end-partner-links') {
        for (const guest of memory.guests.values()) guest.linkPartner();
        return { body: 'The accounts are no longer linked. Go back to the app.' };
      }
      if (request.path === '/claim') {
        const { isCash } = input;
        return { status: claim(memory, code, { amount: cents, isCash }) ? 204 : 404 };
      }
      // The paths from here on concern an order, so an unknown id ends in 404 before the path is
      // looked at.
      const found = findOrder(id);
      if (!found) return { status: 404 };
      const now = memory.now().getTime();
      if (request.path === '/refund') {
        // 409 tells that the order exists but `refund` turned it down.
        return { status: refund(found.order, found.guest, now) ? 204 : 409 };
      }
      if (request.path !== '/order-status' || !input.status) return { status: 404 };
      forceStatus(found.order, input.status, now);
      return { status: 204 };
    },
    reset() {
      // The checked documents stay, as they depend only on the schema. The texts stored by hash
      // go, so a client has to send them in full once more.
      memory = new Memory(world);
      documents.clear();
    },
  };
};
