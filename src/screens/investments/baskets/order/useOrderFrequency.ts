/*
 * Keeps the choice between a single order and a monthly plan, and derives from it what the order
 * form needs: the frequency, the days, a label and whether the choice is complete. The day picker
 * holds the days, and this hook lets them through only while the order recurs.
 */
import '#/domain/investments/baskets/texts';
import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { InvestmentRuleFrequency } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useOneTimeOrderDate } from '../../common/tradingDates/useOneTimeOrderDate';
import { Frequency } from '../../plans/controls/Frequency';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';

/** Once, on the next US trading day, or every month on days that the customer chooses. */
export function useOrderFrequency(planDays?: readonly number[]) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const oneTimeDate = useOneTimeOrderDate();
  const startsPlans = useTypedSelector((state) => state.investments.startsPlans);
  // Read on the first render only, so later `planDays` do not move the switch. An empty list means
  // a single order; with no list the stored `startsPlans` decides.
  const [isRecurring, setIsRecurring] = useState(planDays ? planDays.length > 0 : startsPlans);
  // Called for single orders too, since hooks must run on every render.
  const picker = useInvestmentFrequencyPicker({ defaultDays: planDays, frequency: Frequency.MONTHLY_MULTIPLE });

  return {
    isRecurring,
    setIsRecurring,
    picker,
    frequency: isRecurring ? InvestmentRuleFrequency.Monthly : InvestmentRuleFrequency.OneTime,
    recurringDays: isRecurring ? picker.days : [],
    frequencyLabel: isRecurring
      ? t('investments.assetBasket.order.frequency.monthly', { days: picker.recurringOrderRunDayLabel })
      : t('investments.assetBasket.order.frequency.oneTimeOn', {
          date: dates.getLocalisedFormat('dayMonthYear', oneTimeDate),
        }),
    isFrequencyValid: !isRecurring || picker.days.length > 0,
  };
}
