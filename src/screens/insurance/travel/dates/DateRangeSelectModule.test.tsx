import { screen } from '@testing-library/react-native';
import { TravelDurationType } from '#/domain/insurance/insuranceConstants';
import { renderWithApp } from '#testing/renderWithApp';
import { DateRangeSelectModule } from './DateRangeSelectModule';

test('the month of the chosen last day stays open, though no trip may begin then', async () => {
  await renderWithApp(
    <DateRangeSelectModule
      title=""
      subtitle=""
      travelDurationType={TravelDurationType.SINGLE}
      setTravelDurationType={() => {}}
      startDate="2027-06-20"
      endDate="2027-07-05"
      setStartDate={() => {}}
      setEndDate={() => {}}
      minDate="2026-12-30"
      maxDate="2027-06-28"
      initialDate="2027-07-05"
    />,
  );
  expect(screen.getByText('July 2027')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^4 Jul 2027/ })).toBeDisabled();
});
