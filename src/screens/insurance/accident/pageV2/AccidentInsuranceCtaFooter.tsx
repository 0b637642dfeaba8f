/*
 * Draws the footer of the second product page, with a promotion banner, the price and one button
 * whose role changes. Without a plan the button asks for one, with a plan it continues, and after
 * a failed quote it becomes a retry. The retry calls `refreshAccidentQuotes` directly, while
 * continuing goes back to the screen through `onContinue`.
 */
import '../texts';
import '../../common/texts';
import '../plans/texts';
import type { ViewProps } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { type Plan, TIER_NAMES } from '#/domain/insurance/insuranceConstants';
import { InsuranceCtaFooter } from '../../common/productPage/InsuranceCtaFooter';
import { InsuranceQuoteInfoSection } from '../../common/productPage/InsuranceQuoteInfoSection';
import {
  refreshAccidentQuotes,
  type usePersonalAccidentInsuranceQuoteQuery,
} from '../quotes/usePersonalAccidentInsuranceQuoteQuery';
import { WELCOME_OFFER } from '../welcomeOffer';
import { InsuranceCtaFooterBanner } from './InsuranceCtaFooterBanner';

/**
 * Builds both text keys from the plan's tier name and fills them from `WELCOME_OFFER`. It doesn't
 * check whether the promotion applies; the footer does that with `hasPromotion`.
 */
export function usePersonalAccidentPromotionBanner(planId: Plan | undefined) {
  const t = useTranslation();
  if (!planId) return undefined;
  const key = `insurance.personalAccident.promotionBanner.${TIER_NAMES[planId]}` as const;
  return { title: t(`${key}.title`, WELCOME_OFFER), desc: t(`${key}.description`, WELCOME_OFFER) };
}

export function AccidentQuoteInfoSection(props: { loading: boolean; quoteAmount: number | undefined }) {
  const t = useTranslation();
  return (
    <InsuranceQuoteInfoSection
      {...props}
      iconName="error"
      quote={t('insurance.personalAccident.cta.totalPremium')}
      paymentFrequency={t('insurance.personalAccident.cta.perMonth')}
    />
  );
}

type Props = Pick<ViewProps, 'onLayout'> & {
  selectedPlanId: Plan | undefined;
  quote: ReturnType<typeof usePersonalAccidentInsuranceQuoteQuery>;
  isStarting: boolean;
  onContinue: () => void;
};

export function AccidentInsuranceCtaFooter({
  selectedPlanId,
  quote: { data, isLoading },
  isStarting,
  onContinue,
  onLayout,
}: Props) {
  const t = useTranslation();
  const banner = usePersonalAccidentPromotionBanner(selectedPlanId);
  // Failure is inferred: a plan is selected, loading has ended and there is still no price. If a
  // price is present, the button keeps its normal role.
  const hasFailed = selectedPlanId !== undefined && !isLoading && data.quote === undefined;
  // While a selected plan's price is loading, this is the button shown, labelled to continue but
  // disabled.
  const next = {
    label: t(selectedPlanId ? 'insurance.productDetail.continue' : 'insurance.personalAccident.cta.choosePlan'),
    isDisabled: data.quote === undefined,
    isLoading: isStarting,
    onPress: onContinue,
  };

  // The banner needs both a promotion and a selected plan. The price section needs only the plan,
  // so it can show the loading state.
  return (
    <InsuranceCtaFooter
      onLayout={onLayout}
      banner={data.hasPromotion && banner && <InsuranceCtaFooterBanner iconName="gift" {...banner} />}
      primaryBtn={hasFailed ? { label: t('common.tryAgain'), type: 'secondary', onPress: refreshAccidentQuotes } : next}
    >
      {selectedPlanId && <AccidentQuoteInfoSection loading={isLoading} quoteAmount={data.quote} />}
    </InsuranceCtaFooter>
  );
}
