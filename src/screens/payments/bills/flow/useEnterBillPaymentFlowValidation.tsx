import './texts';
import { useRef } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useIsInMaintenance } from '#/core/flags/useIsInMaintenance';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { type BillMerchant, getOnlyBillType, isCategory2 } from '#/domain/bills/merchants/merchantTerms';
import { useIsCNIdHolder } from '#/domain/customer/selectors';
import { PaymentsErrorCodes } from '#/domain/payments/errors/PaymentsErrors';
import { checkEnterJourneyBalanceValidation } from '#/domain/payments/transfers/entry/checkEnterJourneyBalanceValidation';
import { useEnterJourneyAmountValidationModals } from '#/domain/payments/transfers/entry/useEnterJourneyAmountValidationModals';
import { fetchAccounts } from '#/domain/payments/transfers/entry/useEnterPaymentFlowValidation';
import { BillPaymentSteps } from './billPaymentFlow';
import type { BillSyncData } from './billPaymentSlice';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    bill_payment_maintenance: true;
  }
}

type Target = { merchant?: BillMerchant; billPayee?: BillPayeeFragment };

function getOpening({ merchant, billPayee }: Target): { syncStep: BillPaymentSteps; syncData: BillSyncData } {
  if (billPayee) {
    return {
      syncStep: BillPaymentSteps.CHOOSE_ACCOUNT,
      syncData: [
        { key: 'merchant', value: billPayee.merchant },
        { key: 'bill', value: billPayee.bill ?? undefined },
        { key: 'toBillNumber', value: billPayee.billAccount },
      ],
    };
  }
  if (!merchant) return { syncStep: BillPaymentSteps.CHOOSE_MERCHANT, syncData: [] };
  return {
    syncStep: BillPaymentSteps.INPUT_BILL_NUMBER,
    syncData: [
      { key: 'merchant', value: merchant },
      { key: 'bill', value: getOnlyBillType(merchant) },
    ],
  };
}

/** The way into the bill payment flow. A check that fails says why through `modals`, which the screen renders. */
export function useEnterBillPaymentFlowValidation() {
  const isCNIdHolder = useIsCNIdHolder();
  const isInMaintenance = useIsInMaintenance('bill_payment_maintenance');
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { showInsufficientAccountBalanceModal, insufficientBalanceModal } = useEnterJourneyAmountValidationModals({});
  const isEntering = useRef(false);
  const runInFront = useRunInFront();

  function refuse(notice: Parameters<typeof openErrorAlert>[0]) {
    openErrorAlert(notice);
    return false;
  }

  async function checkIsBillPaymentFlowReady(isMerchantCategory2: boolean): Promise<boolean> {
    if (isInMaintenance) {
      return refuse({ errorCodeToTranslate: PaymentsErrorCodes.BillPaymentMaintenance });
    }
    if (isMerchantCategory2 && isCNIdHolder) {
      return refuse({ errorCodeToTranslate: PaymentsErrorCodes.BillPaymentMerchantRestricted });
    }
    return fetchAccounts().then(
      (accounts) =>
        checkEnterJourneyBalanceValidation({ ...accounts, currency: 'HKD', showInsufficientAccountBalanceModal }),
      (error: unknown) => refuse({ errorCodeToTranslate: ErrorService.getErrorCode(error) }),
    );
  }

  async function navigateToBillPaymentFlowIfPossible(target: Target, entryPoint: string) {
    if (isEntering.current) return;
    isEntering.current = true;
    void preloadScreens(Routes.BillPaymentFlow);
    const merchant = target.billPayee?.merchant ?? target.merchant;
    const isReady = await checkIsBillPaymentFlowReady(merchant !== undefined && isCategory2(merchant));
    isEntering.current = false;
    if (!isReady) return;
    const params = { ...getOpening(target), entryPoint };
    runInFront(() => NavigationService.navigateWithParams(Routes.BillPaymentFlow, params));
  }

  return {
    checkIsBillPaymentFlowReady,
    navigateToBillPaymentFlowIfPossible,
    modals: (
      <>
        {errorAlert}
        {insufficientBalanceModal}
      </>
    ),
  };
}
