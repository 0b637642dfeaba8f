import '../records/texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isSameYear } from '#/components/dates/comparisons';
import { ActivityMovement, ActivityStatus } from '#/core/graphql/schema.generated';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import type { ActivityRecordFragment } from '#/screens/activity/records/activities.generated';
import { getIsFailed, getSignedAmount } from '#/screens/activity/records/activityAmounts';
import { getActivityTitle } from '#/screens/activity/records/getActivityTitle';
import { ActivityIcon } from './ActivityIcon';
import { ActivityListItemView } from './ActivityListItemView';

const MILES = 'ZEPHYR';

const SETTLED_STATUSES: readonly ActivityStatus[] = [
  ActivityStatus.Completed,
  ActivityStatus.Received,
  ActivityStatus.Refunded,
  ActivityStatus.Executed,
];

function describeStatus(t: TranslationFunction, status: ActivityStatus) {
  if (SETTLED_STATUSES.includes(status)) return undefined;
  return t(getIsFailed(status) ? 'transactions.activityStatus.failed' : 'transactions.activityStatus.pending');
}

type Props = {
  activity: ActivityRecordFragment;
  /** The one account that the list is about. */
  accountId?: string;
  isAmountHidden?: boolean;
};

export function ActivityListItem({ activity, accountId, isAmountHidden }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { timestamp, status, movement, currencyCode } = activity;
  const isOwnTransfer = movement === ActivityMovement.OwnAccountTransfer;
  const isMiles = currencyCode === MILES;

  return (
    <ActivityListItemView
      icon={<ActivityIcon categoryId={activity.category} />}
      title={getActivityTitle(t, activity, accountId)}
      timeInfo={
        timestamp
          ? dates.getLocalisedFormat(isSameYear(timestamp, new Date()) ? 'timeDayMonth' : 'dayMonthYear', timestamp)
          : undefined
      }
      rightProps={{
        amount: isAmountHidden ? HIDDEN_AMOUNT : getSignedAmount(activity, accountId),
        currency: isMiles ? t('transactions.activityList.miles') : currencyCode,
        forcedDecimalPlaces: isMiles ? 0 : undefined,
        showAmountSign: isOwnTransfer && !accountId ? 'never' : 'all',
        showAmountColor: !isOwnTransfer,
        isDisabled: getIsFailed(status),
        status: describeStatus(t, status),
      }}
    />
  );
}
