import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useEnterPaymentFlowValidation } from '../transfers/entry/useEnterPaymentFlowValidation';
import { PaymentSteps } from '../transfers/PaymentSteps';
import { PAYMENT_WITH_KIV_CREDIT_STEP } from '../transfers/paymentFlow';
import { useFpsStatusColor } from '../transfers/rail/useFpsStatusColor';
import { RtgsMaintenanceAlert } from './choose/RtgsMaintenanceAlert';
import { useIsRtgsInMaintenance } from './choose/useIsRtgsInMaintenance';
import type { Contact } from './model/contacts';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_credit_selection_payment_transfer_revise: true;
  }
}

export type CreditStanding = { creditFpsAvailable: boolean; hasCreditAccountOpen: boolean };

/** Opens the payment flow for a known payee, on the road that their currency takes. The screen renders `modals`. */
export function usePayContact({ creditFpsAvailable, hasCreditAccountOpen }: CreditStanding) {
  const fpsStatusColor = useFpsStatusColor();
  const entry = useEnterPaymentFlowValidation();
  const isRtgsInMaintenance = useIsRtgsInMaintenance();
  const showsCreditItem = useIsCustomerFeatureFlagEnabled('kiv_credit_selection_payment_transfer_revise');
  const maintenanceAlert = useIsVisible();
  const offersCredit = creditFpsAvailable || (showsCreditItem && hasCreditAccountOpen);

  /** Whoever is saved in Hong Kong dollars can have got another currency, and is then paid in that one again. */
  function payContact(payee: Contact, lastCurrency = payee.currency) {
    const step = PaymentSteps.INPUT_DETAILS;
    const currency = payee.currency === PaymentCurrency.Hkd ? lastCurrency : payee.currency;
    if (currency === PaymentCurrency.Usd)
      // Dollars to a customer of this bank do not leave it.
      return isRtgsInMaintenance && !payee.customerId
        ? maintenanceAlert.show()
        : entry.navigateToRtgsFlowIfPossible({ payee, step });
    if (currency === PaymentCurrency.Cny)
      return entry.navigateToPaymentFlowIfPossible({ payee, step }, fpsStatusColor, PaymentCurrency.Cny);
    return entry.navigateToPaymentFlowIfPossible(
      { payee, step: offersCredit ? PAYMENT_WITH_KIV_CREDIT_STEP : step },
      fpsStatusColor,
    );
  }

  return {
    payContact,
    openStep: (step: PaymentSteps, entryPoint?: string) =>
      entry.navigateToPaymentFlowIfPossible({ step }, fpsStatusColor, undefined, entryPoint),
    offersCredit,
    isLoading: entry.isLoading,
    modals: (
      <>
        {entry.modals}
        <RtgsMaintenanceAlert isVisible={maintenanceAlert.isVisible} onCancel={maintenanceAlert.hide} />
      </>
    ),
  };
}
