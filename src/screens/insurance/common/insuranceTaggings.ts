import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName as Attribute } from '#/core/analytics/EventTaggingAttributeName';
import { optional, required } from '#/core/analytics/parameters';

export const InsuranceGeneralMoEnageEventNames = {
  VIEW_KIV_INSURE_HUB_GEIN: 'view_kiv_insure_hub_gein',
  VIEW_FAQ_GEIN: 'view_faq_gein',
  INITIATE_CLAIM_GEIN: 'initiate_claim_gein',
  INITIATE_POLICY_CANCELLATION_GEIN: 'initiate_policy_cancellation_gein',
  EXIT_POLICY_CANCELLATION_GEIN: 'exit_policy_cancellation_gein',
} as const;

export const InsurancePersonalAccidentMoEnageEventNames = {
  VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC: 'view_personal_accident_cushion_page_pacc',
  DISABLE_OPT_IN_TOGGLE_PACC: 'disable_opt_in_toggle_pacc',
  VIEW_NTB_PRODUCT_DETAILS_PACC: 'view_ntb_product_details_pacc',
  VIEW_SCHEDULE_OF_BENEFITS_PACC: 'view_schedule_of_benefits_pacc',
  VIEW_POLICY_WORDING_PACC: 'view_policy_wording_pacc',
  GIVE_UP_OFFER_PACC: 'give_up_offer_pacc',
  START_PA_APPLICATION_PACC: 'start_pa_application_pacc',
  VIEW_DECLARATIONS_PACC: 'view_declarations_pacc',
  CANCEL_PA_APPLICATION_PACC: 'cancel_pa_application_pacc',
  CHANGE_OCCUPATION_PACC: 'change_occupation_pacc',
} as const;

export const InsuranceSingleTravelMoEnageEventNames = {
  VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG: 'view_travel_pick_and_go_page_trpg',
  START_TRAVEL_APPLICATION_TRPG: 'start_travel_application_trpg',
  PROCEED_WITH_TRAVELLER_DETAILS_TRPG: 'proceed_with_traveller_details_trpg',
  VIEW_DESTINATION_LIST_TRPG: 'view_destination_list_trpg',
} as const;

export const InsuranceHomeMoEngageEventNames = {
  VIEW_HOME_INSURANCE_PAGE_HOIN: 'view_home_insurance_page_hoin',
} as const;

export const InsuranceTaggingsAttributeMap = {
  [Attribute.Flow]: { NTB: 'NTB', ETB: 'ETB' },
  [Attribute.Source]: {
    KivDashboard: 'Kiv dashboard',
    MoreMenu: 'More menu',
    ClaimsList: 'Claims list',
    PolicyDetailsPage: 'Policy details page',
    ProductDetailsPage: 'Product details page',
    InsuranceHub: 'Insurance hub',
  },
  [Attribute.Product]: {
    PersonalAccidentCushion: 'Personal Accident Cushion',
    TravelPickAndGo: 'Travel Pick and Go',
    Home: 'Home',
    Life: 'Life',
  },
  [Attribute.Plan]: { Basic: 'Basic', Value: 'Value', Max: 'Max' },
  [Attribute.TravelType]: { Annual: 'Annual', Single: 'Single' },
  [Attribute.Coverage]: { Asia: 'Asia', Worldwide: 'Worldwide', Sanctioned: 'Sanctioned' },
} as const;

const products = InsuranceTaggingsAttributeMap[Attribute.Product];
const { Basic, Value, Max } = InsuranceTaggingsAttributeMap[Attribute.Plan];

export const MoengageProductIdToProdudctNameMap: Readonly<Record<string, string>> = {
  PERSONAL_ACCIDENT: products.PersonalAccidentCushion,
  TRAVEL: products.TravelPickAndGo,
  HOME: products.Home,
  LIFE: products.Life,
};

export const MoenagePlanValueMap: Readonly<Record<string, string>> = Object.fromEntries([
  ...['B1', 'T1', 'T4', 'H1', 'BS', 'L1'].map((planId) => [planId, Basic]),
  ...['B2', 'T2', 'T5', 'H2', 'PM', 'L2'].map((planId) => [planId, Value]),
  ...['B3', 'T3', 'T6', 'H3', 'PS', 'L3'].map((planId) => [planId, Max]),
]);

