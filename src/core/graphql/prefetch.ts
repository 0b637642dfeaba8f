import type { DocumentNode, OperationVariables } from '@apollo/client';
import { apolloClient } from './apolloClient';

/** As long as a slow phone may take to draw the screen that an answer is for. */
const LIFETIME = 10_000;

const answers = new Map<string, number>();

const keyOf = (query: DocumentNode, variables?: OperationVariables) =>
  JSON.stringify([query.loc?.source.body, variables ?? {}]);

interface Question {
  query: DocumentNode;
  variables?: OperationVariables;
}

/** Asks the bank for what a screen is about to show, while its code loads. The screen asks again for what fails here. */
export function prefetch(...questions: readonly Question[]): void {
  for (const { query, variables } of questions) {
    apolloClient.query({ query, variables, fetchPolicy: 'network-only' }).then(
      () => answers.set(keyOf(query, variables), Date.now()),
      () => undefined,
    );
  }
}

/** Whether the cache holds an answer that was fetched for the screen that opens now. */
export function isPrefetched(query: DocumentNode, variables?: OperationVariables): boolean {
  if (answers.size === 0) return false;
  const answeredAt = answers.get(keyOf(query, variables));
  return answeredAt !== undefined && Date.now() - answeredAt < LIFETIME;
}
