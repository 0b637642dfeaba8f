import { useState } from 'react';

/** The page of a paged list. It never points past the last page, also when the list shrinks. */
export function usePagination() {
  const [pageIndex, setPageIndex] = useState(0);
  // 0 until the first answer says how many there are.
  const [totalPage, setTotalPage] = useState(0);
  if (totalPage > 0 && pageIndex >= totalPage) setPageIndex(totalPage - 1);

  return { pageIndex, totalPage, setPageIndex, setTotalPage };
}