// What is looked up by a server's id is optional: a new plan must not stop a claim.
export const InsuranceTaggingAttributesList = {
  Source: required(Attribute.Source, 'Where the customer started'),
  Flow: required(Attribute.Flow, 'A new or an existing customer'),
  Product: optional(Attribute.Product, 'The insurance product'),
  Plan: optional(Attribute.Plan, 'The tier of the plan'),
  EligibleForCampaign: optional(Attribute.EligibleForCampaign, 'Whether the quote has a promotion'),
  OccupationCategory: optional(Attribute.OccupationCategory, 'The status of the occupation'),
  OccupationPosition: optional(Attribute.OccupationPosition, 'The subtype of the occupation'),
  OccupationIndustry: optional(Attribute.OccupationIndustry, 'The sector of the occupation'),
  TravelType: optional(Attribute.TravelType, 'Annual or single-trip cover'),
} as const;

const { Source, Flow, Product, Plan, EligibleForCampaign, TravelType, ...occupations } = InsuranceTaggingAttributesList;
const occupation = Object.values(occupations);
const coverage = required(Attribute.Coverage, 'The group of destinations');
const trip = [
  coverage,
  TravelType,
  Plan,
  required(Attribute.TripDuration, 'In days'),
  required(Attribute.NumberOfAdults, 'Travellers who are adults'),
  required(Attribute.NumberOfSeniors, 'Travellers who are seniors'),
  required(Attribute.NumberOfChildren, 'Travellers who are children'),
];

const General = InsuranceGeneralMoEnageEventNames;
const Accident = InsurancePersonalAccidentMoEnageEventNames;
const Travel = InsuranceSingleTravelMoEnageEventNames;
const Home = InsuranceHomeMoEngageEventNames;

/** One entry of a table of definitions. */
function define<const Name extends string, Declaration extends ParameterDeclaration>(
  eventName: Name,
  action: string,
  parameters: Declaration[],
) {
  const trigger = `The customer ${action}`;
  return { eventName, trigger, description: trigger, moengage: { eventName, parameters } } satisfies EventDefinition;
}

export const InsuranceEventTaggingAttributes = {
  [Accident.VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC]: [Source, Flow],
  [Accident.DISABLE_OPT_IN_TOGGLE_PACC]: [Flow],
  [Accident.VIEW_NTB_PRODUCT_DETAILS_PACC]: [Flow],
  [Accident.VIEW_SCHEDULE_OF_BENEFITS_PACC]: [Flow, Product, Source],
  [Accident.VIEW_POLICY_WORDING_PACC]: [Flow, Product, Source],
  [General.VIEW_FAQ_GEIN]: [Flow, Product, Source],
  [Accident.GIVE_UP_OFFER_PACC]: [Flow],
  [Accident.START_PA_APPLICATION_PACC]: [Flow, Plan, EligibleForCampaign, ...occupation],
  [Accident.VIEW_DECLARATIONS_PACC]: [Flow, Plan],
  [Accident.CANCEL_PA_APPLICATION_PACC]: [Flow, Plan],
  [Accident.CHANGE_OCCUPATION_PACC]: [Flow, Plan, ...occupation],
};

type Declared = typeof InsuranceEventTaggingAttributes;

const declared = <const Name extends keyof Declared>(eventName: Name, action: string) =>
  define<Name, Declared[Name][number]>(eventName, action, InsuranceEventTaggingAttributes[eventName]);

export const generalInsuranceTagging = {
  [General.VIEW_KIV_INSURE_HUB_GEIN]: define(General.VIEW_KIV_INSURE_HUB_GEIN, 'opens the insurance hub', [Source]),
  [General.VIEW_FAQ_GEIN]: declared(General.VIEW_FAQ_GEIN, 'opens the insurance FAQs'),
  [General.INITIATE_CLAIM_GEIN]: define(General.INITIATE_CLAIM_GEIN, 'starts a claim', [
    Product,
    Source,
    Plan,
    required(Attribute.PolicyNumber, 'The policy'),
    TravelType,
  ]),
  [General.INITIATE_POLICY_CANCELLATION_GEIN]: define(
    General.INITIATE_POLICY_CANCELLATION_GEIN,
    'starts to cancel a policy',
    [Product, Plan, TravelType],
  ),
  [General.EXIT_POLICY_CANCELLATION_GEIN]: define(General.EXIT_POLICY_CANCELLATION_GEIN, 'keeps a policy after all', [
    Product,
    Plan,
    optional(Attribute.CancellationReason, 'The answer in the questionnaire'),
    TravelType,
  ]),
};

