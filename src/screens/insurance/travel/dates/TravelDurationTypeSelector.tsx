import { useTranslation } from '#/core/texts/useTranslation';
import { TravelDurationType } from '#/domain/insurance/insuranceConstants';
import { InsuranceTextToggle, InsuranceTextToggleOption } from '../InsuranceTextToggleOption';
import './texts';

export type TravelDurationTypeSelectorProps = {
  travelDurationType: TravelDurationType;
  setTravelDurationType: (type: TravelDurationType) => void;
};

export function TravelDurationTypeSelector({
  travelDurationType,
  setTravelDurationType,
}: TravelDurationTypeSelectorProps) {
  const t = useTranslation();
  const choiceOf = (type: TravelDurationType) => ({
    isSelected: travelDurationType === type,
    onPress: () => setTravelDurationType(type),
  });
  return (
    <InsuranceTextToggle
      aria-label={t('insurance.travel.coveragePeriodDisplay.title')}
      testID="TravelDurationTypeSelector"
    >
      <InsuranceTextToggleOption
        label={t('insurance.travel.travelDurationType.singleTrip')}
        {...choiceOf(TravelDurationType.SINGLE)}
      />
      <InsuranceTextToggleOption
        label={t('insurance.travel.travelDurationType.annualPlan')}
        {...choiceOf(TravelDurationType.ANNUAL)}
      />
    </InsuranceTextToggle>
  );
}
