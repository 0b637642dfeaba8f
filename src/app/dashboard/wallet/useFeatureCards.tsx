import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { CreditFeatureCardDetail } from '../featureCards/credit/CreditFeatureCardDetail';
import { CreditFeatureCardTagline } from '../featureCards/credit/CreditFeatureCardTagline';
import { useCreditSpendCard } from '../featureCards/credit/useCreditSpendCard';
import {
  InsuranceFeatureCardDetail,
  InsuranceFeatureCardDetailExpanded,
} from '../featureCards/insurance/InsuranceFeatureCardDetail';
import { InsuranceFeatureCardTagline } from '../featureCards/insurance/InsuranceFeatureCardTagline';
import { useInsuranceCard } from '../featureCards/insurance/useInsuranceCard';
import { InvestFeatureCardDetail } from '../featureCards/invest/InvestFeatureCardDetail';
import { InvestFeatureCardTagline } from '../featureCards/invest/InvestFeatureCardTagline';
import { useInvestCard } from '../featureCards/invest/useInvestCard';
import { LoanFeatureCardDetail } from '../featureCards/loan/LoanFeatureCardDetail';
import { LoanFeatureCardTagline } from '../featureCards/loan/LoanFeatureCardTagline';
import { useLoanCard } from '../featureCards/loan/useLoanCard';
import { DigitalCardDetail } from '../featureCards/payment/DigitalCardDetail';
import { DigitalCardTagline } from '../featureCards/payment/DigitalCardTagline';
import { DigitalCardV2, KivPlusDigitalCard } from '../featureCards/payment/DigitalCardV2';
import { usePaymentCard } from '../featureCards/payment/usePaymentCard';
import { PayrollFeatureCardDetail } from '../featureCards/payroll/PayrollFeatureCardDetail';
import { PayrollFeatureCardTagline } from '../featureCards/payroll/PayrollFeatureCardTagline';
import { usePayrollCard } from '../featureCards/payroll/usePayrollCard';
import {
  CreditFeatureCardBackground,
  InsuranceFeatureBackgroundCard,
  InvestFeatureCardBackground,
  LoanFeatureCardBackground,
  PayrollFeatureCardBackground,
  RewardFeatureCardBackground,
} from '../featureCards/productBackgrounds';
import {
  RewardFeatureCardDetail,
  RewardFeatureCardDetailExpanded,
} from '../featureCards/rewards/RewardFeatureCardDetail';
import { RewardFeatureCardTagline } from '../featureCards/rewards/RewardFeatureCardTagline';
import { useRewardCard } from '../featureCards/rewards/useRewardCard';
import {
  CREDIT_SPEND_CARD_ID,
  DIGITAL_CARD_ID,
  type FeatureCardId,
  INSURANCE_CARD_ID,
  INVEST_CARD_ID,
  LOAN_CARD_ID,
  PAYROLL_CARD_ID,
  REWARD_CARD_ID,
} from './cardIds';
import { orderCards } from './cardsOrder';
import type { FeatureCardBaseProps } from './FeatureCard';
import { useFeatureCardsQuery } from './featureCards.generated';
import './texts';

export type FeatureCardEntry = FeatureCardBaseProps & { id: FeatureCardId };

/** The customer's cards in their order. Each is made of what its own hook knows and of its own views. */
export function useFeatureCards() {
  const t = useTranslation();
  const { data, isLoading, hasError, refetch } = useQueryState(useFeatureCardsQuery(), (answer) => answer);
  const order = useTypedSelector((state) => state.app.featureCardsOrder);
  const { themeMode, isAwaited, hasKivPlus } = useKivPlusInfo();
  const isKivPlus = themeMode === 'dark';
  const payment = usePaymentCard();
  const reward = useRewardCard(data);
  const credit = useCreditSpendCard();
  const invest = useInvestCard();
  const insurance = useInsuranceCard(data);
  const payroll = usePayrollCard(data);
  const loan = useLoanCard(data);

  const needsAttention = payment.detailProps.hasError || payment.detailProps.lockReason !== undefined;

  const all: (Omit<FeatureCardEntry, 'name'> & { show: boolean })[] = [
    {
      ...payment,
      id: DIGITAL_CARD_ID,
      background: isKivPlus ? (
        <KivPlusDigitalCard />
      ) : (
        <DigitalCardV2 cardType={isAwaited ? undefined : payment.cardType} isBlack={hasKivPlus} />
      ),
      tagline: <DigitalCardTagline {...payment.taglineProps} />,
      detail: !needsAttention && <DigitalCardDetail {...payment.detailProps} />,
      hasControls: needsAttention,
    },
    {
      ...reward,
      id: REWARD_CARD_ID,
      background: <RewardFeatureCardBackground isKivPlus={isKivPlus} />,
      tagline: <RewardFeatureCardTagline {...reward.taglineProps} isKivPlus={isKivPlus} />,
      detail: <RewardFeatureCardDetail {...reward.detailProps} />,
      expandedDetail: <RewardFeatureCardDetailExpanded {...reward.detailProps} />,
    },
    {
      ...credit,
      id: CREDIT_SPEND_CARD_ID,
      background: <CreditFeatureCardBackground isKivPlus={isKivPlus} />,
      tagline: <CreditFeatureCardTagline {...credit.taglineProps} isKivPlus={isKivPlus} />,
      detail: <CreditFeatureCardDetail {...credit.detailProps} isKivPlus={isKivPlus} />,
      hasControls: credit.detailProps.hasError,
    },
    {
      ...invest,
      id: INVEST_CARD_ID,
      background: <InvestFeatureCardBackground isKivPlus={isKivPlus} />,
      tagline: <InvestFeatureCardTagline {...invest.taglineProps} isKivPlus={isKivPlus} />,
      detail: <InvestFeatureCardDetail {...invest.detailProps} />,
      hasControls: invest.detailProps.hasError,
    },
    {
      ...insurance,
      // Nobody is offered cover that they may have.
      show: insurance.show && Boolean(data),
      id: INSURANCE_CARD_ID,
      background: <InsuranceFeatureBackgroundCard isKivPlus={isKivPlus} />,
      tagline: <InsuranceFeatureCardTagline {...insurance.taglineProps} isKivPlus={isKivPlus} />,
      detail: <InsuranceFeatureCardDetail {...insurance.detailProps} />,
      expandedDetail: <InsuranceFeatureCardDetailExpanded {...insurance.detailProps} />,
    },
    {
      ...loan,
      id: LOAN_CARD_ID,
      background: <LoanFeatureCardBackground isKivPlus={isKivPlus} />,
      tagline: <LoanFeatureCardTagline {...loan.taglineProps} isKivPlus={isKivPlus} />,
      detail: <LoanFeatureCardDetail {...loan.detailProps} />,
      hasControls: loan.detailProps.hasError,
    },
    {
      ...payroll,
      id: PAYROLL_CARD_ID,
      background: <PayrollFeatureCardBackground isKivPlus={isKivPlus} />,
      tagline: <PayrollFeatureCardTagline isKivPlus={isKivPlus} />,
      detail: <PayrollFeatureCardDetail {...payroll.detailProps} />,
    },
  ];
  const shown = all
    .filter(({ show }) => show)
    .map((card) => ({ ...card, name: t(`dashboard.wallet.card.${card.id}`) }));

  return {
    featureCards: orderCards(shown, order),
    isLoading,
    // What fails here is about other products: it takes the payment card from nobody.
    hasError: hasError && !data && payment.detailProps.hasError,
    refetch,
  };
}
