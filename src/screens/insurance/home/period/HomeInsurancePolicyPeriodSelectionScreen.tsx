/*
 * Asks for the day on which cover starts and shows the day on which it ends. A picked start goes
 * to the store, where the reducer works out the end, and both come back through the selector.
 * Going back from here scrolls the product page to its plans.
 */
import { shiftDay } from '#/components/datePicker/calendarDays';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useHomeInsuranceScroll } from '../journey/HomeInsuranceScrollProvider';
import { HomeStepPage } from '../journey/HomeStepPage';
import { StepHeading } from '../journey/StepHeading';
import { useOnNavigateBack } from '../journey/stepHooks';
import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';
import { HomeInsuranceDateInput } from './HomeInsuranceDateInput';
import '../texts';

/**
 * Counted from today, while the earliest start is tomorrow. If today is 2026-03-01, the choice
 * runs from 2026-03-02 to 2026-05-30.
 */
const MAX_DAYS_AHEAD = 90;

export function HomeInsurancePolicyPeriodSelectionScreen() {
  const t = useTranslation();
  const today = useHongKongToday();
  // The end is read only for display. Its field is disabled and has no change handler, so it can
  // move only with the start.
  const { startDate, endDate } = useTypedSelector(({ homeInsurance }) => homeInsurance);
  const { setStartDate } = useHomeInsuranceQuoteActions();
  // The scroll refs belong to the product page, and are reachable here because the provider stands
  // above the steps.
  const { scrollToSection } = useHomeInsuranceScroll();
  // Whoever goes back from here wants another look at the plans, once the product page shows again.
  useOnNavigateBack(() => requestAnimationFrame(() => scrollToSection('plans')));

  return (
    <HomeStepPage step="HomeInsurancePolicyPeriodSelectionScreen">
      <StepHeading title={t('insurance.home.period.title')} description={t('insurance.home.period.description')} />
      <FieldGroup>
        <HomeInsuranceDateInput
          placeholder={t('insurance.home.period.startDate')}
          title={t('insurance.home.period.startDate')}
          date={startDate}
          minDate={shiftDay(today, 1, 'day')}
          maxDate={shiftDay(today, MAX_DAYS_AHEAD, 'day')}
          onChangeDate={(date) => setStartDate({ startDate: date })}
        />
        <HomeInsuranceDateInput placeholder={t('insurance.home.period.endDate')} date={endDate} isDisabled />
      </FieldGroup>
    </HomeStepPage>
  );
}
