/*
 * Shows one insurance component at a time under a picker. The route parameter or a default gives
 * the first key, DEMOS turns the key into a component, and a pick replaces the key. The demos take
 * no props from here: each brings its own sample data and state, so the screen needs to know
 * nothing about them.
 */
import { type ComponentType, useState } from 'react';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import type { ScreenProps } from '#/core/navigation/routes';
import { HomeInsurancePlanCarousel } from '#/screens/insurance/home/product/HomeInsurancePlanCarousel';
import { HomeInsuranceQuoteModule } from '#/screens/insurance/home/product/HomeInsuranceQuoteModule';
import { KeyPicker } from '../KeyPicker';
import {
  ClaimSelectBottomSheetDemo,
  FailedPaymentInsightsDemo,
  InsuranceCrossSellDemo,
  InsuranceProductOverviewsModuleDemo,
  InsuranceSpcialOfferSectionDemo,
  InsurehubV2Demo,
  LifeInsuranceCalculatorDemo,
  PolicyCancellationDemo,
  ProductHighlightCarouselDemo,
} from './hubDemos';
import { InsurancePlaygroundComponent } from './InsurancePlaygroundComponent';
import {
  InsurancePlanCardDemo,
  PersonalAccidentInsurancePlanCarouselDemo,
  PlanDetailsBottomSheetDemo,
  PlanSelectCarouselDemo,
  PlanSelectItemDemo,
} from './planDemos';
import {
  AddOnListItemDemo,
  DateRangeSelectModuleDemo,
  NumberOfTravelersModuleDemo,
  RegionSelectModuleDemo,
  TravelerDetailsListItemDemo,
} from './travelDemos';

/**
 * The Record type demands an entry for each key of InsurancePlaygroundComponent, so a new key
 * without a demo fails the type check. The two home insurance entries are the product components
 * themselves, which can stand here because they need no props.
 */
const DEMOS: Record<InsurancePlaygroundComponent, ComponentType> = {
  PLAN_SELECT_CARD: PlanSelectItemDemo,
  INSURANCE_PLAN_CARD: InsurancePlanCardDemo,
  INSURANCE_HUB_V2: InsurehubV2Demo,
  PLAN_SELECT_CAROUSEL: PlanSelectCarouselDemo,
  FAILED_PAYMENT_INSIGHTS_BOX: FailedPaymentInsightsDemo,
  PLAN_DETAILS_BOTTOM_SHEET: PlanDetailsBottomSheetDemo,
  CLAIM_SELECT_BOTTOM_SHEET: ClaimSelectBottomSheetDemo,
  NUMBER_OF_TRAVELERS_MODULE: NumberOfTravelersModuleDemo,
  REGION_SELECT_MODULE: RegionSelectModuleDemo,
  DATE_RANGE_SELECT_MODULE: DateRangeSelectModuleDemo,
  TRAVELER_DETAILS_LIST_ITEM: TravelerDetailsListItemDemo,
  ADD_ON_LIST_ITEM: AddOnListItemDemo,
  INSURANCE_CROSS_SELL: InsuranceCrossSellDemo,
  INSURANCE_CANCELLATION_SURVEY: PolicyCancellationDemo,
  INSURANCE_PRODUCT_OVERVIEW_MODULE: InsuranceProductOverviewsModuleDemo,
  PRODUCT_HIGHLIGHT_CAROUSEL: ProductHighlightCarouselDemo,
  HOME_INSURANCE_QUOTE_MODULE: HomeInsuranceQuoteModule,
  HOME_INSURANCE_PLAN_CAROUSEL: HomeInsurancePlanCarousel,
  PERSONAL_ACCIDENT_INSURANCE_PLAN_CAROUSEL: PersonalAccidentInsurancePlanCarouselDemo,
  LIFE_INSURANCE_CALCULATOR: LifeInsuranceCalculatorDemo,
  INSURANCE_SPECIAL_OFFER_SECTION: InsuranceSpcialOfferSectionDemo,
};

export function InsurancePlaygroundScreen({ route }: ScreenProps<'InsurancePlaygroundScreen'>) {
  // The route parameter counts only on the first render; after that the picker owns the choice,
  // and a later change of the parameter does not move it.
  const [component, setComponent] = useState(route.params?.component ?? InsurancePlaygroundComponent.PLAN_SELECT_CARD);
  // The capital letter matters, as JSX reads a lower-case tag as a built-in element. Another key
  // gives another component type, so React unmounts the old demo and its state is lost.
  const InsurancePlaygroundContents = DEMOS[component];

  return (
    <SettingsPage title="Insurance Playground">
      <KeyPicker title="Insurance Components" source={InsurancePlaygroundComponent} onPick={setComponent} />
      <InsurancePlaygroundContents />
    </SettingsPage>
  );
}
