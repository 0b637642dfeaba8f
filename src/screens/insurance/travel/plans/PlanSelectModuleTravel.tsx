/*
 * Shows the plans with their prices, a line about miles when that promotion runs, and a drawer
 * with the benefits. A hook gathers the texts, quotes and chosen plan into the props of the
 * general plan module. Choosing a card writes to the shared plan, which also decides whose
 * promotions count and on which plan the drawer opens.
 */
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { ORDERED_PLAN_TIERS, Plan } from '#/domain/insurance/insuranceConstants';
import { PlanSelectModule, type PlanSelectModuleProps } from '../../plans/select/PlanSelectModule';
import { useTravelPlan } from '../journey/PlanSelectProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { useIsZephyrPromotionActive } from '../quote/useIsZephyrPromotionActive';
import { useTravelQuote } from '../quote/useTravelQuote';
import { setPlanSelectItemPropsTravel } from './setPlanSelectItemPropsTravel';
import { TravelBenefitsDrawer } from './TravelBenefitsDrawer';
import '../../plans/texts';
import '../texts';
import './texts';

/**
 * Adds one flag to the module's props, which the component takes out again before it passes the
 * rest on.
 */
function usePlanSelectModuleTravelProps(): PlanSelectModuleProps & { hasMilesPromotion: boolean } {
  const t = useTranslation();
  const { plan, setPlan } = useTravelPlan();
  const { isAnnualTravel } = useTravelDuration();
  // One call for each plan, written out because hooks must run in the same order on each render.
  // Passing a plan makes the quote leave out add-ons, so the cards compare bare plans.
  const basic = useTravelQuote(Plan.B1);
  const value = useTravelQuote(Plan.B2);
  const max = useTravelQuote(Plan.B3);
  // The keys have to equal the plan values, since both `tier` and `plan` look up here. A quote is
  // undefined while it is being priced, and its card then has no amount.
  const quotes = { B1: basic.quote, B2: value.quote, B3: max.quote };

  return {
    title: t('insurance.planSelectModule.title'),
    subtitle: t('insurance.travel.planSelectModule.subtitle'),
    planSelectItems: ORDERED_PLAN_TIERS.map((tier) =>
      setPlanSelectItemPropsTravel({ plan: tier, amount: quotes[tier]?.amount }, isAnnualTravel, t),
    ),
    selectedQuote: plan,
    setSelectedQuote: setPlan,
    footerButtonText: t('insurance.travel.planSelectModule.footerButton'),
    hasMilesPromotion: useIsZephyrPromotionActive(quotes[plan]?.promotions ?? []),
  };
}

export function PlanSelectModuleTravel() {
  const t = useTranslation();
  const { hasMilesPromotion, ...props } = usePlanSelectModuleTravelProps();
  const { plan } = useTravelPlan();
  const benefits = useIsVisible();
  return (
    <View>
      <PlanSelectModule {...props} onFooterButtonPress={benefits.show} />
      {hasMilesPromotion && (
        <Text type="Label1MediumBrand" textAlign="center" mt="M">
          {t('insurance.travel.productDetail.zephyrPromotion')}
        </Text>
      )}
      <TravelBenefitsDrawer isVisible={benefits.isVisible} plan={plan} onDismiss={benefits.hide} />
    </View>
  );
}
