/*
 * Decides whether the customer may buy single funds, based on an eligibility list that is queried
 * at render and fetched again if it gives no state. The check ends in one of three ways: true, a
 * popup and false, or an error when no state can be found. The popup leads to the enablement flow
 * if an upgrade is needed, and otherwise to the profile editor. With the feature flag off the
 * query is skipped and the check passes.
 */
import '../errorTexts';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentProductEligibilityState, InvestmentProductType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInvestmentProductEligibilityListQuery } from '../../../common/eligibility/useInvestmentProductEligibilityList';
import { openProfileEditor } from '../../../common/openProfileEditor';
import { MutualFundsErrorCodes } from '../MutualFundsErrors';

/** The flow asks what the bank still has to know of the customer, and goes back to where they came from. */
export const navigateToSingleFundsEnablement = (originRoute: RouteName) =>
  NavigationService.navigateWithParams(Routes.InvestmentsAssetEnablementStartScreen, {
    assetsSelected: { [InvestmentProductType.SingleFunds]: true },
    originRoute,
  });

type Options = {
  /**
   * Used only for the enablement flow, which returns there.
   */
  originRoute: RouteName;
  /** Null for a caller that only wants to know. */
  openPopupAlert: ((options: ErrorAlertOptions) => void) | null;
  dismissPopupAlert: (() => void) | null;
};

export function useSingleFundsEligibilityCheck({ originRoute, openPopupAlert, dismissPopupAlert }: Options) {
  const t = useTranslation();
  const isNewEligibilityModelEnabled = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  const { data, error, loading, refetch } = useInvestmentProductEligibilityListQuery({
    skip: !isNewEligibilityModelEnabled,
  });

  // Takes the list as a parameter so that the rendered data and a refetched answer go through the
  // same lookup.
  const stateOf = (list: typeof data) =>
    list?.investmentAccountProductEligilibityList.find(({ product }) => product === InvestmentProductType.SingleFunds)
      ?.state;
  // Undefined while loading or after an error, even if older data is at hand, so that the check
  // below asks again.
  const getSingleFundsEligibilityStateMemoized = () => (loading || error ? undefined : stateOf(data));

  /** True for a customer who may buy single funds. Anyone else is told what to do. Rejects when nobody can tell. */
  async function checkSingleFundsEligibility(): Promise<boolean> {
    if (!isNewEligibilityModelEnabled) return true;
    // Refetches only when there is no state yet. A known Ineligible is used as it is, without
    // another request.
    const state = getSingleFundsEligibilityStateMemoized() ?? stateOf((await refetch()).data);
    if (state === InvestmentProductEligibilityState.Eligible) return true;
    // Throwing instead of returning false matters: no popup has been shown at this point, and the
    // trade flow's catch block opens an alert.
    if (!state) throw new Error('The bank has not said whether the customer may buy single funds.');

    // Any other state that is not Eligible leads to the profile editor.
    const needsUpgrade = state === InvestmentProductEligibilityState.UpgradeNeeded;
    // Without a popup handler nothing opens, but the result is still false.
    openPopupAlert?.({
      errorCodeToTranslate: MutualFundsErrorCodes.ProductIneligibleForThisAccount,
      primaryButton: {
        label: t('mutualFunds.errors.ProductIneligibleForThisAccount.cta'),
        onPress() {
          // The popup closes before the next screen opens.
          dismissPopupAlert?.();
          if (needsUpgrade) navigateToSingleFundsEnablement(originRoute);
          else openProfileEditor();
        },
      },
      secondaryButton: { label: t('common.notNow') },
    });
    return false;
  }

  return {
    isNewEligibilityModelEnabled,
    getSingleFundsEligibilityStateMemoized,
    checkSingleFundsEligibility,
    refetch,
    isLoading: loading,
  };
}
