/*
 * Fills the shared intro page with the texts, links and selling points that suit a loan type. The
 * caller brings the picture, the title, the description and the next step; the rest has defaults
 * it may replace. Importing the texts for its side effect registers the loanOnCard.intro keys used
 * below.
 */
import './texts';
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanOnCardLegalScreens, type LoanType } from '#/domain/loans/loanTypes';
import { showLoanLegalDocument } from '../legal/showLoanLegalDocument';
import { IntroPoints } from './IntroPoints';
import { IntroUi, type IntroUiProps } from './IntroUi';

type Usual = 'kfsAndTncText' | 'kfsLink' | 'tncLink' | 'bottomDescriptionFirstPart' | 'buttonDescription';
/**
 * The usual texts become optional because Intro supplies them. The two navigation callbacks are
 * left out altogether, so a caller cannot send the legal links elsewhere.
 */
type Props = Omit<IntroUiProps, Usual | 'navigateToKeyFactStatements' | 'navigateToTermsAndConditions'> &
  Partial<Pick<IntroUiProps, Usual>> & { loanType: LoanType };

const CASH_POINTS = [
  ['addMoney', 'cash'],
  ['date', 'oneInstalment'],
  ['tickCircle', 'fixed'],
] as const;
const SPLIT_POINTS = [
  ['date', 'term'],
  ['tickCircle', 'fixed'],
  ['cashLoan', 'schedule'],
] as const;
/**
 * Pairs of an icon and the last part of a text key, in the order shown. TOP_UP, for example, uses
 * CASH_POINTS, whose first pair becomes the text loanOnCard.intro.points.cash. A new loan type
 * needs an entry here, as Intro looks its points up without a fallback.
 */
const POINTS = {
  CASH: CASH_POINTS,
  TOP_UP: CASH_POINTS,
  SPLIT_PURCHASE: SPLIT_POINTS,
  SPLIT_STATEMENT: SPLIT_POINTS,
  BALANCE_TRANSFER: [
    ['statement', 'bill'],
    ['date', 'term'],
    ['tickCircle', 'fixed'],
  ],
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: [
    ['statement', 'bill'],
    ['date', 'term'],
    ['cashLoan', 'schedule'],
  ],
} as const;

/** The first page of a loan on the credit line, with the links to its documents. */
export function Intro({ loanType, children, ...props }: Props) {
  const t = useTranslation();
  // Decides two things at once: whether IntroUi shows the line with both links, and whether the
  // terms page is asked for with isSchedule3TnC.
  const isKFSLinkV2 = useIsGlobalFeatureFlagEnabled('global_kfs_link');
  // The caller's props are spread after the defaults, so theirs win, even a key that is passed as
  // undefined. The terms link navigates by itself because showLoanLegalDocument has no parameter
  // for isSchedule3TnC.
  return (
    <IntroUi
      isKFSLinkV2={isKFSLinkV2}
      kfsV1LinkText={t('lending.balanceTransfer.application.intro.tnc')}
      kfsAndTncText={t('loanOnCard.intro.documents')}
      kfsLink={t('loanOnCard.intro.keyFacts')}
      tncLink={t('loanOnCard.intro.terms')}
      bottomDescriptionFirstPart={t('loanOnCard.intro.warning')}
      buttonDescription={t('common.cta.next')}
      navigateToKeyFactStatements={() => showLoanLegalDocument(LoanOnCardLegalScreens.KEY_FACT_STATEMENT, loanType)}
      navigateToTermsAndConditions={() =>
        NavigationService.navigateWithParams(Routes.LoanOnCardLegalScreen, {
          legalScreenType: LoanOnCardLegalScreens.TERMS_AND_CONDITIONS,
          loanType,
          isSchedule3TnC: isKFSLinkV2,
          navAnimation: NavigationAnimation.FromBottom,
        })
      }
      {...props}
    >
      <IntroPoints
        points={POINTS[loanType].map(([iconName, key]) => ({
          iconName,
          description: t(`loanOnCard.intro.points.${key}`),
        }))}
      />
      {children}
    </IntroUi>
  );
}
