import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyCode, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import {
  patchAmountCondition,
  patchWhenCondition,
  toAmountCondition,
  whenDue,
} from '#/domain/credit/repayment/conditions';
import {
  type AmountCondition,
  type AmountOption,
  RecurringRepaymentOptions,
  type WhenCondition,
} from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { getRepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import type { RepaymentRuleRow } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import type { RepaymentSources } from './WithRepaymentSources';

type Choices = {
  amount?: AmountCondition;
  when?: WhenCondition;
  fromAccountId?: string;
  frequency?: RecurringRepaymentFrequency;
};
type Defaults = { amountOption?: AmountOption; edited?: RepaymentRuleRow };

/** The customer's choices. A statement figure always shows its present value, not that of the moment it was chosen. */
export function useRepaymentForm(sources: RepaymentSources, { amountOption: firstOption, edited }: Defaults) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [chosen, setChosen] = useState<Choices>({});
  // What is left alone follows the rule.
  const {
    amount = edited && patchAmountCondition(edited, t, CurrencyCode.HKD),
    when = edited && patchWhenCondition(edited.rule, t),
    fromAccountId = edited?.fromAccount?.id,
    frequency = edited?.rule.frequency,
  } = chosen;
  const choose = (choice: Choices) => setChosen((before) => ({ ...before, ...choice }));

  const { account, fromAccounts } = sources;
  const figures = getRepaymentFigures(account);
  const amountOption = amount?.type ?? firstOption ?? RecurringRepaymentOptions.STATEMENT_BALANCE;
  const isTyped = amountOption === RecurringRepaymentOptions.A_SPECIFIC_AMOUNT;
  // Whoever came to repay an amount of their own puts off that one repayment. A rule, or a statement, comes every month.
  const usualFrequency =
    isTyped && firstOption ? RecurringRepaymentFrequency.Once : RecurringRepaymentFrequency.Monthly;
  const amountCondition = (isTyped && amount) || toAmountCondition(amountOption, figures, t);
  const fromAccount = fromAccounts.find(({ id }) => id === fromAccountId) ?? fromAccounts[0];
  const { count } = amountCondition;

  return {
    ...sources,
    figures,
    toAccount: account,
    fromAccount,
    fromBalance: getCurrencyBalance(CurrencyCode.HKD, fromAccount?.currencyBalances)?.balance ?? 0,
    amountCondition,
    /** It pays what is overdue, but costs a late fee if it is all that is repaid. */
    isBelowMinimum: count > 0 && count >= account.balances.pastDueBalance.amount && count < figures.minimumPayment,
    whenCondition: when ?? whenDue(account.nextPaymentDueDate, dates),
    frequency: frequency ?? usualFrequency,
    onUpdateFromAccount: ({ id }: DepositAccount) => choose({ fromAccountId: id }),
    onUpdateFrequency: (option: RecurringRepaymentFrequency) => choose({ frequency: option }),
    onUpdateWhen: (condition: WhenCondition) => choose({ when: condition }),
    onUpdateOption: (option: AmountOption) => choose({ amount: toAmountCondition(option, figures, t) }),
    onTypeAmount: (count = 0) => choose({ amount: { ...amountCondition, count } }),
  };
}

export type RepaymentForm = ReturnType<typeof useRepaymentForm>;
