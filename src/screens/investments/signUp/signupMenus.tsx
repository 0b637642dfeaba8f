/*
 * Builds the menus and warning popups around the signup. The menus extend the common investment
 * items, with documents at the entrance and with quitting during the application. The popups share
 * one hook that holds their visibility, and they leave it to the page to decide when to show them
 * and what continuing means.
 */
import { InvestmentsEvents } from '#/core/analytics/AnalyticsEvent';
import { InvestmentAccountStatus, InvestmentObjective } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { useInvestmentsMenuItems, useMenu } from '../common/menus/investmentsMenus';
import { useInvestmentAccountStatementsQuery } from '../documents/documents.generated';
import { exitSignupFlow } from './flow/signupActions';
import './texts';

/**
 * Beside the entrance to the application. Whoever closed an account still finds its documents here, also while they
 * apply for another and after that was turned down.
 */
export function useSignupSplashMoreMenu(accountStatus: InvestmentAccountStatus | null) {
  const t = useTranslation();
  const items = useInvestmentsMenuItems();
  const isClosed = accountStatus === InvestmentAccountStatus.Closed;
  // Skipped where the answer is not needed: with no account status nothing is asked for, and a
  // closed account gets the documents entry anyway.
  const { data } = useInvestmentAccountStatementsQuery({ skip: accountStatus === null || isClosed });
  // Until statements have loaded, an account that is not closed counts as having none, so the
  // entry can appear later. An empty list gives false, two statements give true.
  const hasDocuments = isClosed || Boolean(data?.investmentAccountStatements.length);
  const documents = {
    name: t('common.moreMenu.cta.documents'),
    onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsDocumentHubScreen),
  };
  // Documents come first, before the common items. The flag is returned as well, so the caller can
  // tell whether the entry is there.
  return { hasDocuments, ...useMenu(hasDocuments ? [documents, ...items] : items) };
}

export function useSignupMoreMenu(page: InvestmentsSignupState | null) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function quit() {
    // Recorded before leaving, with the page on which the customer gave up.
    Logger.addBreadcrumb({ category: 'INVESTMENTS', message: `${InvestmentsEvents.OnboardingExit} at ${page}` });
    void dispatch(exitSignupFlow());
  }
  return useMenu([...useInvestmentsMenuItems(), { name: t('investments.onboarding.menu.quit'), onPress: quit }]);
}

/**
 * Translation keys, not texts. `as const` keeps them as literals, and useWarning resolves them
 * when it renders.
 */
const NO_PRODUCT_SUITS = {
  title: 'investments.onboarding.investmentProductValidationModal.title',
  description: 'investments.onboarding.investmentProductValidationModal.description',
  primary: 'investments.onboarding.investmentProductValidationModal.primaryCta',
  secondary: 'investments.onboarding.investmentProductValidationModal.secondaryCta',
} as const;

const MAY_NEED_MONEY = {
  title: 'investments.onboarding.validationWarningModal.title',
  description: 'investments.onboarding.validationWarningModal.description',
  primary: 'investments.onboarding.validationWarningModal.primaryCta',
  secondary: 'investments.onboarding.validationWarningModal.secondaryCta',
} as const;

/**
 * Nothing shows until the caller runs showValidationWarning, and the caller must also render the
 * returned modal. The primary button continues the signup; cancelling or the secondary button just
 * closes the popup and leaves the customer on the page.
 */
function useWarning(texts: typeof NO_PRODUCT_SUITS | typeof MAY_NEED_MONEY, continueSignup: () => void) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();

  function proceed() {
    // Closed first, so the popup does not stay open over whatever continuing leads to.
    hide();
    continueSignup();
  }
  return {
    showValidationWarning: show,
    validationWarningModal: (
      <PopupAlert
        isVisible={isVisible}
        onCancel={hide}
        title={t(texts.title)}
        description={t(texts.description)}
        primaryButton={{ label: t(texts.primary), onPress: proceed }}
        secondaryButton={{ label: t(texts.secondary), onPress: hide }}
      />
    ),
  };
}

type ProductsOptions = { continueSignup: () => void; investmentObjective: { key: string } | undefined };

/**
 * The flag reports that the chosen objective is to preserve capital with no loss. It stops nothing
 * by itself: the page has to check it and show the warning instead of going on. With no objective
 * chosen yet it is false.
 */
export const useSignupInvestmentProductsValidationModal = ({
  continueSignup,
  investmentObjective,
}: ProductsOptions) => ({
  ...useWarning(NO_PRODUCT_SUITS, continueSignup),
  isInvalidForAnyInvestmentProducts: investmentObjective?.key === InvestmentObjective.PreserveCapitalWithNoLoss,
});

/**
 * Returns no flag of its own, so the condition for showing this warning lies with the caller.
 */
export const useSignupStockTradingValidationModal = (continueSignup: () => void) =>
  useWarning(MAY_NEED_MONEY, continueSignup);
