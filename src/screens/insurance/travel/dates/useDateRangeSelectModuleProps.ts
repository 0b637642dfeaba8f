import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import { TravelDurationType } from '#/domain/insurance/insuranceConstants';
import { useDateRange } from '../journey/DateRangeSelectProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { getLatestCoverDay, switchCoverDays } from './coverDays';
import type { DateRangeSelectModuleProps } from './DateRangeSelectModule';
import './texts';

export function useDateRangeSelectModuleProps(): DateRangeSelectModuleProps {
  const t = useTranslation();
  const today = useHongKongToday();
  const { startDate, endDate, setStartDate, setEndDate } = useDateRange();
  const { travelDurationType, setTravelDurationType, isAnnualTravel } = useTravelDuration();
  const range = { from: startDate, to: endDate };

  const switchDurationType = (type: TravelDurationType) => {
    if (type === travelDurationType) return;
    setTravelDurationType(type);
    setEndDate(switchCoverDays(range, type === TravelDurationType.ANNUAL).to);
  };

  return {
    title: t('insurance.travel.dateRangeSelectModule.title'),
    subtitle: isAnnualTravel
      ? t('insurance.travel.dateRangeSelectModule.subtitle.annualTravel')
      : t('insurance.travel.dateRangeSelectModule.subtitle'),
    travelDurationType,
    setTravelDurationType: switchDurationType,
    startDate,
    endDate,
    setStartDate,
    setEndDate,
    minDate: today,
    maxDate: getLatestCoverDay(range, today),
    initialDate: today,
  };
}
