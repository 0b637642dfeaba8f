/*
 * Pins down, as tables of examples, when the invitation code needs attention and which email
 * corrections and providers are offered. The functions are pure, so no store or rendering is
 * needed.
 */
import {
  RedemptionCodeServiceCodes as Codes,
  needsInvitationCodeAttention,
} from '#/domain/rewards/invitation/invitationCodeRules';
import { suggestEmail, suggestProviders } from './emailSuggestions';

// A code that isn't found needs attention from the third submission, or earlier while its field
// has focus. A used-up quota needs it at once. Without a code, or with an unrelated error, nothing
// does.
test.each([
  [Codes.invitationCodeNotFound, true, 2, false, false],
  [Codes.invitationCodeNotFound, true, 2, true, true],
  [Codes.invitationCodeNotFound, true, 3, false, true],
  [Codes.reachQuotaLimitation, true, 1, false, true],
  [Codes.reachQuotaLimitation, false, 3, false, false],
  ['ERR_VER_101', true, 3, false, false],
])('%s, code %s, %i submissions, focus %s: attention %s', (errorCode, hasCode, submissions, isFocused, expected) => {
  expect(needsInvitationCodeAttention({ errorCode, hasCode, submissions, isFocused })).toBe(expected);
});

// The first three rows are a swap, a replacement and a missing letter. A correct provider gets no
// suggestion, nor does 126.com, which is two digits away from 163.com.
test.each([
  ['yan@gmial.com', 'yan@gmail.com'],
  ['yan@gmail.con', 'yan@gmail.com'],
  ['yan@hotmal.com', 'yan@hotmail.com'],
  ['yan@gmail.com', ''],
  ['yan@126.com', ''],
  ['yan', ''],
])('%s is put right as "%s"', (typed, suggested) => {
  expect(suggestEmail(typed)).toBe(suggested);
});

test('providers are offered after the at sign, until one is complete', () => {
  expect(['yan', 'yan@o', 'yan@qq.com'].map(suggestProviders)).toEqual([
    [],
    [{ label: '@outlook.com', value: 'yan@outlook.com' }],
    [],
  ]);
});
