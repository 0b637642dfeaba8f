/*
 * Gathers what the benefits page needs: the state of the plan, props for the reward comparison and
 * the terms line, and whether to hold back what follows. The programme type picks which half of
 * the category rewards counts, and that choice feeds the loading, error and amount checks alike.
 * It also reports the landing once the plan is known.
 */
import '../texts';
import { useEffect, useEffectEvent, useRef } from 'react';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHoldsVoucher } from '#/domain/rewards/kivPlus/useHoldsVoucher';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { CVP3RewardType } from '#/domain/rewards/programme/rewardRates';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import type { RewardBenefitModuleProps } from './RewardBenefitModule';
import { trackClickOnTnC, trackLandOnBenefitScreen } from './trackKivPlus';
import { useCategoryReward } from './useCategoryReward';

const TERMS_SECTION = 'kivPlusTnC';

export function useKivPlusBenefit(entryPoint?: string) {
  const t = useTranslation();
  const optionalText = useOptionalText();
  const launcher = useLaunchUrl();
  const plan = useKivPlusInfo();
  const { data, loading: isProgrammeLoading } = useCvpProgramData();
  const earned = useCategoryReward();
  const { holdsVoucher, isLoading: isVoucherLoading } = useHoldsVoucher();
  // While the programme is unknown this is false, so the cashback side stands in; hasProgramme
  // keeps the comparison away until then.
  const isZephyr = data?.customerCvpProgramType === CvpProgramType.Zephyr;
  const isRewardLoading = isZephyr ? earned.isZephyrActivityLoading : earned.isCashBackActivityLoading;
  const hasRewardError = isZephyr ? earned.zephyrActivityError : earned.cashBackActivityError;
  const amount = isZephyr ? earned.lastMonthZephyrEarned : earned.lastMonthCashBackEarned;
  // A failed plan request does not count as known, so the landing is not reported as that of a
  // customer without a plan.
  const isKnown = !plan.isLoading && !plan.hasError;
  const hasProgramme = Boolean(data?.customerCvpProgramType);
  // For anyone whose plan does not show hasKivPlus, the wait covers the voucher, the programme
  // and, once a programme is there, its earnings. Without a programme the earnings are left out,
  // since no comparison would be shown.
  const isWaitingForRewards = useBriefWait(
    !plan.hasKivPlus && (isVoucherLoading || isProgrammeLoading || (hasProgramme && isRewardLoading)),
    FOR_TWO_ANSWERS,
  );

  // A ref outlives renders without causing one, and keeps the landing to one report for as long as
  // the page is mounted.
  const hasTracked = useRef(false);
  // Reads the latest plan type and entry point when called, so neither has to be a dependency that
  // would run the effect again.
  const track = useEffectEvent(() => trackLandOnBenefitScreen(plan.planType, entryPoint));
  useEffect(() => {
    // The plan is also read again while the page is open.
    if (!isKnown || hasTracked.current) return;
    // Set before the event goes out. A reload turns isKnown false and then true again, and this
    // stops the second pass.
    hasTracked.current = true;
    track();
  }, [isKnown]);

  // The press is reported first, whichever way the terms open. A link from the texts takes
  // precedence; without one the app's own terms section opens.
  function openTerms() {
    trackClickOnTnC(plan.planType);
    const link = optionalText('accounts.kivPlus.benefit.tnc.link');
    if (link) return launcher.checkIfExternalUrl(link);
    NavigationService.navigateWithParams(Routes.TermsAndConditionsStack, {
      screen: Routes.TermsAndConditionsSection,
      params: { sectionId: TERMS_SECTION },
    });
  }

  // A plan that is read again counts as loading only after an error or when no plan type is known,
  // so a member's page stays up during a reload. With earnings of 0, no error and loading over,
  // the comparison is left out altogether.
  return {
    launcher,
    isKivPlusLoading: plan.isLoading && (plan.hasError || !plan.planType),
    hasKivPlusError: plan.hasError,
    kivPlusRefetch: plan.refetch,
    planType: plan.planType,
    holdsVoucher,
    // A member's earnings are doubled already, and there is nothing to compare with nothing.
    shouldShowRewardBenefit: !plan.hasKivPlus && hasProgramme && (isRewardLoading || hasRewardError || amount > 0),
    /** Whether the comparison and the coffee stand there is not known yet, and what follows would move. */
    isWaitingForRewards,
    rewardBenefitModuleProps: {
      title: t('accounts.kivplus.benefit.rewardCompare.title'),
      isLoading: isRewardLoading,
      hasError: hasRewardError,
      refetch: earned.refetch,
      cashBackEarned: earned.lastMonthCashBackEarned,
      zephyrEarned: earned.lastMonthZephyrEarned,
      rewardType: isZephyr ? CVP3RewardType.Zephyr : CVP3RewardType.Cashback,
    } satisfies RewardBenefitModuleProps,
    tncSectionProps: {
      prefix: optionalText('accounts.kivPlus.benefit.tnc.prefix'),
      label: optionalText('accounts.kivPlus.benefit.tnc.label'),
      suffix: optionalText('accounts.kivPlus.benefit.tnc.suffix'),
      onPress: openTerms,
    },
  };
}
