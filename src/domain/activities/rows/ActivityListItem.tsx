import type { ActivityRecord } from '../records/ActivityRecord';
import { renderByKind } from '../records/renderByKind';
import { activityRows } from './activityRows';
import { DefaultListItem } from './bankRows';

export function ActivityListItem({ activity }: { activity: ActivityRecord }) {
  return renderByKind(activityRows, DefaultListItem, activity);
}
