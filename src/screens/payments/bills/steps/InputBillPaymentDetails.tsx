import '#/domain/payments/texts';
import './texts';
import '../../transfer/details/texts';
import { Keyboard } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { getBillRail, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import { type LimitRecord, useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { ScheduleCard } from '#/domain/payments/transfers/schedule/ScheduleCard';
import type { Schedule } from '#/domain/payments/transfers/schedule/schedule';
import { SourceAccountCard } from '../../transfer/account/SourceAccountCard';
import { tagBillDetails } from '../billPaymentTaggings';
import { getCreditFee } from '../flow/amountChecks';
import { selectBillPayment, setData, setIsConfirming } from '../flow/billPaymentSlice';
import { BILL_FREQUENCIES } from '../flow/billSchedule';
import type { BillAccountOption } from '../flow/payingAccounts';
import { useValidateBillPaymentAmount } from '../flow/useValidateBillPaymentAmount';
import { BillCard } from '../merchants/BillCard';

type Props = { accounts: readonly BillAccountOption[]; existingBillPayee?: BillPayeeFragment };

export function InputBillPaymentDetails({ entryPoint, ...form }: Props & { entryPoint?: string }) {
  const { merchant, bill } = useTypedSelector(selectBillPayment).data;
  const { transactionLimits, hasError, refetch } = useTransactionLimits();

  useEffectOnce(() => tagBillDetails(entryPoint, merchant?.merchantName.en, getBillRail(bill)));

  if (!transactionLimits) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
  return <DetailsForm {...form} limits={transactionLimits} onLimitsChanged={refetch} />;
}

function DetailsForm({
  accounts,
  existingBillPayee,
  limits,
  onLimitsChanged,
}: Props & { limits: LimitRecord; onLimitsChanged: () => void }) {
  const t = useTranslation();
  const locale = useLocale();
  const dispatch = useTypedDispatch();
  const { data, isConfirming } = useTypedSelector(selectBillPayment);
  const { merchant, bill, amount, currency } = data;

  // The list has the balance as it is now.
  const fromAccount = accounts.find(({ account }) => account.id === data.fromAccount?.id)?.account;
  const check = useValidateBillPaymentAmount({ ...data, fromAccount }, limits);
  const fee = getCreditFee(data);
  const feeText = fee > 0 ? t('payment.inputDetails.fee', { fee: amountWithCurrency(fee, currency) }) : undefined;
  const details = [existingBillPayee?.nickname, getEpscoTranslation(locale, bill?.typeDescription), data.toBillNumber];

  function setSchedule({ dateToTransfer, frequency, recurringEndCondition }: Schedule) {
    dispatch(setData('dateToTransfer', dateToTransfer));
    dispatch(setData('frequency', frequency));
    dispatch(setData('recurringEndCondition', recurringEndCondition));
  }

  function review() {
    Keyboard.dismiss();
    dispatch(setIsConfirming(true));
  }

  const raiseLimit = () =>
    openTransferLimits({
      amountToTransfer: amount,
      isLater: Boolean(data.dateToTransfer),
      onUpdateLimitSuccess: onLimitsChanged,
    });

  return (
    <StepTemplate
      primaryBtn={
        check.needsHigherLimit
          ? { label: t('payment.billPayment.details.raiseLimit'), onPress: raiseLimit }
          : {
              label: t('payment.inputDetails.review'),
              isDisabled: !amount || !fromAccount || Boolean(check.errorMessage),
              onPress: review,
            }
      }
    >
      {merchant && <BillCard merchant={merchant} details={details.filter(Boolean).join(' · ')} />}
      <HeadlineAmountInput
        label={t('payment.inputDetails.amount')}
        currency={currency}
        value={amount}
        onChange={(value) => dispatch(setData('amount', value))}
        helperText={check.helperText}
        // While the order is out, balance and limit may already be without it.
        errorMessage={isConfirming ? undefined : check.errorMessage}
      />
      {feeText && (
        <Text type="Label1MediumBlack" textAlign="center">
          {feeText}
        </Text>
      )}
      <SpokenValue>{feeText}</SpokenValue>
      <SourceAccountCard
        options={accounts}
        selected={fromAccount}
        currency={currency}
        onSelect={(account) => dispatch(setData('fromAccount', account))}
      />
      <ScheduleCard value={data} onChange={setSchedule} frequencies={BILL_FREQUENCIES} isConfirming={isConfirming} />
    </StepTemplate>
  );
}
