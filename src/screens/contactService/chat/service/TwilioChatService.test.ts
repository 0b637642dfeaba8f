/*
 * Plays a slow chat service with fake timers and a promise that the test resolves itself: first a
 * minute of silence, then the late client.
 */
import { chat } from '#/platform/chat/chat';
import type { ChatClient } from '#/platform/chat/types';
import { passTime } from '#testing/passTime';
import { TwilioChatService } from './TwilioChatService';

test('a service that stays silent counts as failed, and is still taken when it comes later', async () => {
  jest.useFakeTimers();
  const late = Promise.withResolvers<ChatClient>();
  jest.spyOn(chat, 'connect').mockReturnValue(late.promise);
  // The expectation is attached before the time passes, so that the rejection already has a
  // handler when it comes.
  const connecting = expect(TwilioChatService.syncClient('token')).rejects.toThrow('does not answer');
  await passTime(60_000);
  await connecting;

  late.resolve(Object.create(null));
  await passTime(0);
  expect(TwilioChatService.isClientReady()).toBe(true);
});
