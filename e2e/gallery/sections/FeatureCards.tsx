/*
 * Lays out dashboard feature cards for rewards, loans, credit, investments, insurance and payroll
 * from fixed data. Tables at module level map a state's name to the props for that state, and the
 * exported component loops over them, using the name in both the React key and the specimen title.
 * Each pass builds a background, a tagline and a detail element and hands them to a local frame
 * component that positions them. One flag from the store sets the look, so the component must
 * render under a store provider.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CardOpenContext } from '#/app/dashboard/featureCards/CardOpenContext';
import { CreditFeatureCardDetail } from '#/app/dashboard/featureCards/credit/CreditFeatureCardDetail';
import { CreditFeatureCardTagline } from '#/app/dashboard/featureCards/credit/CreditFeatureCardTagline';
import type { CreditSpendCardData } from '#/app/dashboard/featureCards/credit/useCreditSpendCard';
import {
  InsuranceFeatureCardDetail,
  InsuranceFeatureCardDetailExpanded,
} from '#/app/dashboard/featureCards/insurance/InsuranceFeatureCardDetail';
import { InsuranceFeatureCardTagline } from '#/app/dashboard/featureCards/insurance/InsuranceFeatureCardTagline';
import { InvestFeatureCardDetail } from '#/app/dashboard/featureCards/invest/InvestFeatureCardDetail';
import { InvestFeatureCardTagline } from '#/app/dashboard/featureCards/invest/InvestFeatureCardTagline';
import { LoanCardDisplayEntry } from '#/app/dashboard/featureCards/loan/LoanCardDisplayEntry';
import { LoanFeatureCardDetail } from '#/app/dashboard/featureCards/loan/LoanFeatureCardDetail';
import { LoanFeatureCardTagline } from '#/app/dashboard/featureCards/loan/LoanFeatureCardTagline';
import { PayrollFeatureCardDetail } from '#/app/dashboard/featureCards/payroll/PayrollFeatureCardDetail';
import { PayrollFeatureCardTagline } from '#/app/dashboard/featureCards/payroll/PayrollFeatureCardTagline';
import {
  CreditFeatureCardBackground,
  InsuranceFeatureBackgroundCard,
  InvestFeatureCardBackground,
  LoanFeatureCardBackground,
  PayrollFeatureCardBackground,
  RewardFeatureCardBackground,
} from '#/app/dashboard/featureCards/productBackgrounds';
import {
  RewardFeatureCardDetail,
  RewardFeatureCardDetailExpanded,
} from '#/app/dashboard/featureCards/rewards/RewardFeatureCardDetail';
import { RewardFeatureCardTagline } from '#/app/dashboard/featureCards/rewards/RewardFeatureCardTagline';
import { createDynamicStyles } from '#/app/dashboard/wallet/cardGeometry';
import { useTypedSelector } from '#/core/state/hooks';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { Specimen } from '../Specimen';

/**
 * The geometry comes from the wallet's own style factory and follows the width supplied by the
 * style sheet helper, so a change to the wallet's cards carries over to these frames.
 */
const useStyles = createDynamicStyleSheet(({ width }) => createDynamicStyles(width));

/**
 * The three parts arrive as finished elements, so the frame needs to know nothing of any product's
 * data.
 */
type Props = { name: string; background: ReactNode; tagline: ReactNode; detail: ReactNode };

/**
 * Places the three parts in the wallet's style slots. The bare value on the context means true, so
 * the tagline is rendered as part of an open card; the background and detail sit outside that
 * context.
 */
function Card({ name, background, tagline, detail }: Props) {
  const styles = useStyles();
  return (
    <Specimen name={name}>
      <View style={styles.frame}>
        <View style={styles.inner}>{background}</View>
        <View style={styles.tagline}>
          <CardOpenContext value>{tagline}</CardOpenContext>
        </View>
        <View style={styles.detail}>{detail}</View>
      </View>
    </Specimen>
  );
}

const retry = () => {};
/**
 * The three parts add up to 26,775.87, which is typed in by hand as the total reward of the first
 * card. Change them together.
 */
const REWARDS = { interestEarning: 12_345.67, cashBackEarning: 1_830.2, cashRewardEarning: 12_600 };

/**
 * Available plus used equals the limit: 238,000.50 + 61,999.50 = 300,000. The days left are a
 * fixed 10 and are not worked out from the due date, so edit both if either moves.
 */
const CREDIT: CreditSpendCardData = {
  hasCredit: true,
  isLoading: false,
  hasError: false,
  onRetry: retry,
  available: 238_000.5,
  used: 61_999.5,
  limit: 300_000,
  due: { state: 'DUE', daysLeft: 10, daysPastDue: 0, isDPDBlocked: false },
  dueDate: '2027-01-06T16:00:00Z',
};
/**
 * Each key ends up in a title such as "credit, line". While loading or after a failure hasCredit
 * is undefined, meaning not known, as opposed to false for a customer without credit; "applied"
 * differs from "none" by hasApplied alone.
 */
