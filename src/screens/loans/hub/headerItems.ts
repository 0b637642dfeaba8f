/*
 * Builds the banners of the hub's header as plain data, told apart by `type`, from facts that the
 * caller has already gathered. A builder returns undefined when its banner has no place, so a
 * caller can list the results in order and drop the gaps. The personal loan application's item is
 * built before the consolidation advert, because the advert takes that item as input and gives way
 * to it.
 */
import './texts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { ImageType } from '#/designKit/theme/ImageType';
import type { LoanProductType, PersonalLoanApplicationProgress } from '#/domain/credit/lendingTypes';
import type { LoanNoticeStatus } from '../common/state/LoanNoticeStatus';
import type { LoanOfferFragment } from '../offer/latestOffer.generated';
import { navigateToBalconApplication } from '../personal/common/personalLoanNavigation';

export type PersonalLoanApplicationItem = {
  type: 'PERSONAL_LOAN_APPLICATION';
  loanProductType: LoanProductType;
  progress: PersonalLoanApplicationProgress;
  isReupload: boolean;
  isDocumentUploadCaseActive: boolean;
  applicationId: string;
};

export type ProductInfoItem = {
  type: 'PRODUCT_INFO';
  message: string;
  bannerImage: ImageType;
  backgroundGradient: GradientColors;
  ctaButton: { label: string; onPress: () => void };
};

export type HeaderItem =
  | PersonalLoanApplicationItem
  | ProductInfoItem
  | { type: 'APPLY_FOR_CREDIT' }
  | { type: 'PERSONAL_LOAN_DRAFT' }
  | { type: 'LOAN_OFFER'; loanOffer: LoanOfferFragment }
  | { type: 'CASH_LOAN_APPLICATION'; locId: string; status: LoanNoticeStatus; loanProductType: LoanProductType };

/**
 * Both fields can be undefined, since the progress is looked up after the application is known.
 */
type ApplicationInfo = Pick<PersonalLoanApplicationItem, 'isReupload' | 'isDocumentUploadCaseActive'> & {
  personalLoanApplication: Pick<PersonalLoanApplicationItem, 'applicationId' | 'loanProductType'> | undefined;
  progress: PersonalLoanApplicationProgress | undefined;
};

export function getPersonalLoanApplicationInfoItem({
  personalLoanApplication,
  progress,
  ...documents
}: ApplicationInfo): PersonalLoanApplicationItem | undefined {
  // An application without progress gives no item, so the banner waits for both. The advert below
  // then sees undefined and isn't held back by it.
  if (!personalLoanApplication || !progress) return undefined;
  const { applicationId, loanProductType } = personalLoanApplication;
  // `documents` carries the two upload flags, isReupload and isDocumentUploadCaseActive, through
  // unchanged.
  return { type: 'PERSONAL_LOAN_APPLICATION', applicationId, loanProductType, progress, ...documents };
}

type ProductInfo = {
  personalLoanApplicationInfoItem: HeaderItem | undefined;
  isBalanceConsolidationEnabled: boolean;
  isEligibleForBalanceConsolidation: boolean;
  t: TranslationFunction;
};

/** An application in progress outranks the advert. */
export function getPersonalLoanProductInfoItem({ t, ...info }: ProductInfo): ProductInfoItem | undefined {
  const isOpen = info.isBalanceConsolidationEnabled && info.isEligibleForBalanceConsolidation;
  // One condition is enough to hide it: with an item present, the advert stays away even if the
  // switch and the eligibility are both true.
  if (info.personalLoanApplicationInfoItem || !isOpen) return undefined;
  return {
    type: 'PRODUCT_INFO',
    message: t('lending.hub.header.productInfo.balanceConsolidation.message'),
    bannerImage: 'borrowingHubBannerBalanceConsolidation',
    backgroundGradient: Gradients.Lending.BorrowingHubBannerBalanceConsolidation,
    ctaButton: { label: t('lending.hub.header.button.learnMore'), onPress: () => navigateToBalconApplication() },
  };
}

type LineInfo = {
  canApplyForCredit: boolean;
  canBorrowCash: boolean;
  onBorrowPress: () => void;
  t: TranslationFunction;
};

export function getLocProductInfoItem({
  canApplyForCredit,
  canBorrowCash,
  onBorrowPress,
  t,
}: LineInfo): HeaderItem | undefined {
  // Applying for credit goes first: when both flags are true the cash loan's banner is not built,
  // so the function gives one item at most.
  if (canApplyForCredit) return { type: 'APPLY_FOR_CREDIT' };
  if (!canBorrowCash) return undefined;
  const ctaButton = { label: t('lending.hub.header.productInfo.cashLoan.button'), onPress: onBorrowPress };
  return {
    type: 'PRODUCT_INFO',
    backgroundGradient: Gradients.Lending.BalconProgressSubmitted,
    message: t('lending.hub.header.productInfo.cashLoan.message'),
    bannerImage: 'creditCashLoan',
    ctaButton,
  };
}
