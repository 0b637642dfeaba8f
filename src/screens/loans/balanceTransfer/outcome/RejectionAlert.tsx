/*
 * Tells the customer why a loan or its bill payment was refused and, where a correction is
 * possible, leads back to the step that needs it. Codes that are not payment rejections go to the
 * shared loan popup. For the others the wording is sought in the product's own rejections, then in
 * the registered error definitions, then in a general server error. Either popup closes through
 * the same function, which decides on the step.
 */
import '../../common/errors/texts';
import { inHkd } from '#/components/numbers/inHkd';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import type { EPSCOMerchantBill } from '#/domain/bills/merchants/merchantTerms';
import { PaymentsErrorCodes } from '#/domain/payments/errors/PaymentsErrors';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { LoanRefusalPopup } from '../../common/errors/LoanRefusalPopup';
import { haveTermsChanged } from '../../common/errors/loanErrorCodes';
import { BalanceTransferSteps as Steps } from '../../common/state/balanceTransferSteps';
import { boundsOf } from '../amount/amountChecks';
import { isPaymentRejection, type TransferProduct } from '../TransferProduct';

/**
 * Without a reason, the code leads back to a step but keeps the shared wording, as for an exceeded
 * transfer limit.
 */
type Correction = { reason?: keyof TransferProduct['rejections']; step: Steps };

const WRONG_ACCOUNT: Correction = { reason: 'billPaymentInvalidBillAccount', step: Steps.ACCOUNT_NAME };

/**
 * Partial, so that a lookup can give undefined: such a code has nothing to correct here, and its
 * button reads OK instead of going back.
 */
const CORRECTIONS: Partial<Record<string, Correction>> = {
  [TransferErrorCodes.LimitExceeded]: { step: Steps.AMOUNT },
  [PaymentsErrorCodes.BillPaymentInvalidAmount]: { reason: 'billPaymentInvalidAmount', step: Steps.AMOUNT },
  [PaymentsErrorCodes.BillPaymentInvalidAccountNumberFormat]: WRONG_ACCOUNT,
  [PaymentsErrorCodes.BillPaymentCreditAccountNotAllowed]: WRONG_ACCOUNT,
};

const SERVER_ERROR = {
  titleTransKey: 'common.errors.fullscreenError.serverError.title',
  descriptionTransKey: 'common.errors.fullscreenError.serverError.description',
} as const;

type Props = {
  product: TransferProduct;
  bill: EPSCOMerchantBill | undefined;
  errorCode: string | undefined;
  isVisible: boolean;
  onClose: () => void;
  onCorrect: (step: Steps) => void;
};

/** Why the loan or its payment was refused, with the way back to what was wrong. */
export function RejectionAlert({ product, bill, onCorrect, ...refusal }: Props) {
  const t = useTranslation();
  const { errorCode = '', isVisible } = refusal;
  const correction = CORRECTIONS[errorCode];

  // Closes first and moves afterwards. Changed terms come before the table and lead to the amount;
  // a code in neither place just closes the alert.
  function close() {
    refusal.onClose();
    const step = haveTermsChanged(errorCode) ? Steps.AMOUNT : correction?.step;
    if (step) onCorrect(step);
  }

  if (!isPaymentRejection(errorCode)) return <LoanRefusalPopup {...refusal} onClose={close} />;
  const known = ErrorService.getErrorDefinitionByCode(errorCode) ?? SERVER_ERROR;
  // Undefined when the code has no reason or the product has no text for it. Title and description
  // then fall back to the known definition.
  const own = correction?.reason && product.rejections[correction.reason];
  // Put into the description as from and to, for texts that name the merchant's limits.
  const { minAmount, maxAmount } = boundsOf(bill);
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t(own?.title ?? known.titleTransKey)}
      description={t(own?.description ?? known.descriptionTransKey, { from: inHkd(minAmount), to: inHkd(maxAmount) })}
      primaryButton={{ label: t(correction ? 'common.cta.goBack' : 'common.cta.ok'), onPress: close }}
      onCancel={close}
    />
  );
}
