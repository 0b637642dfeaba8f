import { Decimal } from 'decimal.js';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { CardRow } from '#/components/groundPage/CardRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyToggle } from '#/components/toggle/CurrencyToggle';
import { useTypedDispatch } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import type { TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { getLocalizedBankName } from '#/domain/payments/payees/banks/bankLabels';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { ScheduleCard } from '#/domain/payments/transfers/schedule/ScheduleCard';
import type { Schedule } from '#/domain/payments/transfers/schedule/schedule';
import { getSchedule } from '#/domain/payments/transfers/submission/paymentOrder';
import { AccountRow } from '../AccountRow';
import type { LinkedBanks } from '../banks/useLinkedBanks';
import type { PullReview } from '../flow/PullFrame';
import { setData } from '../flow/pullFundsSlice';
import { usePull } from '../flow/usePull';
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
  const { pull, bank, currencies, accounts } = usePull(known);
  const { amount, currency, identifier, toAccount } = pull;

  const rate = limits.hkdRates.find((entry) => entry.currency === currency)?.rate ?? 1;
  const isTooMuch = Decimal.mul(amount, rate).gt(limits.maxLimit);

  function setSchedule({ dateToTransfer, frequency, recurringEndCondition }: Schedule) {
    dispatch(setData('dateToTransfer', dateToTransfer));
    dispatch(setData('frequency', frequency));
    dispatch(setData('recurringEndCondition', recurringEndCondition));
  }

  const review = () =>
    onReview({
      pull,
      order: { identifier, toAccountId: toAccount.id, amount, currency, schedule: getSchedule(pull, today) },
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
      <ScheduleCard value={pull} onChange={setSchedule} />
    </StepTemplate>
  );
}
