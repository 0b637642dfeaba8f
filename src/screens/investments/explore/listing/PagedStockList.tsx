import type { ReactElement } from 'react';
import { PagedListFooter } from '#/components/pagedList/PagedListFooter';
import type { PagedList } from '#/components/pagedList/usePagedList';
import { InvestmentStockList } from '../../lists/InvestmentStockList';
import { useStatDisplayOption } from '../../lists/useStatDisplayOption';
import type { StockRowFragment } from '../explore.generated';
import { PAGINATION_FETCH_THRESHOLD } from '../filters/filterStates';

type Props = { list: PagedList<StockRowFragment>; title: string; header?: ReactElement };

/** A listing that asks for its next page shortly before its end comes into view. */
export function PagedStockList({ list, title, header }: Props) {
  const { selectedStat, setSelectedStat } = useStatDisplayOption();
  return (
    <InvestmentStockList
      stocks={list.items}
      isLoading={list.isLoading}
      hasError={list.hasError}
      refetch={list.refetch}
      title={title}
      selectedStat={selectedStat}
      onSelectStat={setSelectedStat}
      header={header}
      footer={<PagedListFooter list={list} />}
      onEndReached={list.onEndReached}
      onEndReachedThreshold={PAGINATION_FETCH_THRESHOLD}
    />
  );
}
