/*
 * Sends the landing and terms events to Tagger, pairing each definition from kivPlusTaggings with
 * the customer's plan.
 */
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { KivPlusPlanType } from '#/core/graphql/schema.generated';
import { KivPlusEventAttributes, KivPlusEventNames, kivPlusTaggings } from '../kivPlusTaggings';

/**
 * Null and undefined both mean no plan and are reported through the BASIC entry.
 */
type PlanType = KivPlusPlanType | null | undefined;

const { KivPlusPlan, EntryPoint } = EventTaggingAttributeName;

/**
 * The default covers only an undefined entry point; an empty string would be sent as it is.
 */
export const trackLandOnBenefitScreen = (planType: PlanType, entryPoint = 'UNKNOWN') =>
  Tagger.track(kivPlusTaggings[KivPlusEventNames.KIVPLUS_LAND_ON_BENEFIT], {
    [KivPlusPlan]: KivPlusEventAttributes[planType ?? 'BASIC'],
    [EntryPoint]: entryPoint,
  });

export const trackClickOnTnC = (planType: PlanType) =>
  Tagger.track(kivPlusTaggings[KivPlusEventNames.KIVPLUS_CLICK_ON_TNC], {
    [KivPlusPlan]: KivPlusEventAttributes[planType ?? 'BASIC'],
  });
