import type { DocumentNode, OperationVariables } from '@apollo/client';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apolloClient } from './apolloClient';
import { countChanges } from './knownAnswers';

/** As long as a slow phone may take to draw the screen that an answer is for. */
const LIFETIME = 10_000;

/** When each was answered, and after how many changes; nothing while it is on its way. */
const answers = new Map<string, { at: number; changes: number } | undefined>();

const keyOf = (query: DocumentNode, variables?: OperationVariables) =>
  JSON.stringify([query.loc?.source.body, variables ?? {}]);

interface Question {
  query: DocumentNode;
  variables?: OperationVariables;
}

/** Asks the bank for what a screen is about to show, while its code loads. The screen asks again for what fails here. */
export function prefetch(...questions: readonly Question[]): void {
  for (const { query, variables } of questions) {
    const key = keyOf(query, variables);
    answers.set(key, undefined);
    apolloClient.query({ query, variables, fetchPolicy: 'network-only' }).then(
      () => answers.set(key, { at: Date.now(), changes: countChanges() }),
      () => answers.delete(key),
    );
  }
}

/**
 * For the press that opens a screen: its queries get a turn to leave before it is drawn. A second press in that turn
 * opens nothing, also where the first has led on to another screen.
 */
export function askAndOpen(ask: () => void, open: () => void): void {
  const origin = NavigationService.getCurrentRouteName();
  ask();
  setTimeout(() => NavigationService.getCurrentRouteName() === origin && open());
}

/** Whether the cache holds, or is about to hold, an answer that was fetched for the screen that opens now. */
export function isPrefetched(query: DocumentNode, variables?: OperationVariables): boolean {
  const key = answers.size > 0 ? keyOf(query, variables) : '';
  if (!answers.has(key)) return false;
  const answer = answers.get(key);
  // It may arrive between the drawing of the screen and its question. An older answer must not pass for it.
  if (answer === undefined) return apolloClient.readQuery({ query, variables }) === null;
  return answer.changes === countChanges() && Date.now() - answer.at < LIFETIME;
}
