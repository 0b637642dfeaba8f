import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { useTranslation } from '#/core/texts/useTranslation';
import { getIconProps, useActivityWords } from '#/domain/activities/detail/ActivityData';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { getIsFailed } from '#/domain/activities/records/activityAmounts';
import { getCategoryLabel } from '#/domain/activities/records/activityCategories';
import { reCalculateZephyrAggregationAmount } from '#/domain/activities/records/reCalculateZephyrAggregationAmount';
import {
  getInterestTitle,
  useCampaignRewardTitle,
  useCashbackAggregationTitle,
  useCashbackTransactionTitle,
  useNewFundsRewardTitle,
} from '#/domain/activities/records/titles';
import { getActivityStatusText } from '#/domain/activities/statuses/activityStatuses';
import { RelatedActivityById } from '../ActivityRelatedActivity';
import { SimpleDetail } from './SimpleDetail';

export function InterestDetail({ data }: RecordProps<'ActivityInterestTransaction'>) {
  const t = useTranslation();
  return <SimpleDetail data={data} headerTitle={getInterestTitle(t, data)} />;
}

export function CustomerInterestAggregationDetail({ data }: RecordProps<'ActivityCustomerInterestAggregation'>) {
  const t = useTranslation();
  const currency = data.currencyCode;
  return (
    <ActivityListContext value={{ isPressDisabled: true, isInDetailScreen: true }}>
      <SimpleDetail
        data={data}
        category="Interest"
        icon={getIconProps({ category: 'Interest', withWhiteBorder: true, currency })}
        headerTitle={t('transactions.activityDetail.customerInterestAggregation.headerTitle.fx', { currency })}
        statusTitle={undefined}
        infoRows={[]}
        listItemTitle={t('payment.field.to')}
        listItems={data.activityAccountInterestTransactions}
      />
    </ActivityListContext>
  );
}

export function NewFundsRewardDetail({ data }: RecordProps<'ActivityUnifiedTransaction'>) {
  return (
    <SimpleDetail
      data={data}
      category="Interest"
      icon={getIconProps({ category: 'Interest', withWhiteBorder: true })}
      headerTitle={useNewFundsRewardTitle(data.currencyCode)}
      statusTitle={undefined}
    />
  );
}

export function CampaignRewardDetail({ data }: RecordProps<'ActivityCampaignReward'>) {
  return <SimpleDetail data={data} headerTitle={useCampaignRewardTitle(data.stageEndDate)} />;
}

export function CashbackDetail({ data }: RecordProps<'ActivityCashback'>) {
  const t = useTranslation();
  const offer = useActivityWords()(data.offer);
  return (
    <SimpleDetail
      data={data}
      headerTitle={useCashbackTransactionTitle(data)}
      rows={[{ label: t('transactions.activityDetail.fields.offer'), value: offer }]}
    >
      <RelatedActivityById activityId={data.relatedActivity?.id} />
    </SimpleDetail>
  );
}

export function CashbackAggregationDetail({ data }: RecordProps<'ActivityCashbackAggregation'>) {
  const t = useTranslation();
  return (
    <SimpleDetail
      data={data}
      headerTitle={useCashbackAggregationTitle(data.category)}
      listItemTitle={t('transactions.activityDetail.fields.breakdown')}
      listItems={data.cashbackTransactions}
    />
  );
}

export function ZephyrAggregationDetail({ data }: RecordProps<'ActivityZephyrAggregation'>) {
  const t = useTranslation();
  const rows = data.childActivities.map(({ status, amount, currencyCode }) => ({
    label: t(getActivityStatusText(status)),
    value: (
      <AmountWithDenomination
        amount={Math.abs(amount)}
        denomination={currencyCode}
        fontSize="s"
        isDisabled={getIsFailed(status)}
      />
    ),
  }));
  return (
    <SimpleDetail
      data={reCalculateZephyrAggregationAmount(data)}
      headerTitle={getCategoryLabel(t, 'Zephyr')}
      rows={rows}
    />
  );
}
