import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { ScheduleCard } from './ScheduleCard';
import type { Schedule } from './schedule';

function Form({ firstDay }: { firstDay?: string }) {
  const [schedule, setSchedule] = useState<Schedule>({ dateToTransfer: '2027-03-02' });
  return <ScheduleCard value={schedule} onChange={setSchedule} firstDay={firstDay} />;
}

test.each([
  { what: 'a new payment', firstDay: undefined, after: 'Now' },
  { what: 'a rule, which never runs on the day of its change', firstDay: '2027-03-02', after: '2 Mar 2027' },
])('the day that was chosen for $what comes while the form is open: $after', async ({ firstDay, after }) => {
  jest.useFakeTimers({ now: Date.parse('2027-03-01T23:59:00+08:00') });
  await renderWithApp(<Form firstDay={firstDay} />);
  expect(screen.getByText('2 Mar 2027')).toBeOnTheScreen();
  await passTime(61_000);
  expect(screen.getByText(after)).toBeOnTheScreen();
});
