import { InvestmentAccountStatus, InvestmentObjective } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { InvestmentsSignupState } from '#/store/investments/signupSteps';
import { useInvestmentsMenuItems, useMenu } from '../common/menus/investmentsMenus';
import { exitSignupFlow } from './flow/signupActions';
import { InvestmentsEvents } from './InvestmentsEvents';
import './texts';

/** Beside the entrance to the application. Whoever closed an account still finds its documents here. */
export function useSignupSplashMoreMenu(accountStatus: InvestmentAccountStatus | null) {
  const t = useTranslation();
  const items = useInvestmentsMenuItems();
  const documents = {
    name: t('common.moreMenu.cta.documents'),
    onPress: () => NavigationService.navigateWithParams(Routes.InvestmentsDocumentHubScreen),
  };
  return useMenu(accountStatus === InvestmentAccountStatus.Closed ? [documents, ...items] : items);
}

export function useSignupMoreMenu(page: InvestmentsSignupState | null) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function quit() {
    Logger.addBreadcrumb({ category: 'INVESTMENTS', message: `${InvestmentsEvents.OnboardingExit} at ${page}` });
    void dispatch(exitSignupFlow());
  }
  return useMenu([...useInvestmentsMenuItems(), { name: t('investments.onboarding.menu.quit'), onPress: quit }]);
}

type WarningName = 'investmentProductValidationModal' | 'validationWarningModal';

function useWarning(name: WarningName, continueSignup: () => void) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();

  function proceed() {
    hide();
    continueSignup();
  }
  return {
    showValidationWarning: show,
    validationWarningModal: (
      <PopupAlert
        isVisible={isVisible}
        onCancel={hide}
        title={t(`investments.onboarding.${name}.title`)}
        description={t(`investments.onboarding.${name}.description`)}
        primaryButton={{ label: t(`investments.onboarding.${name}.primaryCta`), onPress: proceed }}
        secondaryButton={{ label: t(`investments.onboarding.${name}.secondaryCta`), onPress: hide }}
      />
    ),
  };
}

type ProductsOptions = { continueSignup: () => void; investmentObjective: { key: string } | undefined };

export const useSignupInvestmentProductsValidationModal = ({
  continueSignup,
  investmentObjective,
}: ProductsOptions) => ({
  ...useWarning('investmentProductValidationModal', continueSignup),
  isInvalidForAnyInvestmentProducts: investmentObjective?.key === InvestmentObjective.PreserveCapitalWithNoLoss,
});

export const useSignupStockTradingValidationModal = (continueSignup: () => void) =>
  useWarning('validationWarningModal', continueSignup);
