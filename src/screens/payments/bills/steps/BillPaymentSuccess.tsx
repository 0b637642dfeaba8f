import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import './texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { ConfirmationKeyTitles } from '#/domain/payments/transfers/confirmation/confirmationRows';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { getBillPaymentKeyValues } from '../billKeyValues';
import { selectBillPayment } from '../flow/billPaymentSlice';
import type { BillPaymentResultFragment } from '../flow/flow.generated';
import { BillAmount } from './BillAmount';

type Props = {
  result?: BillPaymentResultFragment;
  /** An earlier attempt, whose answer was lost, may have paid from another account than the one chosen now. */
  payingAccount?: SourceAccount;
  existingBillPayee?: BillPayeeFragment;
  isNewlySaved: boolean;
};

export function BillPaymentSuccess({ result, payingAccount, existingBillPayee, isNewlySaved }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  const { data } = useTypedSelector(selectBillPayment);
  const paymentId = result?.transactionId;
  const ruleId = data.transactionId;
  const rows = getBillPaymentKeyValues(
    t,
    locale,
    dates,
    { ...data, fromAccount: payingAccount ?? data.fromAccount, dateToTransfer: data.dateToTransfer ?? today },
    existingBillPayee,
  );

  function viewDetails() {
    if (paymentId) NavigationService.replace(Routes.ActivityDetailByOriginalId, { id: paymentId });
    else if (ruleId) NavigationService.replace(Routes.EditBillPayment, { ruleId });
  }

  const note = t(paymentId ? 'payment.billPayment.success.paid.note' : 'payment.billPayment.success.scheduled.note');

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: paymentId ? 'tick' : 'date',
        title: t(paymentId ? 'payment.billPayment.success.paid' : 'payment.billPayment.success.scheduled'),
        headline: <BillAmount />,
      }}
      viewDetails={{ onPress: viewDetails }}
      hint={{ message: isNewlySaved ? `${note}\n${t('payment.billPayment.success.saved')}` : note }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    >
      <ConfirmationFieldGroup.Category
        categories={rows.filter(({ keyTitle }) => keyTitle !== t(ConfirmationKeyTitles.AMOUNT))}
      />
    </ConfirmationTemplate>
  );
}
