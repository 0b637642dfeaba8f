import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';

/** The rows of a summary that have a value, each free to wrap. */
export const givenRows = (...rows: KeyValueItemType[]): KeyValueItemType[] =>
  rows.filter(({ value }) => value).map((row) => ({ ...row, multipleLines: true }));
