import { type ReactNode, useState } from 'react';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';

type Props<Item> = {
  record: Item | undefined;
  query: { isLoading: boolean; refetch: () => unknown };
  children: (record: Item) => ReactNode;
};

/** Follows a record of a list, and keeps it as it was last seen, so that its page outlasts its deletion. */
export function OpenedRecord<Item>({ record, query, children }: Props<Item>) {
  const [seen, setSeen] = useState(record);
  if (record && record !== seen) setSeen(record);

  const shown = record ?? seen;
  if (shown) return children(shown);
  return query.isLoading ? (
    <FullscreenLoadingWheel withNavbar />
  ) : (
    <FullscreenError withNavbar refetch={query.refetch} />
  );
}
