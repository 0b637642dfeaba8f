import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloLink } from '@apollo/client';
import {
  buildASTSchema,
  concatAST,
  type DocumentNode,
  type GraphQLInputType,
  getNullableType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  parse,
  separateOperations,
  typeFromAST,
  visit,
} from 'graphql';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { apolloClient } from './apolloClient';
import { createClient } from './createClient';

const bank = withLocalBank();

const MOST_QUESTIONS = 6;
/** Told by the clock or the market, so no two answers need agree. */
const MOVING = /timestamp|updatedAt|lastTrade|quoteId|expiresAt/i;
/** The centre reads its messages again whenever it opens or the language changes. */
const READ_ANEW = /^NotificationItem\.(title|body)$/;

const readAll = (folder: string, ending: string) =>
  concatAST(
    readdirSync(join(__dirname, '../../..', folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith(ending))
      .map((file) => parse(readFileSync(join(__dirname, '../../..', folder, file), 'utf8'))),
  );

const schema = buildASTSchema(readAll('bank', 'schema.graphql'), { assumeValid: true });

/** Every query of the app, with the fragments that it needs. */
const queries = Object.values(separateOperations(readAll('src', '.graphql')))
  .map((query) => visit(query, { Directive: ({ name }) => (name.value === 'changesWithMoney' ? null : undefined) }))
  .flatMap((query) => query.definitions.flatMap((part) => ('operation' in part ? { query, part } : [])))
  .filter(({ part }) => part.operation === 'query');

/** What the bank has answered so far, by the name of its field: the ids and codes to ask about next. */
const known = new Map<string, Set<unknown>>();

function remember(answer: unknown) {
  if (!answer || typeof answer !== 'object') return;
  const type = '__typename' in answer ? String(answer.__typename).toLowerCase() : '';
  for (const [name, value] of Object.entries(answer)) {
    if (typeof value === 'object') remember(value);
    else
      for (const key of [name, type + name])
        known.set(key.toLowerCase(), (known.get(key.toLowerCase()) ?? new Set()).add(value));
  }
}

function valuesOf(type: GraphQLInputType, name: string): unknown[] {
  const bare = getNullableType(type);
  const nothing = isNonNullType(type) ? [] : [undefined];
  if (isEnumType(bare)) return [...bare.getValues().map((value) => value.name), ...nothing];
  if (isListType(bare)) return [...nothing, ...valuesOf(bare.ofType, name.replace(/s$/, '')).map((value) => [value])];
  if (isInputObjectType(bare)) return combine(Object.values(bare.getFields()));
  if (name === 'locale') return ['en-US', 'zh-Hant'];
  if (String(bare) === 'Boolean') return [true, false];
  if (String(bare) === 'Int') return [20];
  return [...[...(known.get(name.toLowerCase()) ?? [])].slice(0, 3), ...nothing];
}

/** A plain choice first, then others that differ from it in one value. */
function combine(fields: readonly { name: string; type: GraphQLInputType }[]): object[] {
  const options = fields.map(({ name, type }) => [name, valuesOf(type, name)] as const);
  const plain = Object.fromEntries(options.map(([name, [first]]) => [name, first]));
  return [plain, ...options.flatMap(([name, [, ...others]]) => others.map((value) => ({ ...plain, [name]: value })))];
}

/** Whether two readings of one field disagree in what both have asked for. */
function disagree(one: unknown, other: unknown): boolean {
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return (one ?? null) !== (other ?? null);
  if (Array.isArray(one) && Array.isArray(other) && one.length !== other.length) return true;
  return Object.entries(one).some(
    ([name, value]) => name in other && !MOVING.test(name) && disagree(value, Reflect.get(other, name)),
  );
}

test('what the cache keeps of a record does not depend on the question that brought it', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await bindAs(bank, 'ada');
  const ask = (query: DocumentNode, variables: object) =>
    apolloClient.query({ query, variables, fetchPolicy: 'no-cache' }).then(
      ({ data }) => data as Record<string, unknown>,
      () => undefined,
    );
  const kept = new Map<string, unknown>();
  const found = new Set<string>();

  // The first round learns the ids that the second one asks about.
  for (const most of [1, MOST_QUESTIONS]) {
    for (const { query, part } of queries) {
      const variables = (part.variableDefinitions ?? []).map(({ variable, type }) => ({
        name: variable.name.value,
        type: typeFromAST(schema, type as never) as GraphQLInputType,
      }));
      for (const choice of combine(variables).slice(0, most)) {
        const data = await ask(query, choice);
        if (!data) continue;
        remember(data);
        const { cache } = createClient(ApolloLink.empty());
        cache.writeQuery({ query: cache.transformDocument(query), variables: choice, data });
        for (const [id, record] of Object.entries(cache.extract() as Record<string, object>)) {
          if (id.startsWith('ROOT') || id === '__META') continue;
          for (const [field, value] of Object.entries(record)) {
            const place = `${id}.${field}`;
            const name = `${id.split(':')[0]}.${field.split('(')[0]}`;
            if (!kept.has(place)) kept.set(place, value);
            else if (!MOVING.test(field) && !READ_ANEW.test(name) && disagree(kept.get(place), value)) found.add(name);
          }
        }
      }
    }
  }

  expect(kept.size).toBeGreaterThan(1000);
  expect([...found]).toEqual([]);
}, 600_000);
