import { OpenShareContext } from '#/domain/activities/detail/useActivityShare';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { renderByKind } from '#/domain/activities/records/renderByKind';
import { activityDetails } from './activityDetails';
import { DefaultTransactionDetail } from './bank/bankDetails';

type Props = { activity: ActivityRecord; openShare?: boolean };

export function ActivityDetailComponent({ activity, openShare = false }: Props) {
  return (
    <OpenShareContext value={openShare}>
      {renderByKind(activityDetails, DefaultTransactionDetail, activity)}
    </OpenShareContext>
  );
}
