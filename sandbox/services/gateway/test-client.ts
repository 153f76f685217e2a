import { print, visit, type DocumentNode, type OperationDefinitionNode } from 'graphql';

import * as gateway from '@/generated/graphql-gateway';

import { realFetch } from '../../../tools/jest/real-fetch';
import type { Sandbox } from '../../server';
import { cardProcessorOf } from '../card-processor/processor';
import { userPoolOf } from '../identity/user-pool';

const documents = new Map(
  Object.entries(gateway)
    .filter(([name]) => name.endsWith('Document'))
    .map(([, value]) => value as DocumentNode)
    .map((document) => [
      (document.definitions[0] as OperationDefinitionNode).name?.value ?? '',
      document,
    ]),
);

export const MEMBER = 'guest@velkaro.example';

/** The texts that were sent: some operations are long, and asked for by the hundred. */
const texts = new Map<string, string>();
function textOf(name: string): string {
  const text = texts.get(name) ?? print(visit(documents.get(name)!, { Directive: () => null }));
  texts.set(name, text);
  return text;
}

/* eslint-disable @typescript-eslint/no-explicit-any -- answers are read by name */

/** For tests: sends the app's own operations to a sandbox, by their names. */
export function createTestClient(getSandbox: () => Sandbox) {
  const sent = new Set<string>();
  let token: string | undefined;

  async function send(name: string, variables: object = {}, region = 'US'): Promise<any> {
    sent.add(name);
    const answer = await realFetch(`${getSandbox().url}/gateway/graphql`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        'x-ui-region': region,
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: JSON.stringify({ operationName: name, query: textOf(name), variables }),
    });
    return answer.json();
  }

  return {
    /** The answer's data; an error that nobody expected ends the test. */
    async ask(name: string, variables?: object, region?: string): Promise<any> {
      const { data, errors } = await send(name, variables, region);
      if (errors) throw new Error(`${name}: ${JSON.stringify(errors)}`);
      return data;
    },
    async refusal(name: string, variables?: object): Promise<unknown> {
      const { errors } = await send(name, variables);
      return errors?.[0]?.extensions?.code;
    },
    /** Gives the guest's loyalty id. */
    signIn(email = MEMBER): string {
      const pool = userPoolOf(getSandbox().world);
      const { challengeCode, sessionId } = pool.startChallenge(email);
      token = pool.answerChallenge(email, sessionId, challengeCode).IdToken;
      return `loyalty-${pool.findUser(email)?.id}`;
    },
    signOut() {
      token = undefined;
    },
    useToken(one: string) {
      token = one;
    },
    control: (command: string, input: object) =>
      realFetch(`${getSandbox().url}/__control/gateway/${command}`, {
        method: 'POST',
        body: JSON.stringify(input),
      }),
    /** What the app holds once the card processor has had a card that ends so. */
    cardEndingIn(last4: string, more: object = {}) {
      const processor = cardProcessorOf(getSandbox().world);
      const { fdAccessToken } = processor.startExchange();
      const card = {
        number: `400000000000${last4}`,
        expiryMonth: '12',
        expiryYear: '31',
        securityCode: '123',
        ...more,
      };
      return { fdAccessToken, fdNonce: processor.keep(card, fdAccessToken) };
    },
    neverSent: () => [...documents.keys()].filter((name) => !sent.has(name)),
  };
}
