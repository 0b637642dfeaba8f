/*
 * Checks which step an application opens with, over four mixes of skipping, document and design.
 * Only the last row forbids skipping, and it expects ACCOUNT_TYPE even with the refreshed design
 * off.
 */
import { getOnboardingJourneyConfig } from '#/domain/onboarding/journeys';
import { setConfig } from '#testing/localBank';
import { getInitialState } from './getInitialState';

test.each([
  [true, 'HKID', true, 'ACCOUNT_TYPE'],
  [true, 'HKID', false, 'NICKNAME_EMAIL_PHONE'],
  [true, 'CNID', true, 'NICKNAME_EMAIL_PHONE_CNID'],
  [false, 'CNID', false, 'ACCOUNT_TYPE'],
] as const)('may skip %s, %s, refreshed design %s: %s', (maySkip, document, refreshedDesign, expected) => {
  setConfig({ onboarding: { refreshedDesign } });
  expect(getInitialState(maySkip, document, getOnboardingJourneyConfig('DEFAULT', document))).toBe(expected);
});
