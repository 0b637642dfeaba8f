import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

const { Flow, Source } = EventTaggingAttributeName;

export const InsuranceGeneralMoEnageEventNames = { VIEW_KIV_INSURE_HUB_GEIN: 'view_kiv_insure_hub_gein' } as const;

export const InsurancePersonalAccidentMoEnageEventNames = {
  VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC: 'view_personal_accident_cushion_page_pacc',
} as const;

export const InsuranceSingleTravelMoEnageEventNames = {
  VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG: 'view_travel_pick_and_go_page_trpg',
} as const;

export const InsuranceHomeMoEngageEventNames = {
  VIEW_HOME_INSURANCE_PAGE_HOIN: 'view_home_insurance_page_hoin',
} as const;

export const InsuranceTaggingsAttributeMap = {
  [Flow]: { ETB: 'ETB' },
  [Source]: { MoreMenu: 'More menu' },
} as const;

const flow = { key: Flow, description: 'A new or an existing customer', isRequired: true } as const;
const source = { key: Source, description: 'Where the customer started', isRequired: true } as const;

const pageView = <Declaration extends ParameterDeclaration>(
  eventName: string,
  page: string,
  parameters: Declaration[],
) =>
  ({
    eventName,
    trigger: `The customer opens ${page}`,
    description: `A view of ${page}`,
    moengage: { eventName, parameters },
  }) satisfies EventDefinition;

const HUB = InsuranceGeneralMoEnageEventNames.VIEW_KIV_INSURE_HUB_GEIN;
const ACCIDENT_PAGE = InsurancePersonalAccidentMoEnageEventNames.VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC;
const TRAVEL_PAGE = InsuranceSingleTravelMoEnageEventNames.VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG;
const HOME_PAGE = InsuranceHomeMoEngageEventNames.VIEW_HOME_INSURANCE_PAGE_HOIN;

export const generalInsuranceTagging = { [HUB]: pageView(HUB, 'the insurance hub', [source]) };
export const personalAccidentTaggings = { [ACCIDENT_PAGE]: pageView(ACCIDENT_PAGE, 'accident cover', [flow, source]) };
export const travelInsuranceTagging = { [TRAVEL_PAGE]: pageView(TRAVEL_PAGE, 'travel cover', [source]) };
export const homeInsuranceTaggings = { [HOME_PAGE]: pageView(HOME_PAGE, 'home cover', [source]) };
