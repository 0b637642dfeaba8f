/*
 * Describes the analytics event for a shown story. `trigger` comes after the spread, so it wins
 * over one set there.
 */
import { SharedEvents } from '#/core/analytics/AnalyticsEvent';
import { definePressEvent } from '#/core/analytics/definePressEvent';

const slug = [{ key: 'slug', description: 'The story', isRequired: true }] as const;

export const storyTaggings = {
  read: { ...definePressEvent(SharedEvents.SharedReadStory, 'A story is shown', slug), trigger: 'view' },
};
