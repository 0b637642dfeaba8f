import { InMemoryCache } from '@apollo/client';
import type { DocumentNode } from 'graphql';

export interface Question {
  query?: DocumentNode;
  variables?: unknown;
}

/** What has come into the cache since anything last changed: the variables of each query. */
let known = new WeakMap<DocumentNode, Set<string>>();

const keyOf = ({ variables = {} }: Question) => JSON.stringify(variables);

/** After a change, every answer in the cache may be older than it. */
export function forgetAnswers(): void {
  known = new WeakMap();
}

export const isKnown = (question: Question): boolean =>
  question.query !== undefined && known.get(question.query)?.has(keyOf(question)) === true;

export class AnswerCache extends InMemoryCache {
  override write(options: Parameters<InMemoryCache['write']>[0]) {
    const answers = known.get(options.query) ?? new Set();
    known.set(options.query, answers.add(keyOf(options)));
    return super.write(options);
  }

  override reset(options?: Parameters<InMemoryCache['reset']>[0]) {
    forgetAnswers();
    return super.reset(options);
  }
}
