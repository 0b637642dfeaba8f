/*
 * Builds the list of insurance products a customer can be offered, each with its texts, icon and
 * press action. The flags from useEnabledProducts decide which products join the list, and OPEN
 * supplies the action for each. Title and icon come from getPolicyListItemProps, so an offer and a
 * policy row show a product alike.
 */
import '../texts';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import {
  homeInsuranceTaggings,
  InsuranceHomeMoEngageEventNames,
  InsurancePersonalAccidentMoEnageEventNames,
  InsuranceSingleTravelMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
  personalAccidentTaggings,
  travelInsuranceTagging,
} from '../../common/insuranceTaggings';
import { getPolicyListItemProps } from '../rows/getPolicyListItemProps';
import { useEnabledProducts } from './useEnabledProducts';

const { Flow, Source } = EventTaggingAttributeName;
/**
 * Shared by the tracked events below to name the hub as the place the customer came from.
 */
const fromHub = { [Source]: InsuranceTaggingsAttributeMap[Source].InsuranceHub };

/**
 * The Record type makes the compiler demand an action for each product. These are plain functions
 * outside any component, so they keep their identity between renders. Where an event is tracked,
 * that happens before the navigation.
 */
const OPEN: Record<InsuranceProduct, () => void> = {
  TRAVEL() {
    const event = InsuranceSingleTravelMoEnageEventNames.VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG;
    Tagger.track(travelInsuranceTagging[event], fromHub);
    NavigationService.navigateWithParams(Routes.TravelInsuranceProductDetailStack);
  },
  PERSONAL_ACCIDENT() {
    const event = InsurancePersonalAccidentMoEnageEventNames.VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC;
    Tagger.track(personalAccidentTaggings[event], { ...fromHub, [Flow]: InsuranceTaggingsAttributeMap[Flow].ETB });
    NavigationService.navigateWithParams(Routes.InsuranceProductDetailsScreen);
  },
  HOME() {
    Tagger.track(homeInsuranceTaggings[InsuranceHomeMoEngageEventNames.VIEW_HOME_INSURANCE_PAGE_HOIN], fromHub);
    NavigationService.navigateWithParams(Routes.HomeInsuranceStack, { screen: 'HomeInsuranceProductDetailScreen' });
  },
  LIFE: () => NavigationService.navigateWithParams(Routes.LifeInsuranceBuyJourneyStack),
};

/**
 * The shape shared by the small product card and the larger plan cards; each draws only the fields
 * it needs.
 */
export type ProductOffer = {
  productId: InsuranceProduct;
  title: string;
  shortName: string;
  description: string;
  icon: KivIconName;
  highlight?: string;
  onPress: () => void;
};

export function useInsuranceProductCardMappingV2(): ProductOffer[] {
  const t = useTranslation();
  const { isHomeInsuranceEnabled, isLifeInsuranceEnabled } = useEnabledProducts();
  // The order here is the order on screen. Travel and accident are always present, so the list has
  // two to four offers: with only the life flag on, it is travel, accident, life.
  const products = [
    InsuranceProduct.TRAVEL,
    InsuranceProduct.PERSONAL_ACCIDENT,
    ...(isHomeInsuranceEnabled ? [InsuranceProduct.HOME] : []),
    ...(isLifeInsuranceEnabled ? [InsuranceProduct.LIFE] : []),
  ];

  // The product id is part of the text keys, so a new product needs a name and a description under
  // its exact id in the hub texts.
  return products.map((productId) => ({
    productId,
    ...getPolicyListItemProps(t, productId),
    shortName: t(`insurance.insuranceHub.product.${productId}.name`),
    description: t(`insurance.insuranceHub.product.${productId}.description`),
    highlight: productId === InsuranceProduct.TRAVEL ? t('insurance.insuranceHub.product.popular') : undefined,
    onPress: OPEN[productId],
  }));
}
