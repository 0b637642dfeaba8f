/*
 * Builds the rows for fund orders, core portfolio orders and fund dividends. Fund names come from
 * useFundInfoTranslation and are placed into translated titles by two hooks, one for orders and
 * one for dividends. Orders and core portfolio rows replace the record's plain amount with props
 * worked out in fundLabels, while dividends keep what RecordRow shows by default.
 */
import '../../records/investments/texts';
import '../../statuses/fundStatusTexts';
import { ActivityStatus, MutualFundOrderSide, MutualFundOrderTriggeredType } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import type { RecordProps } from '../../records/ActivityRecord';
import { getIsFailed } from '../../records/activityAmounts';
import {
  getMutualFundAmountComponentProps,
  getMutualFundCorePortfolioAmountComponentProps,
  getMutualFundCorePortfolioTransactionTitle,
  statusPillTypeMap,
} from '../../records/investments/fundLabels';
import { getMutualFundTradeOrderStatusText } from '../../statuses/fundStatuses';
import { getCategoryTransactionIcon } from '../ActivityIcon';
import { RecordRow } from '../RecordRow';
import { CorePortfolioIcon, FundProductLogo } from './icons';

function useFundOrderTitle({ mutualFundTransaction }: RecordProps<'ActivityMutualFundOrder'>['data']): string {
  const t = useTranslation();
  const { order, product } = mutualFundTransaction;
  const { translateFundName } = useFundInfoTranslation({ fundDetails: product, journey: Journey.VIEW_ACTIVITIES });
  // The recurring rule matters for purchases alone: a planned Buy gives 'recurringBuy', but a
  // planned sale still gives 'sell'.
  const isPlanned = order.triggeredType === MutualFundOrderTriggeredType.RecurringRule;
  const buy = isPlanned ? 'recurringBuy' : 'buy';
  return t(
    `transactions.activityList.mutualFundTradeOrder.title.${order.side === MutualFundOrderSide.Buy ? buy : 'sell'}`,
    {
      fund: translateFundName(),
    },
  );
}

export function MutualFundOrderListItem({ data }: RecordProps<'ActivityMutualFundOrder'>) {
  const t = useTranslation();
  // Not every status need have a pill type. Without one, `pill` stays undefined and the last
  // spread below adds no keys.
  const type = statusPillTypeMap[data.status];
  const pill = type && { text: t(getMutualFundTradeOrderStatusText(data.status)), type };
  // The order of the spreads decides the outcome. Without a pill type, neither `pill` nor `status`
  // is overridden, so a label set earlier remains. With one, the label is cleared, and the pill is
  // shown unless the order is Completed. isDisabled comes after the amount props, so the
  // activity's status has the last word on it.
  return (
    <RecordRow
      data={data}
      icon={<FundProductLogo isin={data.mutualFundTransaction.product.isin} />}
      title={useFundOrderTitle(data)}
      rightProps={{
        ...getMutualFundAmountComponentProps(data, t),
        isDisabled: getIsFailed(data.status),
        ...(pill && { pill: data.status === ActivityStatus.Completed ? undefined : pill, status: undefined }),
      }}
    />
  );
}

export function CorePortfolioListItem({ data }: RecordProps<'ActivityMutualFundCorePortfolio'>) {
  const t = useTranslation();
  // When there are no amount props, an explicit undefined hides the amount. Passing nothing would
  // let RecordRow show the record's own amount instead.
  const amount = getMutualFundCorePortfolioAmountComponentProps(data) ?? { amount: undefined };
  return (
    <RecordRow
      data={data}
      icon={<CorePortfolioIcon size="SM" />}
      title={getMutualFundCorePortfolioTransactionTitle(data.corePortfolioTransaction.order.instructionType, t)}
      rightProps={amount}
    />
  );
}

/**
 * Exported, so the same title can be used outside this row. Unlike the order title, it hands over
 * a 'notApplicable' text as the fallback for the fund's name.
 */
export function useFundDividendTitle({ mutualFundDividend }: RecordProps<'ActivityMutualFundDividend'>['data']) {
  const t = useTranslation();
  const { translateFundName } = useFundInfoTranslation({
    fundDetails: mutualFundDividend.product,
    journey: Journey.TRANSACTION_DETAILS,
    fallback: t('common.notApplicable'),
  });
  return t('transactions.activityList.mutualFundTradeOrder.cashDividend.title.format', {
    fund_name: translateFundName(),
  });
}

/**
 * Without rightProps, the amount, currency and status label are those RecordRow takes from the
 * record.
 */
export function MutualFundDividendTransactionListItem({ data }: RecordProps<'ActivityMutualFundDividend'>) {
  return (
    <RecordRow
      data={data}
      icon={getCategoryTransactionIcon('InvestCorporateAction')}
      title={useFundDividendTitle(data)}
    />
  );
}
