/*
 * Lets the customer choose how much of the statement to split and passes the priced loan on. The
 * entered amount is checked against the statement's range; a valid one is priced through
 * useSettledAmount and the query, and also explained in a box below the input. The shared
 * TenorCalculator receives the amount and the price table and reports the chosen loan.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import './texts';
import '../common/calculator/texts';
import { useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';
import { LoanType } from '#/domain/loans/loanTypes';
import {
  type SplittableStatementFragment,
  useSplitStatementPricingV2Query,
} from '#/domain/loans/splitStatement/splitStatement.generated';
import type { PricedLoan } from '../common/calculator/PricedLoan';
import { TenorCalculator } from '../common/calculator/TenorCalculator';
import { useSettledAmount } from '../common/calculator/useSettledAmount';
import { inWholeHkd } from '../common/loanAmounts';
import { describeSplit } from './describeSplit';

type Props = {
  statement: SplittableStatementFragment;
  initial: PricedLoan | undefined;
  onNextPress: (loan: PricedLoan) => void;
};

export function SplitStatementCalculator({ statement, initial, onNextPress }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { minAmount, eligibleAmount } = statement;
  // Coming back to this step restores the amount priced before; a first visit proposes the full
  // eligible amount.
  const [entered, setEntered] = useState<number | undefined>(initial?.amount ?? eligibleAmount);
  // Both ends of the range are allowed. With a minimum of 500 and 8,000 eligible, 500 and 8,000
  // pass, while 499, 8,001 and an empty input give undefined, which brings up the range error and
  // hides the explanation.
  const amount = entered && minAmount <= entered && entered <= eligibleAmount ? entered : undefined;
  const settled = useSettledAmount(amount);
  // The 0 just satisfies the input type: without a settled amount the query is skipped, so it is
  // not sent.
  const table = useQueryState(
    useSplitStatementPricingV2Query({
      variables: { input: { amount: settled ?? 0 } },
      fetchPolicy: 'no-cache',
      skip: !settled,
    }),
    (data) => data.splitStatementPricingV2,
  );
  const range = { min: inWholeHkd(minAmount), max: inWholeHkd(eligibleAmount) };
  const split = amount === undefined ? undefined : describeSplit(statement, amount, dates);

  return (
    <TenorCalculator
      loanType={LoanType.SPLIT_STATEMENT}
      amount={amount}
      table={table}
      minTenor={0}
      initialTenor={initial?.pricing.tenor}
      onNextPress={onNextPress}
    >
      <HeadlineAmountInput
        label={t('loanOnCard.splitStatement.calculator.amount')}
        currency={CurrencyCode.HKD}
        value={entered}
        onChange={setEntered}
        errorMessage={amount ? undefined : t('loanOnCard.cashloc.calculator.range', range)}
      />
      {split && (
        <InsightsBox
          borderRadius={Theme.borderRadius.l}
          isVisible
          hasPointer={false}
          description={t(`loanOnCard.splitStatement.rest.${split.type}`, split.values)}
        />
      )}
    </TenorCalculator>
  );
}
