import './texts';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ImageType } from '#/designKit/theme/ImageType';

type Content = { title: TextKey; description: TextKey; button: TextKey; isSorryScreen?: boolean; image?: ImageType };

const CONTENT: Partial<Record<string, Content>> = {
  NOT_ENOUGH_MONEY_TO_BORROW: {
    title: 'loanOnCard.securedDebt.error.notEnoughToBorrow.header',
    description: 'loanOnCard.securedDebt.error.notEnoughToBorrow.tryAgain',
    button: 'loanOnCard.securedDebt.error.notEnoughToBorrow.button.title',
    isSorryScreen: true,
  },
  SECURED_DEBT_TIMEOUT: {
    title: 'loanOnCard.securedDebt.error.timeout.header',
    description: 'loanOnCard.securedDebt.error.timeout.tryAgain',
    button: 'common.cta.goBack',
  },
  CASH_LOAN_INELIGIBILE: {
    title: 'loanOnCard.eligibility.cashLoan.sorryScreen.title',
    description: 'loanOnCard.eligibility.cashLoan.sorryScreen.description',
    button: 'loanOnCard.eligibility.cashLoan.sorryScreen.button',
    isSorryScreen: true,
  },
  TOO_MANY_LOANS: {
    title: 'loanOnCard.creditRejected.tooManyLoans.header',
    description: 'loanOnCard.creditRejected.tooManyLoans.description',
    button: 'common.cta.goBack',
    isSorryScreen: true,
  },
  CASH_LOAN_EXISTING_APPLICATION: {
    title: 'loanOnCard.eligibility.cashLoan.existingApplication.title',
    description: 'loanOnCard.eligibility.cashLoan.existingApplication.description',
    button: 'loanOnCard.eligibility.cashLoan.existingApplication.button',
    image: ImageType.creditCashLoan,
  },
};

const GENERIC: Content = {
  title: 'common.errors.fullscreenError.serverError.title',
  description: 'common.errors.fullscreenError.serverError.description',
  button: 'common.cta.goBack',
};

export function useErrorScreenContent(reason: string) {
  const t = useTranslation();
  const { title, description, button, isSorryScreen = false, image } = CONTENT[reason] ?? GENERIC;
  return { title: t(title), description: t(description), primaryButtonLabel: t(button), isSorryScreen, image };
}
