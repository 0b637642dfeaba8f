import '#/core/errors/texts';
import { ErrorService } from '#/core/errors/ErrorService';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { CreditBoostErrorCodes, refusalReasonOf } from './loanErrorCodes';
import './texts';

type Props = {
  isVisible: boolean;
  errorCode: string | undefined;
  onClose: () => void;
  /** Submits again with the credit boost turned on. */
  onActivateBoost?: () => void;
};

/** A refusal that is none of a loan's own is told as everywhere else in the app. */
function textsOf(errorCode = ''): { title: TextKey; description: TextKey } {
  const reason = refusalReasonOf(errorCode);
  const definition = ErrorService.getErrorDefinitionByCode(errorCode);
  return {
    title: reason
      ? `loanOnCard.creditRejected.${reason}.header`
      : (definition?.titleTransKey ?? 'common.general.errorDialog.genericTitle'),
    description: reason
      ? `loanOnCard.creditRejected.${reason}.description`
      : (definition?.descriptionTransKey ?? 'common.general.errorDialog.genericDescription'),
  };
}

/** Why the bank did not take an application. The customer stays on the confirmation. */
export function LoanRefusalPopup({ isVisible, errorCode, onClose, onActivateBoost }: Props) {
  const t = useTranslation();
  if (errorCode === CreditBoostErrorCodes.LoanAboveLineNotFound) {
    return (
      <PopupAlert
        isVisible={isVisible}
        title={t('lending.creditBoostActivationErrorPopup.title')}
        description={t('lending.creditBoostActivationErrorPopup.description')}
        primaryButton={{ label: t('lending.creditBoostActivationErrorPopup.button'), onPress: onActivateBoost }}
        secondaryButton={{ label: t('common.cta.cancel'), onPress: onClose }}
        onCancel={onClose}
      />
    );
  }
  const { title, description } = textsOf(errorCode);
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t(title)}
      description={t(description)}
      primaryButton={{ label: t('common.cta.close'), onPress: onClose }}
      onCancel={onClose}
    />
  );
}
