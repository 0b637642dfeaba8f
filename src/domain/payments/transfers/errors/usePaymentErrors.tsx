import './texts';
import type { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTranslation } from '#/core/texts/useTranslation';
import { PaymentsErrorCodes, PaymentsErrors } from '../../errors/PaymentsErrors';
import { convertIdentifierToString } from '../../payees/model/identifiers';
import type { PayeeIdentifier } from '../../payees/model/Payee';
import { useSameNameLimitButtons } from '../../sameNameLimit/useSameNameLimitButtons';
import { TransferErrorCodes } from './TransferErrors';

export const PAYMENT_LOG_TAG = { squad: Squad.PAYMENTS, journey: Journey.PAYMENT };

/** What a screen does itself about a code, in place of the pop-up. */
export type CustomErrorActions = Readonly<Record<string, ((error: AppError) => void) | undefined>>;

export type HandleError = (failure: {
  error: unknown;
  customErrorActions?: CustomErrorActions;
  identifier?: PayeeIdentifier;
  /** Makes the message a question, which the customer can also say yes to. */
  onAccept?: () => void;
  actionOnClose?: () => void;
}) => void;

/**
 * Reports failures after which no money has moved: a failed look-up, a refusal. What became of a payment whose
 * answer was lost is for its submission to find out. The screen renders `errorPopup`.
 */
export function usePaymentErrors() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const getSameNameLimitButtons = useSameNameLimitButtons();

  function getOwnTexts({ errorCode, additionalData }: AppError, identifier?: PayeeIdentifier, isQuestion = false) {
    if (errorCode === TransferErrorCodes.NewHolder && isQuestion && identifier && additionalData) {
      const [holder, formerHolder] = [String(additionalData.holder), String(additionalData.formerHolder)];
      const address = convertIdentifierToString(identifier, { withoutBankCode: true });
      const names = { identifier: address, holder, formerHolder };
      const change = t(`payment.errors.newHolder.${holder === formerHolder ? 'sameName' : 'description'}`, names);
      const { hasScheduledTransfers } = additionalData;
      return {
        description: hasScheduledTransfers ? `${change}\n\n${t('payment.errors.newHolder.scheduled')}` : change,
      };
    }
    if (errorCode === TransferErrorCodes.PayeeNotFound && identifier) {
      const address = convertIdentifierToString(identifier);
      return { description: t('payment.errors.payeeNotFound.description', { identifier: address }) };
    }
    if (errorCode !== PaymentsErrorCodes.InternalError && ErrorService.getErrorDefinitionByCode(errorCode)) return {};
    const { titleTransKey } = PaymentsErrors[PaymentsErrorCodes.InternalError];
    return { title: t(titleTransKey), description: t('payment.errors.notMade.description') };
  }

  const handleError: HandleError = ({ error, customErrorActions, identifier, onAccept, actionOnClose }) => {
    const appError = toAppError(error);
    const { errorCode } = appError;
    Logger.warn(errorCode, {}, PAYMENT_LOG_TAG);

    const customAction = customErrorActions?.[errorCode];
    if (customAction) return customAction(appError);
    openErrorAlert({
      ...getOwnTexts(appError, identifier, onAccept !== undefined),
      errorCodeToTranslate: errorCode,
      primaryButton: { label: t('common.cta.close'), onPress: actionOnClose },
      ...getSameNameLimitButtons(errorCode),
      ...(onAccept && {
        primaryButton: { label: t('payment.errors.newHolder.accept'), onPress: onAccept },
        secondaryButton: { label: t('payment.errors.newHolder.decline'), onPress: actionOnClose },
        onDismiss: actionOnClose,
      }),
    });
  };

  return { handleError, errorPopup: errorAlert };
}
