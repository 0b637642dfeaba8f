/*
 * Defines what a list of activities can hold, how its rows are keyed and which records stay
 * ordinary rows. Records that a highlight stands for are taken out by id before the rest is cut to
 * length.
 */
import type { ReactElement } from 'react';
import type { ActivityRecord } from '../records/ActivityRecord';

/** A ready-made row that stands for several records. */
export type HighlightEntry = { __typename: 'HighlightComponent'; id: string; component: ReactElement };

export type ActivityListEntry = ActivityRecord | HighlightEntry;

/**
 * The type goes in front of the id, so records of two kinds that share an id still get different
 * keys.
 */
export const extractKey = (entry: { __typename: string; id: string } | null | undefined, index: number) =>
  entry ? entry.__typename + entry.id : `invalid_${index}`;

/** Nothing uses it yet. */
export const extractKeyV2 = (entry: ActivityListEntry | string | null | undefined, index: number) =>
  typeof entry === 'string' ? `section_${entry}_${index}` : extractKey(entry, index);

type Selection<Item> = {
  activities: readonly Item[];
  maxCount: number | 'all';
  isInfinite?: boolean;
  highlightComponents?: readonly unknown[];
  highlightedActivityIds?: readonly string[];
};

/** The ordinary rows of a list. Highlights count towards its length. */
export function useActivityItems<Item extends { id: string }>(selection: Selection<Item>): Item[] {
  const { activities, maxCount, isInfinite, highlightComponents = [], highlightedActivityIds = [] } = selection;
  const rest = activities.filter(({ id }) => !highlightedActivityIds.includes(id));
  // With a maxCount of 5 and one highlight, at most four records stay. Without Math.max a negative
  // end would make slice count from the back and keep rows instead of none.
  return maxCount === 'all' || isInfinite ? rest : rest.slice(0, Math.max(0, maxCount - highlightComponents.length));
}