const CREDITS: Record<string, CreditSpendCardData> = {
  line: CREDIT,
  none: { hasCredit: false, isLoading: false, hasError: false, onRetry: retry },
  applied: { hasCredit: false, hasApplied: true, isLoading: false, hasError: false, onRetry: retry },
  loading: { hasCredit: undefined, isLoading: true, hasError: false, onRetry: retry },
  failed: { hasCredit: undefined, isLoading: false, hasError: true, onRetry: retry },
};

/**
 * Entries are spread after the fixed isLoading and hasError props, so a field of either name added
 * here would win. The portfolio value also appears as text in the invest tagline and has to be
 * kept in step by hand.
 */
const INVESTMENTS = {
  portfolio: { hasAccount: true, value: 1_234_567.89, profitLoss: -12_345.67, profitLossPercentage: -1.23 },
  none: { hasAccount: false },
  applied: { hasAccount: false, hasApplied: true },
};

/**
 * "covered" lists TRAVEL twice, giving a case with a repeated product, and "none" gives the empty
 * list. The spread adds one entry per listed status, keyed by the status value itself, each with a
 * single HOME policy. Keys must stay unique, since a later entry with the same key replaces the
 * earlier one.
 */
const POLICIES: Record<string, { productId: string; policyStatus: PolicyStatus }[]> = {
  covered: ['HOME', 'TRAVEL', 'PERSONAL_ACCIDENT', 'LIFE', 'TRAVEL'].map((productId) => ({
    productId,
    policyStatus: PolicyStatus.IN_FORCE,
  })),
  travel: [{ productId: 'TRAVEL', policyStatus: PolicyStatus.IN_FORCE }],
  ...Object.fromEntries(
    [PolicyStatus.PENDING_APPROVAL, PolicyStatus.LAPSED, PolicyStatus.CANCELED, PolicyStatus.FAILED].map((status) => [
      status,
      [{ productId: 'HOME', policyStatus: status }],
    ]),
  ),
  rejected: [{ productId: 'HOME', policyStatus: PolicyStatus.REJECTED }],
  none: [],
};

/** The wallet's cards, one by one, in every state. */
export function FeatureCards() {
  const isKivPlus = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  // Spread into every background and tagline so that all cards switch together. Among the details,
  // credit alone takes it.
  const look = { isKivPlus };
  // The expanded rewards card sets cashRewardEarning to undefined after spreading the shared
  // figures. That order matters: with the spread last, 12,600 would come back and the
  // missing-value case would be lost.
  return (
    <>
      <Card
        name="rewards"
        background={<RewardFeatureCardBackground {...look} />}
        tagline={<RewardFeatureCardTagline {...look} totalReward={26_775.87} />}
        detail={<RewardFeatureCardDetail {...REWARDS} />}
      />
      <Card
        name="rewards, expanded"
        background={<RewardFeatureCardBackground {...look} />}
        tagline={<RewardFeatureCardTagline {...look} />}
        detail={<RewardFeatureCardDetailExpanded {...REWARDS} cashRewardEarning={undefined} />}
      />
      {Object.values(LoanCardDisplayEntry).map((entry) => {
        // Tagline and detail receive the same object, so they cannot disagree. The sums are equal
        // for every entry, which leaves the entry as the one thing that varies.
        const data = { entry, amount: 138_000, monthlyRepayment: 12_345.67, hasError: false, onRetry: retry };
        return (
          <Card
            key={entry}
            name={`loan, ${entry}`}
            background={<LoanFeatureCardBackground {...look} />}
            tagline={<LoanFeatureCardTagline {...look} {...data} />}
            detail={<LoanFeatureCardDetail {...data} />}
          />
        );
      })}
      {Object.entries(CREDITS).map(([name, data]) => (
        <Card
          key={name}
          name={`credit, ${name}`}
          background={<CreditFeatureCardBackground {...look} />}
          tagline={<CreditFeatureCardTagline {...look} {...data} />}
          detail={<CreditFeatureCardDetail {...look} {...data} />}
        />
      ))}
      {Object.entries(INVESTMENTS).map(([name, data]) => (
        <Card
          key={name}
          name={`invest, ${name}`}
          background={<InvestFeatureCardBackground {...look} />}
          tagline={<InvestFeatureCardTagline {...look} tagline="**1,234,567.89** HKD" />}
          detail={<InvestFeatureCardDetail isLoading={false} hasError={false} onRetry={retry} {...data} />}
        />
      ))}
      {Object.entries(POLICIES).map(([name, policies]) => {
        // The five-policy case gets the expanded detail and the others the normal one. The
        // variable is capitalised because JSX reads a lowercase tag as a built-in element.
        const Detail = name === 'covered' ? InsuranceFeatureCardDetailExpanded : InsuranceFeatureCardDetail;
        return (
          <Card
            key={name}
            name={`insurance, ${name}`}
            background={<InsuranceFeatureBackgroundCard {...look} />}
            tagline={<InsuranceFeatureCardTagline {...look} policies={policies} />}
            detail={<Detail policies={policies} premium="1,280.00" hub={{ maxSumInsured: 1_500_000 }} />}
          />
        );
      })}
      <Card
        name="payroll"
        background={<PayrollFeatureCardBackground {...look} />}
        tagline={<PayrollFeatureCardTagline {...look} />}
        detail={<PayrollFeatureCardDetail isPrevMonth totalSalary={128_000.5} />}
      />
    </>
  );
}
