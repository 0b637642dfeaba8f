/*
 * Builds the rows for rewards, cashback, interest and the aggregated records of these earnings.
 * The components differ in how they find a title and icon, then pass the record to RecordRow.
 * Interest titles depend on the screen the list is in, and one aggregate has its amount
 * recalculated before it is drawn.
 */
import '../records/texts';
import { use } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { ActivityListContext } from '../list/ActivityListContext';
import type { RecordProps } from '../records/ActivityRecord';
import { useDepositAccountName } from '../records/accountNames';
import { getCategoryLabel } from '../records/activityCategories';
import { reCalculateZephyrAggregationAmount } from '../records/reCalculateZephyrAggregationAmount';
import {
  getInterestTitle,
  isMilesRewardReversal,
  useCampaignRewardTitle,
  useCashbackAggregationTitle,
  useCashbackTransactionTitle,
} from '../records/titles';
import { ActivityIcon, getCategoryTransactionIcon } from './ActivityIcon';
import { RecordRow } from './RecordRow';

/**
 * The title hook is called inside the JSX. That is allowed because no condition or early return
 * stands before it, so it runs on each render.
 */
export function CampaignRewardListItem({ data }: RecordProps<'ActivityCampaignReward'>) {
  return <RecordRow data={data} title={useCampaignRewardTitle(data.stageEndDate)} />;
}

export function CashbackListItem({ data }: RecordProps<'ActivityCashback'>) {
  return <RecordRow data={data} title={useCashbackTransactionTitle(data)} />;
}

/**
 * One kind of record covers two cases, told apart by category: a miles reward reversal gets its
 * own icon, and anything else gets the cashback icon.
 */
export function CashbackAggregationListItem({ data }: RecordProps<'ActivityCashbackAggregation'>) {
  const icon = getCategoryTransactionIcon(isMilesRewardReversal(data.category) ? 'MilesRewardReversal' : 'Cashback');
  return <RecordRow data={data} icon={icon} title={useCashbackAggregationTitle(data.category)} />;
}

/**
 * RecordRow reads the amount from the record it is given, so the recalculated record has to be
 * passed on. Handing over `data` itself would show the amount as it was before.
 */
export function ZephyrAggregationListItem({ data }: RecordProps<'ActivityZephyrAggregation'>) {
  const t = useTranslation();
  return <RecordRow data={reCalculateZephyrAggregationAmount(data)} title={getCategoryLabel(t, 'Zephyr')} />;
}

/** Under its total, each account's interest goes by the account's name. */
export function InterestListItem({ data }: RecordProps<'ActivityInterestTransaction'>) {
  const t = useTranslation();
  const { isInDetailScreen } = use(ActivityListContext);
  const accountName = useDepositAccountName(data.currencyCode, data.account);
  // The account's name is used in the detail screen when there is one. An empty or missing name,
  // or any other screen, gives the general interest title.
  return <RecordRow data={data} title={(isInDetailScreen && accountName) || getInterestTitle(t, data)} />;
}

/**
 * The currency appears both as the icon's flag and in the title, which keeps totals in different
 * currencies apart.
 */
export function CustomerInterestAggregationListItem({ data }: RecordProps<'ActivityCustomerInterestAggregation'>) {
  const t = useTranslation();
  return (
    <RecordRow
      data={data}
      icon={<ActivityIcon categoryId="Interest" rightBottomFlag={data.currencyCode} />}
      title={t('transactions.activityList.interest.fx.title', { currency: data.currencyCode })}
    />
  );
}