function planChoice<const Name extends string>(eventName: Name, tier: string) {
  const trigger = `The customer chooses the ${tier} accident plan`;
  const block = { eventName, parameters: [] };
  return { eventName, trigger, description: trigger, amplitude: block } satisfies EventDefinition;
}

const BASIC_CHOSEN = 'etbbuyjourney_frontend_etbpersonalaccidentproductdetailsbasic_event';
const VALUE_CHOSEN = 'etbbuyjourney_frontend_etbpersonalaccidentproductdetailsvalue_event';
const MAX_CHOSEN = 'etbbuyjourney_frontend_etbpersonalaccidentproductdetailsmax_event';

export const PLAN_CHOICE_EVENTS = { B1: BASIC_CHOSEN, B2: VALUE_CHOSEN, B3: MAX_CHOSEN } as const;

export const personalAccidentTaggings = {
  [Accident.VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC]: declared(
    Accident.VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC,
    'opens accident cover',
  ),
  [Accident.DISABLE_OPT_IN_TOGGLE_PACC]: declared(Accident.DISABLE_OPT_IN_TOGGLE_PACC, 'moves the offer’s switch'),
  [Accident.VIEW_NTB_PRODUCT_DETAILS_PACC]: declared(Accident.VIEW_NTB_PRODUCT_DETAILS_PACC, 'opens the offer'),
  [Accident.VIEW_SCHEDULE_OF_BENEFITS_PACC]: declared(Accident.VIEW_SCHEDULE_OF_BENEFITS_PACC, 'opens the benefits'),
  [Accident.VIEW_POLICY_WORDING_PACC]: declared(Accident.VIEW_POLICY_WORDING_PACC, 'opens the policy wording'),
  [Accident.GIVE_UP_OFFER_PACC]: declared(Accident.GIVE_UP_OFFER_PACC, 'lets the offer go'),
  [Accident.START_PA_APPLICATION_PACC]: declared(Accident.START_PA_APPLICATION_PACC, 'starts an application'),
  [Accident.VIEW_DECLARATIONS_PACC]: declared(Accident.VIEW_DECLARATIONS_PACC, 'opens the declarations'),
  [Accident.CANCEL_PA_APPLICATION_PACC]: declared(Accident.CANCEL_PA_APPLICATION_PACC, 'closes the confirmation'),
  [Accident.CHANGE_OCCUPATION_PACC]: declared(Accident.CHANGE_OCCUPATION_PACC, 'goes to edit their occupation'),
  [BASIC_CHOSEN]: planChoice(BASIC_CHOSEN, 'basic'),
  [VALUE_CHOSEN]: planChoice(VALUE_CHOSEN, 'value'),
  [MAX_CHOSEN]: planChoice(MAX_CHOSEN, 'max'),
};

export const travelInsuranceTagging = {
  [Travel.VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG]: define(Travel.VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG, 'opens travel cover', [
    Source,
  ]),
  [Travel.START_TRAVEL_APPLICATION_TRPG]: define(Travel.START_TRAVEL_APPLICATION_TRPG, 'has described a trip', trip),
  [Travel.PROCEED_WITH_TRAVELLER_DETAILS_TRPG]: define(
    Travel.PROCEED_WITH_TRAVELLER_DETAILS_TRPG,
    'has named the travellers',
    [
      ...trip,
      required(Attribute.NumberOfHKID, 'Travellers with a Hong Kong identity card'),
      required(Attribute.NumberOfPassport, 'Travellers with a passport'),
    ],
  ),
  [Travel.VIEW_DESTINATION_LIST_TRPG]: define(Travel.VIEW_DESTINATION_LIST_TRPG, 'opens the destinations', [
    Product,
    coverage,
  ]),
};

export const homeInsuranceTaggings = {
  [Home.VIEW_HOME_INSURANCE_PAGE_HOIN]: define(Home.VIEW_HOME_INSURANCE_PAGE_HOIN, 'opens home cover', [Source]),
};
