/*
 * Describes the analytics events of the referral page and offers one function to send each. Every
 * destination of an event points to the same definition, so its name and parameters can't drift
 * apart between them.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';

export const MartechMgmEventNames = { SHARE_CODE: 'mgm_share_code', VIEW_PAGE: 'mgm_view_page' } as const;

/**
 * Both the definition and the tracked values use this key, so a change here reaches the two
 * together.
 */
const MGM_CODE = 'MGM Code';

const shareCode = {
  eventName: MartechMgmEventNames.SHARE_CODE,
  parameters: [{ key: MGM_CODE, description: 'The code that was copied or shared', isRequired: true }],
} as const;

const viewPage = {
  eventName: MartechMgmEventNames.VIEW_PAGE,
  parameters: [{ key: EventTaggingAttributeName.Source, description: 'Where it was opened from', isRequired: true }],
} as const;

/**
 * Page views have no moengage entry, while shared codes do. The satisfies clause checks the shape
 * yet keeps the literal event names in the type.
 */
export const mgmTagging = {
  [MartechMgmEventNames.SHARE_CODE]: {
    eventName: shareCode.eventName,
    trigger: 'The customer copies the code or closes the share sheet',
    description: 'Passes a referral code on',
    amplitude: shareCode,
    firebase: shareCode,
    moengage: shareCode,
  },
  [MartechMgmEventNames.VIEW_PAGE]: {
    eventName: viewPage.eventName,
    trigger: 'The referral page opens',
    description: 'Interest in referring friends',
    amplitude: viewPage,
    firebase: viewPage,
  },
} as const satisfies Record<string, EventDefinition>;

export const trackShareMGMCode = (code: string) =>
  Tagger.track(mgmTagging[MartechMgmEventNames.SHARE_CODE], { [MGM_CODE]: code });

export const trackViewMGMPage = (source: MGMEntrySource) =>
  Tagger.track(mgmTagging[MartechMgmEventNames.VIEW_PAGE], { [EventTaggingAttributeName.Source]: source });
