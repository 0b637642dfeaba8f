/*
 * Describes the analytics event for a loaded post, under the same name for both services.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';

/**
 * Both services share this list, so a parameter added here reaches both. The slug is required, the
 * source may be missing.
 */
const parameters = [
  { key: 'slug', description: 'The post', isRequired: true },
  { key: 'source', description: 'Where it was opened from', isRequired: false },
] as const;

export const discoverTaggings = {
  view_featured_post: {
    eventName: 'view_featured_post',
    trigger: 'A post has loaded',
    description: 'Reach of the posts, by the place that led there',
    amplitude: { eventName: 'view_featured_post', parameters },
    moengage: { eventName: 'view_featured_post', parameters },
  },
} as const satisfies Record<string, EventDefinition>;
