import { type ReactNode, useState } from 'react';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';

type Props<Item> = {
  record: Item | undefined;
  query: { isLoading: boolean; refetch: () => unknown };
  children: (record: Item) => ReactNode;
};

/** Keeps a record of a list as it was opened, so that its page outlasts its deletion. */
export function OpenedRecord<Item>({ record, query, children }: Props<Item>) {
  const [opened, setOpened] = useState(record);
  if (record && !opened) setOpened(record);

  if (opened) return children(opened);
  return query.isLoading ? (
    <FullscreenLoadingWheel withNavbar />
  ) : (
    <FullscreenError withNavbar refetch={query.refetch} />
  );
}
