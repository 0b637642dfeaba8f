/*
 * Finds out how the payee's bank receives money and renders a matching note. A caller that already
 * knows passes isRealTime, which spares the query and decides the note.
 */
import './texts';
import { StepNote } from '#/components/flowController/StepNote';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { DEFAULT_BANK_CODE } from '#/domain/payments/payees/banks/bankCodes';
import { useGetBankFpsStatusByBankCodeV2Query } from '#/domain/payments/transfers/rail/rail.generated';

type Payment = { bankCode?: string; currency: PaymentCurrency; isRealTime?: boolean };

/** Whether the payee's bank credits the money at once or in a batch. */
export function useCheckBankReceiptMode({ bankCode = '', currency, isRealTime }: Payment) {
  const t = useTranslation();
  const isRealBank = bankCode !== '' && bankCode !== DEFAULT_BANK_CODE;
  // Nothing is asked for US dollars or without a real bank code either.
  const { data, loading, error } = useGetBankFpsStatusByBankCodeV2Query({
    variables: { bankCode, currency },
    fetchPolicy: 'network-only',
    skip: isRealTime !== undefined || !isRealBank || currency === PaymentCurrency.Usd,
  });
  // Tells the bank's answer alone; isRealTime is not reflected in it.
  const isRealTimeMode =
    currency === PaymentCurrency.Usd ? undefined : data?.bankFpsStatusByBankCodeV2.fpsReceiptModeIsRealTime;

  function renderReceiptModeInsights() {
    if (loading || error) return null;
    // Only a missing isRealTime falls back to the bank's answer, so an explicit false stays. With
    // neither known, the note is the slower 'batch'.
    const mode = (isRealTime ?? isRealTimeMode) ? 'realTime' : 'batch';
    return <StepNote isVisible description={t(`payment.bankReceiptMode.insightBox.${mode}`)} />;
  }

  return { isRealTimeMode, isLoading: loading, renderReceiptModeInsights };
}
