/*
 * Draws the rows for money that stays the customer's own: internal transfers, time deposits and
 * currency exchanges. What a row says depends on the list it stands in, so the components read the
 * filter from ActivityListContext and compare the listed account or currency with the two sides of
 * the record. Transfers and deposits share one hook for this, while exchanges choose between a
 * sold and a bought side. RecordRow then draws the result.
 */
import '../records/texts';
import { use } from 'react';
import { amountWithCurrency } from '#/components/numbers/money';
import {
  ActivityMovement,
  ConversionTransactionType,
  TimeDepositTransactionType,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { ActivityListContext } from '../list/ActivityListContext';
import { getListedAccountId } from '../list/ActivityListFilter';
import type { RecordProps } from '../records/ActivityRecord';
import type { ActivityAccount } from '../records/accountNames';
import { useInvestmentOrAccountName } from '../records/accountNames';
import { getCategoryLabel } from '../records/activityCategories';
import type { RowPill } from '../records/eligibility';
import { ActivityIcon } from './ActivityIcon';
import type { RightProps } from './ActivityListItemRightComponent';
import { RecordRow } from './RecordRow';

type Ends = { amount: number; fromAccount: ActivityAccount; toAccount: ActivityAccount };

/** Money that stays the customer's has a sign only in the list of one of its two accounts. */
function useOwnMovement({ amount, fromAccount, toAccount }: Ends) {
  const accountId = getListedAccountId(use(ActivityListContext).filter);
  // Without the check for undefined, a list of no single account would match a record whose
  // account is missing, since both ids would be undefined.
  const isLeaving = accountId !== undefined && fromAccount?.id === accountId;
  const isArriving = accountId !== undefined && toAccount?.id === accountId;
  // A transfer of 100 reads -100 in the list of the account it leaves, 100 with a sign where it
  // arrives, and 100 without a sign in any other list.
  const rightProps: RightProps = {
    amount: isLeaving ? -amount : amount,
    showAmountSign: isLeaving || isArriving ? 'all' : 'never',
    showAmountColor: false,
  };
  return { isArriving, rightProps };
}

export function InternalTransferListItem({ data }: RecordProps<'ActivityInternalTransferTransaction'>) {
  const t = useTranslation();
  const { isArriving, rightProps } = useOwnMovement(data);
  // The sign 'never' means that neither end is the listed account. There, a transfer into the main
  // account is worded as coming from the other one. In the source account's own list the sign is
  // 'all', so the title names the destination instead.
  const isIncoming =
    isArriving || (data.toAccount?.__typename === 'MainAccount' && rightProps.showAmountSign === 'never');
  // The name is that of the far end of the transfer. If it can't be found, the title falls back to
  // the category's label.
  const name = useInvestmentOrAccountName(data.currencyCode, isIncoming ? data.fromAccount : data.toAccount);
  const key = isIncoming ? 'transactions.activityList.transfer.from' : 'transactions.activityList.transfer.to';
  return (
    <RecordRow
      data={data}
      title={name ? t(key, { name }) : getCategoryLabel(t, data.category)}
      rightProps={rightProps}
    />
  );
}

const isDepositPlacement = (type: TimeDepositTransactionType) =>
  type === TimeDepositTransactionType.InitialTopUp ||
  type === TimeDepositTransactionType.InitialTopUpWithUpfrontInterests;

export function TimeDepositListItem({ data }: RecordProps<'ActivityTimeDepositTransaction'>) {
  const t = useTranslation();
  // Called before the early return because React needs the same hooks in the same order on each
  // render, although a credit makes no use of the result.
  const { rightProps } = useOwnMovement(data);
  // A credit is titled as the reward and leaves the amount to RecordRow's own handling. The other
  // movements are the deposit itself, placed or returned.
  if (data.movement === ActivityMovement.Credit) {
    return <RecordRow data={data} title={t('transactions.activityList.timeDeposit.reward')} />;
  }
  const title = isDepositPlacement(data.timeDepositTransactionType)
    ? t('transactions.activityList.timeDeposit.placed')
    : t('transactions.activityList.timeDeposit.returned');
  return <RecordRow data={data} title={title} rightProps={rightProps} />;
}

type Exchange = RecordProps<'ActivityFxConversionTransaction'>;

export function FxConversionTransactionListItem({ data }: Exchange) {
  // Both branches end in the same exchange row. A recurring order only adds a pill to it.
  return data.conversionTransactionType === ConversionTransactionType.RecurringOrder ? (
    <RecurringOrderTransactionListItem data={data} />
  ) : (
    <ExchangeTransactionListItem data={data} />
  );
}

function RecurringOrderTransactionListItem({ data }: Exchange) {
  const t = useTranslation();
  const pill = { text: t('transactions.activityList.exchange.recurring'), type: PillType.FREQUENCY };
  return <ExchangeTransactionListItem data={data} pill={pill} />;
}

/** The list of one currency, or of one of two accounts, sees its own side of the exchange. */
function ExchangeTransactionListItem({ data, pill }: Exchange & { pill?: RowPill }) {
  const t = useTranslation();
  const { filter } = use(ActivityListContext);
  const { amount, buyCurrency, sellAmount, sellCurrency } = data;
  // The record's amount counts the bought currency. The sold amount is negated here, so each side
  // carries its own direction from now on.
  const bought = { amount, currency: buyCurrency };
  const sold = { amount: -sellAmount, currency: sellCurrency };
  const accountId = getListedAccountId(filter);
  // A currency filter decides before the account does. In a single account's list, each account
  // other than the receiving one counts as the selling side. With neither filter, the bought side
  // is shown.
  const isSellingSide = filter?.currency
    ? filter.currency === sellCurrency
    : accountId !== undefined && accountId !== data.toAccount?.id;
  // Selling 780 HKD for 100 USD shows -780 HKD with 100 USD beneath it in the HKD list, and 100
  // USD with -780 HKD beneath it in the USD list.
  const [shown, other] = isSellingSide ? [sold, bought] : [bought, sold];
  // The pill takes the place of the other side's amount, so a recurring order shows one side only.
  const subTitle = pill ? undefined : amountWithCurrency(other.amount, other.currency);

  return (
    <RecordRow
      data={data}
      icon={<ActivityIcon categoryId={data.category} rightBottomFlag={buyCurrency} />}
      title={t('transactions.activityList.exchange.title', { from: sellCurrency, to: buyCurrency })}
      rightProps={{ ...shown, showAmountColor: false, subTitle, pill }}
    />
  );
}
