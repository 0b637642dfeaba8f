import type { Page } from '@playwright/test';
import { findInTree } from './reactTree.ts';

interface Asked {
  query: { definitions: { name?: { value: string } }[] };
  variables?: object;
  fetchPolicy?: string;
}

interface Watched {
  options: Asked;
  variables?: object;
}

interface Client {
  cache: object;
  readQuery(asked: Asked): unknown;
  query(asked: Asked): Promise<{ data?: unknown }>;
  watchQuery(asked: Asked): Watched;
  getObservableQueries(which: 'active'): Set<Watched>;
}

/**
 * From now on, notes which answers of the bank the app would show again without asking. The function that it gives
 * names those that the bank would answer otherwise by then.
 */
export async function watchAnswers(page: Page): Promise<() => Promise<string[]>> {
  const client = await findInTree<Client>(page, 'watchQuery');
  const asked = await client.evaluateHandle((found) => {
    const seen = new Set(found?.getObservableQueries('active'));
    if (!found) return seen;
    const watchQuery = found.watchQuery.bind(found);
    found.watchQuery = (options) => {
      const watched = watchQuery(options);
      const policy = options.fetchPolicy ?? 'cache-first';
      if (policy === 'cache-first') seen.add(watched);
      return watched;
    };
    return seen;
  });

  return () =>
    client.evaluate(async (found, seen) => {
      const MOVING = /timestamp|updatedAt|lastTrade|quoteId|expiresAt|performance|percentageChange/i;
      function compare(one: unknown, other: unknown, path: string): string[] {
        if (!one || !other || typeof one !== 'object' || typeof other !== 'object')
          return (one ?? null) === (other ?? null) || MOVING.test(path) ? [] : [`${path}: ${one} is ${other}`];
        const names = new Set([...Object.keys(one), ...Object.keys(other)]);
        return [...names].flatMap((name) =>
          compare(Reflect.get(one, name), Reflect.get(other, name), `${path}.${name}`),
        );
      }
      const stale = [...seen].map(async ({ options, variables }) => {
        const { query } = options;
        const kept = found?.readQuery({ query, variables });
        if (!kept) return [];
        const fresh = await found?.query({ query, variables, fetchPolicy: 'no-cache' });
        const name = query.definitions.find((part) => part.name)?.name?.value ?? '';
        return compare(kept, fresh?.data, name).slice(0, 3);
      });
      return [...new Set((await Promise.all(stale)).flat())];
    }, asked);
}
