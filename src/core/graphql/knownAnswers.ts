import { InMemoryCache } from '@apollo/client';
import type { DocumentNode } from 'graphql';

export interface Question {
  query?: DocumentNode;
  variables?: unknown;
}

/** Prices, limits and campaigns also change when nothing is told of it. */
const LIFETIME = 300_000;

/** When each answer came into the cache since anything last changed, by its query and variables. */
let known = new WeakMap<DocumentNode, Map<string, number>>();
let changes = 0;

export const countChanges = (): number => changes;

const keyOf = ({ variables = {} }: Question) => JSON.stringify(variables);

/** After a change, every answer in the cache may be older than it. */
export function forgetAnswers(): void {
  known = new WeakMap();
  changes++;
}

export function isKnown(question: Question): boolean {
  const answeredAt = question.query && known.get(question.query)?.get(keyOf(question));
  return answeredAt !== undefined && Date.now() - answeredAt < LIFETIME;
}

export class AnswerCache extends InMemoryCache {
  override write(options: Parameters<InMemoryCache['write']>[0]) {
    const answers = known.get(options.query) ?? new Map();
    known.set(options.query, answers.set(keyOf(options), Date.now()));
    return super.write(options);
  }

  override reset(options?: Parameters<InMemoryCache['reset']>[0]) {
    forgetAnswers();
    return super.reset(options);
  }
}
