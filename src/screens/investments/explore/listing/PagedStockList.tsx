/*
 * Hands a paged query's rows to the shared stock list. The parent owns `list`: its items, flags,
 * refetch and end-reached callback pass through unchanged, and the footer gets the whole object.
 * The chosen stat comes from a hook and goes to the list with its setter.
 */
import '../texts';
import { PagedListFooter } from '#/components/pagedList/PagedListFooter';
import type { PagedList } from '#/components/pagedList/usePagedList';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentStockList } from '../../lists/InvestmentStockList';
import { useStatDisplayOption } from '../../lists/useStatDisplayOption';
import type { StockRowFragment } from '../explore.generated';
import { getSortingOptionTranslation } from '../exploreTranslations';
import { type FilterState, PAGINATION_FETCH_THRESHOLD } from '../filters/filterStates';

/**
 * `orderBy` words the title and sorts nothing here, so it has to be the order `list` was queried
 * with, or the title names another order than the rows have.
 */
type Props = { list: PagedList<StockRowFragment>; orderBy: FilterState['orderBy'] };

/** A listing that asks for its next page shortly before its end comes into view. */
export function PagedStockList({ list, orderBy }: Props) {
  const t = useTranslation();
  const { selectedStat, setSelectedStat } = useStatDisplayOption();
  return (
    <InvestmentStockList
      stocks={list.items}
      isLoading={list.isLoading}
      hasError={list.hasError}
      refetch={list.refetch}
      title={t('investments.explore.listing.order', { order: getSortingOptionTranslation(orderBy, t) })}
      selectedStat={selectedStat}
      onSelectStat={setSelectedStat}
      footer={<PagedListFooter list={list} />}
      onEndReached={list.onEndReached}
      onEndReachedThreshold={PAGINATION_FETCH_THRESHOLD}
    />
  );
}
