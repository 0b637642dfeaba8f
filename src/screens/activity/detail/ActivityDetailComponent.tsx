/*
 * Chooses the detail component from activityDetails by the kind of the record, with
 * DefaultTransactionDetail as the fallback.
 */
import { useRef } from 'react';
import { OpenShareContext } from '#/domain/activities/detail/useActivityShare';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { renderByKind } from '#/domain/activities/records/renderByKind';
import { activityDetails } from './activityDetails';
import { DefaultTransactionDetail } from './bank/bankDetails';

type Props = { activity: ActivityRecord; openShare?: boolean };

export function ActivityDetailComponent({ activity, openShare = false }: Props) {
  // A ref takes openShare from the first render only. Descendants can change it through the
  // context without causing a render.
  const isShareDue = useRef(openShare);
  return (
    <OpenShareContext value={isShareDue}>
      {renderByKind(activityDetails, DefaultTransactionDetail, activity)}
    </OpenShareContext>
  );
}
