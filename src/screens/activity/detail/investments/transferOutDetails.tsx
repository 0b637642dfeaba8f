/*
 * Draws the detail of shares transferred out, either as a whole group or as a single stock in it.
 * Both components turn their record into props for SimpleDetail, taking the status title and
 * description from lookups by status that return text keys for t. The group passes its items on as
 * a list, while the item shows a signed number of shares. The bare text imports come first for
 * their side effect of registering the keys used here.
 */
import '#/domain/activities/detail/texts';
import '#/domain/activities/statuses/tradingStatusTexts';
import '#/domain/activities/records/investments/texts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import {
  getInvestmentStockTransferOutGroupStatusDescription,
  getInvestmentStockTransferOutGroupStatusText,
  getInvestmentStockTransferOutItemStatusDescription,
  getInvestmentStockTransferOutItemStatusText,
} from '#/domain/activities/statuses/tradingStatuses';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { SimpleDetail } from '../bank/SimpleDetail';
import { AmountAndShares } from './amountHeaders';

/**
 * No single amount sums up a group of different stocks, so the amount is undefined and the items
 * carry the figures under the breakdown title.
 */
export function StockTransferOutGroupDetail({ data }: RecordProps<'ActivityInvestmentStockTransferOutGroup'>) {
  const t = useTranslation();
  return (
    <SimpleDetail
      data={data}
      headerTitle={t('transactions.activityList.investmentStockTransferOutGroup.title', { broker: data.brokerName })}
      amountComponentProps={undefined}
      statusTitle={t(getInvestmentStockTransferOutGroupStatusText(data.status))}
      statusDescription={t(getInvestmentStockTransferOutGroupStatusDescription(data.status))}
      infoRows={[]}
      listItemTitle={t('transactions.activityDetail.fields.breakdown')}
      listItems={data.items}
    />
  );
}

export function StockTransferOutItemDetail({ data }: RecordProps<'ActivityInvestmentStockTransferOutItem'>) {
  const t = useTranslation();
  // The quantity is subtracted from zero below to show shares leaving: 12 becomes -12. A quantity
  // of 0 stays 0, where a plain negation would give -0.
  const { ric, quantity } = data.transferStockItem;
  return (
    <SimpleDetail
      data={data}
      headerTitle={t('transactions.activityList.investmentStockTransferOutListItem.title', {
        stock: formatStockTitle(ric),
      })}
      amountComponentProps={undefined}
      amountDescription={<AmountAndShares shares={0 - quantity} />}
      statusTitle={t(getInvestmentStockTransferOutItemStatusText(data.status))}
      statusDescription={t(getInvestmentStockTransferOutItemStatusDescription(data.status))}
      infoRows={[]}
    />
  );
}
