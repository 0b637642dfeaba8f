import { toHongKongDay } from '#/components/dates/hongKongTime';
import { fetchWithBankClock } from './followBankClock';

const DAY = 86_400_000;

test('the app’s clock follows the local bank’s, there and back', async () => {
  const phoneClock = Date;
  const send = jest.spyOn(globalThis, 'fetch');
  const daysAheadAfter = async (headers: Record<string, string>) => {
    send.mockResolvedValueOnce(new Response('{}', { headers }));
    await fetchWithBankClock('http://localhost/graphql');
    return Math.round((Date.now() - phoneClock.now()) / DAY);
  };

  try {
    expect(await daysAheadAfter({ 'x-clock-lead': String(5 * DAY) })).toBe(5);
    expect(toHongKongDay()).toBe(toHongKongDay(phoneClock.now() + 5 * DAY));
    expect(new Date('2027-01-01')).toEqual(new phoneClock('2027-01-01'));
    expect(await daysAheadAfter({})).toBe(0);
  } finally {
    globalThis.Date = phoneClock;
  }
});
