import { notificationDisplay } from '#/platform/localNotifications/notificationDisplay';
import { LocalNotificationId, LocalNotificationService } from './LocalNotificationService';

const REMINDER = LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION;

test.each([
  ['show', () => LocalNotificationService.schedule(REMINDER, (key) => key)],
  ['cancelScheduled', () => LocalNotificationService.cancel(REMINDER)],
] as const)('a phone that fails or never answers when it should %s a reminder holds nobody up', async (call, ask) => {
  jest.useFakeTimers();
  const display = jest.spyOn(notificationDisplay, call);
  display.mockReturnValueOnce(new Promise<never>(() => {})).mockRejectedValueOnce(new Error('REFUSED'));
  const answers = Promise.all([ask(), ask()]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await Promise.race([answers, 'waiting'])).toEqual([undefined, undefined]);
});
