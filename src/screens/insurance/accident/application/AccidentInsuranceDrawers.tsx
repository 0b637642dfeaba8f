/*
 * Draws what lies between a chosen plan and a sent application: the modals of the application gate
 * and the purchase drawers with their confirmation rows. The only state kept here is whether the
 * declarations are accepted. Visibility, clearance and the confirm and cancel actions come from
 * the `application` object that `useAccidentApplication` returns.
 */
import '../texts';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { useTranslation } from '#/core/texts/useTranslation';
import { PRODUCT_ID } from '#/domain/insurance/insuranceConstants';
import { InsuranceLegalDeclarationLinks } from '../../common/legal/InsuranceLegalDeclarationLinks';
import { ApplicationGateModals } from '../../common/purchase/ApplicationGateModals';
import { InsurancePurchaseDrawers } from '../../common/purchase/InsurancePurchaseDrawers';
import type { AccidentApplication } from './useAccidentApplication';
import { useInsurancePostOnboardingKeyValueItems } from './useInsurancePostOnboardingKeyValueItems';

type Props = { application: AccidentApplication; onFinished: () => void };

export function AccidentInsuranceDrawers({ application, onFinished }: Props) {
  const { plan, quote, customer } = application;
  const t = useTranslation();
  // The tick starts as false and is tied to `isConfirming`, so acceptance belongs to one opening
  // of the confirmation.
  const [isAccepted, setIsAccepted] = useFreshOnOpening(application.isConfirming, false);
  const keyValueItems = useInsurancePostOnboardingKeyValueItems({
    plan,
    quote,
    customer,
    onRetryCustomer: application.retryCustomer,
    onPressEditOccupation: application.editOccupation,
  });

  // Confirming takes both the tick and `isCleared`, so an early tick does nothing until the price,
  // the gate, the held policy and the customer are settled.
  return (
    <>
      <ApplicationGateModals gate={application.gate} />
      <InsurancePurchaseDrawers
        purchase={application.purchase}
        productId={PRODUCT_ID}
        planId={plan}
        // Without a quote the rows would show a price that is not the plan's.
        isVisible={application.isConfirming && application.isPriced}
        title={t('insurance.personalAccident.confirm.title')}
        keyValueItems={keyValueItems}
        footerComponent={
          <InsuranceLegalDeclarationLinks
            isAccepted={isAccepted}
            onChange={setIsAccepted}
            onViewDeclarations={application.trackDeclarations}
          />
        }
        canConfirm={isAccepted && application.isCleared}
        onConfirm={application.confirm}
        onCancel={application.cancel}
        onFinished={onFinished}
      />
    </>
  );
}
