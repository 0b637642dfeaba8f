import { DefaultTransactionDetail } from '#/screens/activity/detail/bank/bankDetails';
import { OpenShareContext } from '#/screens/activity/detail/view/useActivityShare';
import type { ActivityRecord } from '#/screens/activity/records/ActivityRecord';
import { renderByKind } from '#/screens/activity/records/renderByKind';
import { activityDetails } from './activityDetails';

type Props = { activity: ActivityRecord; openShare?: boolean };

export function ActivityDetailComponent({ activity, openShare = false }: Props) {
  return (
    <OpenShareContext value={openShare}>
      {renderByKind(activityDetails, DefaultTransactionDetail, activity)}
    </OpenShareContext>
  );
}
