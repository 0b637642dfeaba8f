import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { CreditBoostErrorCodes, haveTermsChanged, LoanOnCardErrorCodes } from './loanErrorCodes';
import './texts';

/** Nothing for an error that says no more than that it failed. */
export function refusalReasonOf(errorCode: string | undefined) {
  if (errorCode === LoanOnCardErrorCodes.MaxAmmountOfActiveLoansReached) return 'tooManyLoans';
  if (errorCode === LoanOnCardErrorCodes.MaxAmmountOfActiveLoansPerDayReached) return 'tooManyLoansPerDay';
  if (errorCode === LoanOnCardErrorCodes.CashLoanFeatureNotAvailable) return 'cashLoanFeatureNotAvailable';
  if (errorCode === LoanOnCardErrorCodes.NameTaken) return 'nameTaken';
  if (errorCode === LoanOnCardErrorCodes.AppliedAlready) return 'appliedAlready';
  return haveTermsChanged(errorCode) ? 'termsChanged' : undefined;
}

type Props = {
  isVisible: boolean;
  errorCode: string | undefined;
  onClose: () => void;
  /** Submits again with the credit boost turned on. */
  onActivateBoost?: () => void;
};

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
  const reason = refusalReasonOf(errorCode) ?? 'tooManyLoans';
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t(`loanOnCard.creditRejected.${reason}.header`)}
      description={t(`loanOnCard.creditRejected.${reason}.description`)}
      primaryButton={{ label: t('common.cta.close'), onPress: onClose }}
      onCancel={onClose}
    />
  );
}
