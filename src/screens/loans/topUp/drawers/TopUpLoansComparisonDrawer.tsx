/*
 * Sets the customer's present loans against the new one by monthly payment, principal and total
 * left to repay, with the additional funds boxed below. The present loans' instalments are queried
 * here, while the new loan's side comes from the priced loan and the top-up figures passed in.
 */
import '../texts';
import '../../common/confirmation/texts';
import '../../common/texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { PricedLoan } from '../../common/calculator/PricedLoan';
import { useTopUpComparisonQuery } from '../topUp.generated';
import { additionalFundsOf, type TopUpFigures } from '../topUpFigures';
import { ComparisonRow } from './ComparisonRow';
import { BoxedAmountLine, type DrawerState, TopUpDrawer } from './drawerParts';

type Props = { topUp: TopUpFigures; priced: PricedLoan };

/**
 * The leading 0 lets an empty list add up to 0, as Decimal.sum needs at least one argument.
 * Decimal also avoids float drift: 0.1 and 0.2 give 0.3.
 */
const sum = (amounts: readonly number[]) => Decimal.sum(0, ...amounts).toNumber();

function Comparison({ topUp, priced: { amount, pricing } }: Props) {
  const t = useTranslation();
  const {
    data: loans,
    isLoading,
    refetch,
  } = useQueryState(useTopUpComparisonQuery({ fetchPolicy: 'no-cache' }), (data) => data.topupStaticRange?.loans);
  // An answer without topupStaticRange lands here too and shows the error with its retry, whereas
  // an empty list of loans goes on and compares against zeros.
  if (!loans) {
    return (
      <View style={styles.waiting}>
        {isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={refetch} />}
      </View>
    );
  }

  // Charged instalments are already paid for, so they stay out of the total. A loan with 5 of 12
  // charged adds the totals of the other 7.
  const ahead = loans.flatMap(({ instalments }) => instalments).filter(({ isCharged }) => !isCharged);
  const labels = {
    leftLabel: t('loanOnCard.topUp.comparison.before'),
    rightLabel: t('loanOnCard.topUp.comparison.after'),
  };
  // Closing the old loans is paid on top of the new loan, so its total includes that cost: 52,000
  // to repay and 300 for closure show as 52,300.
  return (
    <>
      <View>
        <ComparisonRow
          {...labels}
          title={t('loanOnCard.montlyPayment')}
          leftValue={sum(loans.map(({ monthlyRepaymentAmount }) => monthlyRepaymentAmount))}
          rightValue={pricing.monthlyRepaymentAmount}
        />
        <ComparisonRow
          {...labels}
          title={t('loanOnCard.confirmation.header.remainingPrincipleOwned')}
          leftValue={topUp.remainingPrincipal}
          rightValue={amount}
        />
        <ComparisonRow
          {...labels}
          lastRow
          title={t('loanOnCard.topUp.comparison.total')}
          leftValue={sum(ahead.map(({ total }) => total))}
          rightValue={sum([pricing.totalRepaymentAmount, topUp.closureCost])}
        />
      </View>
      <BoxedAmountLine
        label={t('loanOnCard.confirmation.header.additionalFund')}
        amount={additionalFundsOf(topUp, amount)}
      />
    </>
  );
}

export function TopUpLoansComparisonDrawer({ topUp, priced, ...drawer }: DrawerState & Props) {
  const t = useTranslation();
  return (
    <TopUpDrawer {...drawer} title={t('loanOnCard.topUp.comparison.title')}>
      <Comparison topUp={topUp} priced={priced} />
    </TopUpDrawer>
  );
}

const styles = StyleSheet.create({ waiting: { minHeight: 350 } });
