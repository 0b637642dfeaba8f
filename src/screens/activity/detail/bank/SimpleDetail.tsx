/*
 * Draws an activity from its common data plus one group of info rows that begins with the
 * customer's account.
 */
import type { ReactNode } from 'react';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import type { ActivityData } from '#/domain/activities/detail/ActivityData';
import { useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useAccountRow } from '#/domain/activities/detail/infoRows';
import type { ActivityCommonFragment } from '#/domain/activities/records/kinds.generated';

type Props = Partial<ActivityData> & {
  data: ActivityCommonFragment;
  rows?: readonly InfoRowProps[];
  children?: ReactNode;
};

/** The common header and the customer's account, with whatever a kind adds or changes. */
export function SimpleDetail({ data, rows = [], children, ...changes }: Props) {
  // The changes are spread last and win. Passing infoRows therefore drops the account row and the
  // rows prop as well, and a prop passed explicitly as undefined still overwrites the common
  // value.
  const activityData = { ...useCommonActivityData(data), infoRows: [[useAccountRow(data), ...rows]], ...changes };
  return <ActivityView activityData={activityData}>{children}</ActivityView>;
}
