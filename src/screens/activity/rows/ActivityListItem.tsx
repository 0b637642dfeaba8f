/*
 * Renders one activity by giving renderByKind the table of rows, with DefaultListItem for kinds
 * the table lacks.
 */
import type { ActivityRecord } from '#/screens/activity/records/ActivityRecord';
import { renderByKind } from '#/screens/activity/records/renderByKind';
import { activityRows } from './activityRows';
import { DefaultListItem } from './bankRows';

export function ActivityListItem({ activity }: { activity: ActivityRecord }) {
  return renderByKind(activityRows, DefaultListItem, activity);
}
