import { type DocumentNode, visit } from 'graphql';
import { pendingQueries } from './links/createHttpLink';

export function readsAnyOf(document: DocumentNode, fields: readonly string[]): boolean {
  const names = new Set<string>();
  visit(document, { Field: ({ name }) => void names.add(name.value) });
  return fields.some((field) => names.has(field));
}

/**
 * For a change that the bank has just made: an answer already on its way may be older, and would undo the change in the
 * cache. Once all that read these fields have come, this runs. It does nothing when there are none.
 */
export function afterOlderAnswers(fields: readonly string[], readAgain: () => unknown): void {
  const older = [...pendingQueries].filter(({ document }) => readsAnyOf(document, fields));
  if (older.length > 0) void Promise.all(older.map(({ end }) => end)).then(readAgain);
}
