import { Decimal } from 'decimal.js';
import { useEffect } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { CardRow } from '#/components/groundPage/CardRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTypedDispatch } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import type { DepositCustomer } from '#/screens/accounts/data/useDepositAccounts';
import { CurrencyToggle } from '#/screens/accounts/timeDeposits/CurrencyToggle';
import type { TransactionLimits } from '#/screens/payments/limits/useTransactionLimits';
import { getLocalizedBankName } from '#/screens/payments/payees/banks/bankLabels';
import { AccountRow } from '#/screens/payments/pullFunds/AccountRow';
import type { LinkedBanks } from '#/screens/payments/pullFunds/banks/useLinkedBanks';
import type { PullReview } from '#/screens/payments/pullFunds/flow/PullFrame';
import { usePull } from '#/screens/payments/pullFunds/flow/usePull';
import { ConfirmationKeyTitles } from '#/screens/payments/transfer/confirmation/confirmationRows';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import { ScheduleCard } from '#/screens/payments/transfer/schedule/ScheduleCard';
import type { Schedule } from '#/screens/payments/transfer/schedule/schedule';
import { changeSchedule } from '#/screens/payments/transfer/schedule/schedule';
import { getSchedule } from '#/screens/payments/transfer/submission/paymentOrder';
import { setData } from '#/store/pullFunds/pullFundsSlice';
import '../texts';

type Props = Pick<LinkedBanks, 'banks'> & {
  customer: DepositCustomer;
  limits: TransactionLimits;
  onReview: (review: PullReview) => void;
};

export function InputPullFundsDetails({ limits, onReview, ...known }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const today = useHongKongToday();
  const dispatch = useTypedDispatch();
  const { pull, bank, currencies, accounts, keyValues } = usePull(known);
  const { amount, currency, identifier, toAccount } = pull;

  const rate = limits.hkdRates.find((entry) => entry.currency === currency)?.rate ?? 1;
  const isTooMuch = Decimal.mul(amount, rate).gt(limits.maxLimit);
  const schedule = changeSchedule(pull, {}, today);

  function setSchedule({ dateToTransfer, frequency, recurringEndCondition }: Schedule) {
    dispatch(setData('dateToTransfer', dateToTransfer));
    dispatch(setData('frequency', frequency));
    dispatch(setData('recurringEndCondition', recurringEndCondition));
  }

  // A repeated pull may carry a day that has come since.
  useEffect(() => {
    if (pull.dateToTransfer !== schedule.dateToTransfer) setSchedule(schedule);
  });

  const review = () =>
    onReview({
      keyValues,
      order: { identifier, toAccountId: toAccount.id, amount, currency, schedule: getSchedule(schedule, today) },
    });

  return (
    <StepTemplate
      primaryBtn={{ label: t('payment.pullFunds.review'), isDisabled: amount <= 0 || isTooMuch, onPress: review }}
    >
      <Card disableShadow>
        <CardRow
          leftIcon="bank"
          title={t('payment.pullFunds.from', {
            bank: bank ? getLocalizedBankName(bank, locale) : identifier.account.bankCode,
          })}
          description={identifier.account.accountNumber}
        />
      </Card>
      {currencies.length > 1 && (
        <CurrencyToggle
          currencies={currencies}
          selected={currency}
          onSelect={(chosen) => dispatch(setData('currency', chosen))}
        />
      )}
      <HeadlineAmountInput
        label={t(ConfirmationKeyTitles.AMOUNT)}
        currency={currency}
        value={amount || undefined}
        onChange={(typed) => dispatch(setData('amount', typed ?? 0))}
        errorMessage={
          isTooMuch ? t('payment.pullFunds.tooMuch', { max: amountWithCurrency(limits.maxLimit, 'HKD') }) : undefined
        }
      />
      <AccountRow
        label={t(ConfirmationKeyTitles.TO)}
        accounts={accounts}
        selected={toAccount}
        currency={currency}
        onSelect={({ id }) => dispatch(setData('toAccount', { id }))}
      />
      <ScheduleCard value={schedule} onChange={setSchedule} />
    </StepTemplate>
  );
}
