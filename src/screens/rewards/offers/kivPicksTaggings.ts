import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

export const KivPicksEventNames = { VIEW_KIV_PICKS_ENROLLMENT: 'view_kiv_picks_enrollment' } as const;

const entryPoint = {
  key: EventTaggingAttributeName.EntryPoint,
  description: 'Where the customer came from',
  isRequired: true,
} as const;

export const kivPicksTaggings = {
  [KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT]: {
    eventName: KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT,
    trigger: 'The customer opens the KivPicks enrolment',
    description: 'Interest in card-linked offers',
    moengage: { eventName: KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT, parameters: [entryPoint] },
  },
} as const satisfies Record<string, EventDefinition>;
