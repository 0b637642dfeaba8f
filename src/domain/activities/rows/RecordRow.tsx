/*
 * Draws the activity row that other rows in this directory build on: icon, title, time text and
 * right-hand side. The right-hand props are laid down in layers: amount and currency from the
 * record, then what the status implies, then the caller's rightProps, so a later layer replaces an
 * earlier one key by key. The time text depends on ActivityListContext, which says whether the row
 * already stands under a day title.
 */
import type { ReactNode } from 'react';
import { use } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isSameYear } from '#/components/dates/comparisons';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ActivityListContext } from '../list/ActivityListContext';
import { convertActivityAmount, getIsFailed } from '../records/activityAmounts';
import type { ActivityCommonFragment } from '../records/kinds.generated';
import { getActivityStatusText } from '../statuses/activityStatuses';
import { getCategoryTransactionIcon } from './ActivityIcon';
import type { RightProps } from './ActivityListItemRightComponent';
import { ActivityListItemView } from './ActivityListItemView';

/**
 * For these statuses the shared props add neither a status label nor a disabled flag.
 */
const SETTLED_STATUSES: readonly ActivityStatus[] = [
  ActivityStatus.Completed,
  ActivityStatus.Received,
  ActivityStatus.Executed,
];

export function useGetCommonAmountProps(status: ActivityStatus): Pick<RightProps, 'status' | 'isDisabled'> {
  const t = useTranslation();
  if (SETTLED_STATUSES.includes(status)) return {};
  return { status: t(getActivityStatusText(status)), isDisabled: getIsFailed(status) };
}

function useTimeInfo(timestamp: string | null): string | undefined {
  const { isUnderDayTitle } = use(ActivityListContext);
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  // The hooks above run first because React needs the same hooks on each render, whether or not
  // there is a timestamp.
  if (!timestamp) return undefined;
  if (isUnderDayTitle) return dates.getLocalisedFormat('time', timestamp);
  // The year appears when it differs from the current one in Hong Kong: a December 2023 record
  // seen in January 2024 gets 'timeDayMonthYear'.
  return dates.getLocalisedFormat(isSameYear(timestamp, today) ? 'timeDayMonth' : 'timeDayMonthYear', timestamp);
}

type Props = {
  data: ActivityCommonFragment;
  title: string;
  /** The category's, when left out. */
  icon?: ReactNode;
  /** Over the amount, signed by its movement, and what follows from the status. */
  rightProps?: RightProps;
};

/** What the rows of all kinds have in common. */
export function RecordRow({ data, title, icon, rightProps }: Props) {
  const { id, timestamp, amount, movement, currencyCode, category, status } = data;
  // A caller who passes `status: undefined` removes this label, because the key still overwrites
  // in a spread; leaving the key out keeps it.
  const statusProps = useGetCommonAmountProps(status);

  return (
    <ActivityListItemView
      id={id}
      icon={icon ?? getCategoryTransactionIcon(category)}
      title={title}
      timeInfo={useTimeInfo(timestamp)}
      rightProps={{
        amount: convertActivityAmount(amount, movement),
        currency: currencyCode,
        ...statusProps,
        ...rightProps,
      }}
    />
  );
}
