/*
 * Builds the interest tile from one of two sources. With the missions flag on, it shows the
 * customer's current rate and, if there is more to earn, the highest one; with the flag off, it
 * shows the highest base rate for HKD. The flag also decides which page a press opens. Loading and
 * errors of the missions count just while the flag is on.
 */
import './texts';
import { floatToPercentage } from '#/components/numbers/percentages';
import { Tagger } from '#/core/analytics/Tagger';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useHighestCasaInterestRate } from '#/screens/accounts/home/useHighestCasaInterestRate';
import { useCasaMissionBonusV2 } from '#/screens/accounts/missions/useCasaMissionBonusV2';
import { dashboardTaggings } from '../dashboardTaggings';
import { BenefitFigure } from './BenefitIndicatorComponent';
import { BENEFIT_GRADIENT, NO_FIGURE } from './benefitLook';

/**
 * Adds the flag's name to the shared interface of customer flags, next to its use; this is type
 * information alone.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    casa_mission_bonus: true;
  }
}

/** The yearly rate on Hong Kong dollars, with what the customer's missions add to it. */
export function useInterestBenefit() {
  const t = useTranslation();
  const hasMissions = useIsCustomerFeatureFlagEnabled('casa_mission_bonus');
  const base = useHighestCasaInterestRate([CurrencyCode.HKD]);
  // A hook can't be called conditionally, so this one runs either way and is told through its
  // argument when the missions are off.
  const missions = useCasaMissionBonusV2(!hasMissions);
  const isLoading = base.isLoading || (hasMissions && missions.isLoading);
  const hasError = base.hasError || (hasMissions && missions.hasError);
  // The missions' part of the rate ends at this balance.
  const { currentRate, highestRate, missionBonusEarnUpToValue: cap } = missions.values;
  // The two sources use different units: the mission rate is already in percent, so 1.5 becomes
  // "1.5%", while the base rate is a fraction that needs converting. A missing base rate counts as
  // 0.
  const rate = hasMissions ? `${currentRate}%` : floatToPercentage(base.value ?? 0);
  const canEarnMore = hasMissions && currentRate !== highestRate;

  // With a current rate of 1.5 and a highest of 3, the subtitle offers up to 3%. Once the two are
  // equal, it names just the balance that the rate applies to.
  function getSubtitle() {
    if (hasError) return t('dashboard.benefits.unavailable');
    if (!hasMissions) return t('dashboard.benefits.interest.highest');
    return canEarnMore
      ? t('dashboard.benefits.interest.upTo', { rate: highestRate, cap })
      : t('dashboard.benefits.interest.yearly', { cap });
  }

  // A failed base rate blocks the press, but a failure of the missions alone does not: the tile
  // then shows no figure and still opens the missions' rate page. Ignored presses are not tracked.
  function onPress() {
    if (isLoading || base.hasError) return;
    Tagger.track(dashboardTaggings.dashboard_interest_clicked);
    if (hasMissions) NavigationService.navigateWithParams(Routes.CasaBaseRateDetailV2);
    else {
      const source = 'Dashboard - Interest benefit indicator';
      NavigationService.navigateWithParams(Routes.CasaBaseRateDetail, { source });
    }
  }

  return {
    title: t('dashboard.benefits.interest'),
    subtitle: getSubtitle(),
    background: Colors.Primary.white,
    gradient: BENEFIT_GRADIENT,
    onPress,
    children: <BenefitFigure>{hasError ? NO_FIGURE : rate}</BenefitFigure>,
    isLoading,
  };
}
