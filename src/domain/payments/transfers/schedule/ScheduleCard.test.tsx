import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { ScheduleCard } from './ScheduleCard';
import type { Schedule } from './schedule';

function Form(props: { firstDay?: string; isConfirming?: boolean }) {
  const [schedule, setSchedule] = useState<Schedule>({ dateToTransfer: '2027-03-02' });
  return <ScheduleCard value={schedule} onChange={setSchedule} {...props} />;
}

test.each([
  { what: 'a new payment', after: 'Now' },
  { what: 'a payment that is being confirmed', isConfirming: true, after: '2 Mar 2027' },
  { what: 'a rule, which never runs on the day of its change', firstDay: '2027-03-02', after: '2 Mar 2027' },
])('the day that was chosen for $what comes while the form is open: $after', async ({ what: _, after, ...props }) => {
  jest.useFakeTimers({ now: Date.parse('2027-03-01T23:59:00+08:00') });
  await renderWithApp(<Form {...props} />);
  expect(screen.getByText('2 Mar 2027')).toBeOnTheScreen();
  await passTime(61_000);
  expect(screen.getByText(after)).toBeOnTheScreen();
});
