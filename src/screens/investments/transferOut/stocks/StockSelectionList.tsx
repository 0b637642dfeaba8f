/*
 * Lists the stocks of one market under a header that names it, with a divider between the rows.
 */
import '../texts';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import type { StockToTransferOut } from '../../state/transferOutState';
import { StockSelectionItem } from './StockSelectionItem';

type Props = { country: InvestmentExchangeCountryCode; stocksToTransferOut: readonly StockToTransferOut[] };

/** Those at 0 shares stay in it, to be taken back in. */
export function StockSelectionList({ country, stocksToTransferOut }: Props) {
  // This hook has to stay above the early return: React needs the same hooks on each render, also
  // when the list goes from empty to filled. An empty list shows no header either.
  const t = useTranslation();
  if (stocksToTransferOut.length === 0) return null;

  // Each country other than Us gets the Hong Kong title, so a third market would need a case of
  // its own. Rows are keyed by ric, which must be unique within the list.
  return (
    <>
      <SectionHeader
        title={t(
          country === InvestmentExchangeCountryCode.Us
            ? 'investments.stockTransferFlow.stockSelection.option.usStocks'
            : 'investments.stockTransferFlow.stockSelection.option.hkStocks',
        )}
      />
      <NonScrollableList
        data={stocksToTransferOut}
        keyExtractor={({ item }) => item.ric}
        renderItem={({ item }) => <StockSelectionItem {...item} />}
        rowSeparator={<Divider />}
      />
    </>
  );
}
