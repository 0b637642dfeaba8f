/*
 * Joins the stored plan, the dark flag and today's date in Hong Kong into what a screen needs. It
 * starts no reading by itself; an answer to refetch arrives through the selectors.
 */
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { KivPlusPlanType } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { fetchKivPlusInfo } from './fetchKivPlusInfo';
import { setKivPlusTheme } from './kivPlusTheme';

/** The customer's plan, and the switch of its dark look. */
export function useKivPlusInfo() {
  const dispatch = useTypedDispatch();
  const today = useHongKongToday();
  const plan = useTypedSelector((state) => state.kivPlus);
  const isDark = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  const { isLoading, hasError, hasKivPlus, hasPreviousKivPlus, expectedEndedAt, planType } = plan;
  // Compared with today by its day in Hong Kong, so the day itself already counts. A missing or
  // empty date is not eligible.
  const metalCardDate = plan.metalCardApplicationDate;

  return {
    isLoading,
    hasError,
    /** Until then, nothing is drawn that a member would see change. */
    isAwaited: !plan.isKnown && !hasError,
    // Resolves after a failure too, so look at hasError for the outcome.
    refetch: () => dispatch(fetchKivPlusInfo()),
    hasKivPlus,
    expectedEndedAt,
    isTrialUser: planType === KivPlusPlanType.KivPlusTrial,
    hasPreviousKivPlus,
    // Does nothing without an active plan. The flag flips before the choice is stored, so the look
    // needn't wait for the storage.
    toggleTheme() {
      if (hasKivPlus) void dispatch(setKivPlusTheme(!isDark));
    },
    themeMode: isDark ? ('dark' as const) : ('light' as const),
    planType,
    isEligibleMetalCardDate: isNonEmptyString(metalCardDate) && toHongKongDay(metalCardDate) <= today,
  };
}
