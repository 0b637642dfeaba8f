/*
 * Lists the stocks chosen for the transfer as rows of one confirmation section, headed by their
 * market. The heading follows `country` alone, so the caller has to pass stocks of that same
 * market.
 */
import '../texts';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { StockToTransferOut } from '../../state/transferOutState';
import { isChosen } from '../stocks/stocksToTransfer';
import { useSharesText } from '../stocks/useSharesText';
import { ConfirmationItem } from './ConfirmationItem';
import { ConfirmationSection } from './ConfirmationSection';

type Props = {
  stocks: readonly StockToTransferOut[];
  country: InvestmentExchangeCountryCode;
  onPressEdit: () => void;
};

export function ConfirmationStockListGroup({ stocks, country, onPressEdit }: Props) {
  const t = useTranslation();
  const getSharesText = useSharesText();

  // Every country other than the US gets the Hong Kong heading. Stocks not chosen are filtered out
  // here, so the caller can hand over its whole list.
  return (
    <ConfirmationSection
      title={t(
        country === InvestmentExchangeCountryCode.Us
          ? 'investments.stockTransferFlow.confirmation.section.stockList.usSection'
          : 'investments.stockTransferFlow.confirmation.section.stockList.hkSection',
      )}
      onPressEdit={onPressEdit}
    >
      {stocks.filter(isChosen).map(({ ric, title, totalTransferSharesQuantity }) => {
        // Label and number are joined into one value, since `ConfirmationItem` gives each value
        // its own line.
        const { label, shares } = getSharesText(totalTransferSharesQuantity);
        return <ConfirmationItem key={ric} title={title} values={[`${label} ${shares}`]} />;
      })}
    </ConfirmationSection>
  );
}
