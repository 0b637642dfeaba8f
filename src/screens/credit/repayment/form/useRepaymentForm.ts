import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CurrencyCode, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { setPaymentAmount } from '#/domain/credit/creditSlice';
import { toAmountCondition, whenDue } from '#/domain/credit/repayment/conditions';
import { type AmountOption, RecurringRepaymentOptions } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { getRepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import type { RepaymentSources } from './WithRepaymentSources';

type Defaults = { amountOption?: AmountOption; fromAccountId?: string; frequency?: RecurringRepaymentFrequency };

/** The customer's choices. A statement figure always shows its present value, not that of the moment it was chosen. */
export function useRepaymentForm(sources: RepaymentSources, defaults: Defaults) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const dispatch = useTypedDispatch();
  const storedAmount = useTypedSelector((state) => state.credit.amountCondition);
  const storedWhen = useTypedSelector((state) => state.credit.whenCondition);
  const [fromAccountId, setFromAccountId] = useState(defaults.fromAccountId);
  const [frequency, setFrequency] = useState(defaults.frequency ?? RecurringRepaymentFrequency.Monthly);

  const { account, fromAccounts } = sources;
  const figures = getRepaymentFigures(account);
  const amountOption = storedAmount?.type ?? defaults.amountOption ?? RecurringRepaymentOptions.STATEMENT_BALANCE;
  const isTyped = amountOption === RecurringRepaymentOptions.A_SPECIFIC_AMOUNT;
  const amountCondition = (isTyped && storedAmount) || toAmountCondition(amountOption, figures, t);
  const fromAccount = fromAccounts.find(({ id }) => id === fromAccountId) ?? fromAccounts[0];

  return {
    ...sources,
    figures,
    toAccount: account,
    fromAccount,
    fromBalance: getCurrencyBalance(CurrencyCode.HKD, fromAccount?.currencyBalances)?.balance ?? 0,
    amountCondition,
    whenCondition: storedWhen ?? whenDue(account.nextPaymentDueDate, dates),
    frequency,
    onUpdateFromAccount: ({ id }: DepositAccount) => setFromAccountId(id),
    onUpdateFrequency: setFrequency,
    onUpdateOption: (option: AmountOption) => dispatch(setPaymentAmount(toAmountCondition(option, figures, t))),
    onTypeAmount: (count = 0) => dispatch(setPaymentAmount({ ...amountCondition, count })),
  };
}

export type RepaymentForm = ReturnType<typeof useRepaymentForm>;
