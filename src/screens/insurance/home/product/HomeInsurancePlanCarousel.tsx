/*
 * Shows the home plans as cards in a carousel, each with its own quote. A card asks for the quote
 * of its plan and turns the amount into a price, and the card hook supplies the rest. A plan
 * without a price once the questions are answered is shown as unavailable.
 */
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { HomePlanId } from '#/domain/insurance/insuranceConstants';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import { InsurancePlanCard } from '../../plans/card/InsurancePlanCard';
import { InsurancePlanCarousel } from '../../plans/card/InsurancePlanCarousel';
import { InsurancePlanCarouselItem } from '../../plans/card/InsurancePlanCarouselItem';
import { useAreQuestionsAnswered } from '../journey/stepHooks';
import { useHomeInsuranceFastQuoteQuery } from '../quote/homeQuotes';
import { HOME_PLAN_ID_TO_TYPE, useHomeInsurancePlanCard } from './useHomeInsurancePlanCard';
import './planTexts';

const PLANS = [{ planId: HomePlanId.H1 }, { planId: HomePlanId.H2 }, { planId: HomePlanId.H3 }];

function HomeInsurancePlanCard({ planId }: { planId: HomePlanId }) {
  const t = useTranslation();
  // One query for each card, so a plan that is loading or has failed does not hold back the
  // others.
  const { data, isLoading, hasError } = useHomeInsuranceFastQuoteQuery(planId);
  // A missing or zero amount leaves the price `undefined`, which the check below relies on.
  const price = data.quoteAmount ? inHkd(data.quoteAmount) : undefined;
  const card = useHomeInsurancePlanCard({ planId, isLoading, price });
  // A missing price means "not offered" only when the questions are answered and the query has
  // ended without an error. Before that it just means that there is no quote yet.
  const isNotOffered = useAreQuestionsAnswered() && !isLoading && !hasError && !price;

  if (!isNotOffered) return <InsurancePlanCard {...card} />;
  return (
    <InsurancePlanCard
      {...card}
      status={PlanSelectState.UNAVAILABLE}
      description={t('insurance.home.planSelectItem.notOffered')}
    />
  );
}

export function HomeInsurancePlanCarousel() {
  const t = useTranslation();
  return (
    <InsurancePlanCarousel
      data={PLANS}
      defaultIndex={1}
      renderItem={({ item: { planId }, ...position }) => (
        <InsurancePlanCarouselItem
          {...position}
          displayText={t(`insurance.home.planSelectItem.${HOME_PLAN_ID_TO_TYPE[planId]}.title`)}
        >
          <HomeInsurancePlanCard planId={planId} />
        </InsurancePlanCarouselItem>
      )}
    />
  );
}
