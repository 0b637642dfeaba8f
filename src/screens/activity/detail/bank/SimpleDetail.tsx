import type { ReactNode } from 'react';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import type { ActivityData } from '#/screens/activity/detail/view/ActivityData';
import { useCommonActivityData } from '#/screens/activity/detail/view/ActivityData';
import { ActivityView } from '#/screens/activity/detail/view/ActivityView';
import { useAccountRow } from '#/screens/activity/detail/view/infoRows';
import type { ActivityCommonFragment } from '#/screens/activity/records/kinds.generated';

type Props = Partial<ActivityData> & {
  data: ActivityCommonFragment;
  rows?: readonly InfoRowProps[];
  children?: ReactNode;
};

/** The common header and the customer's account, with whatever a kind adds or changes. */
export function SimpleDetail({ data, rows = [], children, ...changes }: Props) {
  const activityData = { ...useCommonActivityData(data), infoRows: [[useAccountRow(data), ...rows]], ...changes };
  return <ActivityView activityData={activityData}>{children}</ActivityView>;
}
