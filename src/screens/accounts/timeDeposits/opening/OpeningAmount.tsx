/*
 * Wraps the amount input of the opening form and chooses the text below it. The amount and its
 * problem come from the parent; the only state here is whether the field has focus, which decides
 * when a too small amount is reported.
 */
import './texts';
import { useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import type { AmountProblem } from '#/domain/deposits/opening/depositOrder';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';

type Props = {
  product: TimeDepositProductV5;
  balance: number;
  /**
   * Undefined stands for an empty field, which is different from a typed 0.
   */
  amount: number | undefined;
  problem: AmountProblem | undefined;
  /** In place of the least amount. */
  note: string | undefined;
  onChange: (amount: number | undefined) => void;
};

export function OpeningAmount({
  product: { denomination, minAmount },
  balance,
  amount,
  problem,
  note,
  onChange,
}: Props) {
  const t = useTranslation();
  const [isTyping, setIsTyping] = useState(false);
  const minimum = amountWithCurrency(minAmount, denomination);
  // With a minimum of 10,000, typing 25,000 passes through 2, 25, 250 and 2,500, so that message
  // waits until the field loses focus. An amount above the balance is reported at once, since
  // further digits only make it larger.
  const messages = {
    aboveBalance: t('accounts.timeDeposit.opening.amount.aboveBalance', {
      amount: amountWithCurrency(balance, denomination),
    }),
    // Every amount is too small while its first digits are typed.
    belowMinimum:
      isTyping || amount === undefined
        ? undefined
        : t('accounts.timeDeposit.opening.amount.belowMinimum', { amount: minimum }),
  };

  return (
    <HeadlineAmountInput
      label={t('accounts.timeDeposit.opening.amount')}
      currency={denomination}
      value={amount}
      onChange={onChange}
      onFocus={() => setIsTyping(true)}
      onBlur={() => setIsTyping(false)}
      helperText={note ?? t('accounts.timeDeposit.opening.amount.minimum', { amount: minimum })}
      errorMessage={problem && messages[problem]}
    />
  );
}
