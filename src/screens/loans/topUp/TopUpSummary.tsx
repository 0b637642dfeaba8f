/*
 * Sums up the priced top-up before the customer goes on: the new loan, how it divides into the old
 * principal and additional funds, and what closing the old loans costs. Details open in drawers,
 * which share one piece of state. Nothing here changes the loan; `onNextPress` just moves the flow
 * on.
 */
import './texts';
import '../common/calculator/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { IntroPoints } from '../common/intro/IntroPoints';
import { LoanPill } from '../common/LoanPill';
import { TopUpEarlyClosureFeeDrawer } from './drawers/TopUpEarlyClosureFeeDrawer';
import { TopUpEligibleLoansListDrawer } from './drawers/TopUpEligibleLoansListDrawer';
import { TopUpLoansComparisonDrawer } from './drawers/TopUpLoansComparisonDrawer';
import { TopUpNewLoanAmountDrawer } from './drawers/TopUpNewLoanAmountDrawer';
import { TopupLoanRemainingPrincipalDisclaimerDrawer } from './drawers/TopupLoanRemainingPrincipalDisclaimerDrawer';
import { TopUpBorrowingExplainer } from './explainer/TopUpBorrowingExplainer';
import { additionalFundsOf, type TopUpFigures } from './topUpFigures';

/**
 * Shows the money gained beside the price of getting it. Both figures arrive as plain numbers and
 * are formatted here.
 */
function TopUpLocAdditionalFundsInsightBox({ funds, closureCost }: { funds: number; closureCost: number }) {
  const t = useTranslation();
  return (
    <IntroPoints
      points={[
        { iconName: 'addMoney', description: t('loanOnCard.topUp.summary.funds', { amount: inHkd(funds) }) },
        { iconName: 'feesCharges', description: t('loanOnCard.topUp.summary.fees', { amount: inHkd(closureCost) }) },
      ]}
    />
  );
}

/**
 * One name for each drawer below. A new drawer needs a name here, something that calls `show` with
 * it, and an element that spreads `drawer(name)`.
 */
type Drawer = 'parts' | 'loans' | 'comparison' | 'fees' | 'disclaimer';
type Props = { topUp: TopUpFigures; priced: PricedLoan; onNextPress: () => void };

export function TopUpSummary({ topUp, priced, onNextPress }: Props) {
  const t = useTranslation();
  // A single value rather than five flags, so two drawers can't be open at once. Undefined means
  // that all are closed.
  const [shown, show] = useState<Drawer>();
  // Builds the props that tie a drawer to `shown`. With `shown` at 'fees', `drawer('fees')` is
  // visible and `drawer('loans')` is not; dismissing any of them clears the value.
  const drawer = (name: Drawer) => ({ isVisible: shown === name, onDismiss: () => show(undefined) });
  // Worked out by the same function as in the calculator, so the two steps agree on the funds for
  // the same amount.
  const funds = additionalFundsOf(topUp, priced.amount);

  // The explainer opens 'parts' and 'loans', and the pills open the other three. The drawers come
  // after the content and stay mounted while hidden, which leaves showing and hiding to
  // `isVisible`.
  return (
    <LoanStepPage primaryBtn={{ label: t('common.cta.next'), onPress: onNextPress }}>
      <View style={styles.content}>
        <View style={styles.amount}>
          <Text type="Label1LightGrey700" role="heading">
            {t('loanOnCard.topup.calculator.amount')}
          </Text>
          <Amount amount={priced.amount} fontSize="l" currencyLabel={CurrencyCode.HKD} />
        </View>
        <TopUpBorrowingExplainer
          remainingPrincipal={topUp.remainingPrincipal}
          additionalFunds={funds}
          onPressFunds={() => show('parts')}
          onPressPrincipal={() => show('loans')}
        />
        <TopUpLocAdditionalFundsInsightBox funds={funds} closureCost={topUp.closureCost} />
        <View style={styles.links}>
          <LoanPill text={t('loanOnCard.topUp.comparison.title')} onPress={() => show('comparison')} />
          <LoanPill text={t('loanOnCard.topUp.earlyClosureFee')} onPress={() => show('fees')} />
          <LoanPill
            text={t('loanOnCard.topup.subjectToChangeReminderDrawer.title')}
            onPress={() => show('disclaimer')}
          />
        </View>
      </View>
      <TopUpNewLoanAmountDrawer topUp={topUp} amount={priced.amount} {...drawer('parts')} />
      <TopUpEligibleLoansListDrawer topUp={topUp} {...drawer('loans')} />
      <TopUpLoansComparisonDrawer topUp={topUp} priced={priced} {...drawer('comparison')} />
      <TopUpEarlyClosureFeeDrawer topUp={topUp} {...drawer('fees')} />
      <TopupLoanRemainingPrincipalDisclaimerDrawer {...drawer('disclaimer')} />
    </LoanStepPage>
  );
}

/**
 * The pills wrap onto further lines, as translated labels can be too wide for one row.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.M, padding: Spacings.L },
  amount: { alignItems: 'center' },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S },
});
