/** Equal timestamps keep their order. */
export const newestFirst = <Entry extends { createdAt: string }>(entries: readonly Entry[]): Entry[] =>
  [...entries].sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
