/*
 * Checks what the push helpers decide for given system permissions and given values held by the
 * bank. The permission check is mocked, while the token and channel are read through the app's own
 * code.
 */
import { permissions } from '#/platform/permissions/permissions';
import { pushMessaging } from '#/platform/push/pushMessaging';
import { createTestStore } from '#testing/createTestStore';
import {
  checkIfLocaleOrPushNotificationChanged,
  getPushEnabledInput,
  getPushNotificationInput,
} from './pushPreferences';

const systemAllows = (isAllowed: boolean) =>
  jest.spyOn(permissions, 'check').mockResolvedValue(isAllowed ? 'GRANTED' : 'BLOCKED');

// Puts the real permission check and token reader back, so that no mock leaks into the next case.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['ENABLE_PUSH', true, true],
  ['ENABLE_PUSH', false, false],
  ['DISABLE_PUSH', true, false],
  ['AUTO_ADJUST', true, undefined],
  ['AUTO_ADJUST', false, false],
] as const)('%s with the system saying %s sends %s', async (update, isAllowed, sent) => {
  systemAllows(isAllowed);
  expect(await getPushEnabledInput(update)).toBe(sent);
});

test.each([
  ['nothing', true, {}, false],
  ['a switch that is off at the bank only', true, { pushEnabledFromBE: false }, false],
  ['a switch that is off in the system only', false, {}, true],
  ['the language', true, { localeFromBE: 'zh-Hant' }, true],
  ['the token of another phone', true, { pushNotificationTokenFromBE: 'other' }, true],
])('differing in %s', async (_, isAllowed, held, hasChanged) => {
  systemAllows(isAllowed);
  // The phone's own registration serves as the bank's copy, so nothing differs until `held`
  // overrides a field. That keeps each row down to one difference.
  const registration = await getPushNotificationInput();
  const check = checkIfLocaleOrPushNotificationChanged({
    localeFromBE: 'en-US',
    pushEnabledFromBE: true,
    pushNotificationChannelFromBE: registration?.channel,
    pushNotificationTokenFromBE: registration?.token,
    ...held,
  });
  expect(await createTestStore().dispatch(check)).toBe(hasChanged);
});

test('a push token that cannot be read counts as none', async () => {
  // The rejection must end as undefined and not reach the caller, since a login or a settings
  // change has to go on without a token.
  jest.spyOn(pushMessaging, 'getToken').mockRejectedValue(new Error('No push service'));
  expect(await getPushNotificationInput()).toBeUndefined();
});
