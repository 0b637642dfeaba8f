/*
 * Defines the analytics event for opening the KivPicks enrolment. Its name is both the key and the
 * eventName, so it is looked up by name, and satisfies checks the shape without widening the
 * literal types.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { ENTRY_POINT } from '#/core/analytics/parameters';

export const KivPicksEventNames = { VIEW_KIV_PICKS_ENROLLMENT: 'view_kiv_picks_enrollment' } as const;

export const kivPicksTaggings = {
  [KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT]: {
    eventName: KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT,
    trigger: 'The customer opens the KivPicks enrolment',
    description: 'Interest in card-linked offers',
    moengage: { eventName: KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT, parameters: [ENTRY_POINT] },
  },
} as const satisfies Record<string, EventDefinition>;
