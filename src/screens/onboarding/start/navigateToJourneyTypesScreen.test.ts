/*
 * Runs navigateToJourneyTypesScreen under both designs, with tracking and navigation mocked, and
 * checks which events it reports and which screen it opens with which parameters.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { setConfig } from '#testing/localBank';
import { navigateToJourneyTypesScreen } from './navigateToJourneyTypesScreen';

// Puts the spied methods back, so that calls made in one row are not counted in the next.
afterEach(() => jest.restoreAllMocks());

const terms = (idDocumentType: string, creditConsent: boolean, journeyType: string) => [
  'SignupTnCScreen',
  { idDocumentType, creditConsent, journeyType },
];
const products = (idDocumentType: string) => ['OnboardingJourneyTypesScreen', { idDocumentType }];

// The third row starts from a CNID, yet a loan expects the terms for HKID with credit consent and
// no event.
test.each([
  [true, 'HKID', 'DEFAULT', ['hk_select_hkid'], terms('HKID', false, 'DEFAULT')],
  [true, 'CNID', 'DEFAULT', ['cn_select_cnid'], terms('CNID', false, 'DEFAULT')],
  [true, 'CNID', 'LOAN', [], terms('HKID', true, 'LOAN')],
  [false, 'HKID', 'LOAN', ['hk_select_hkid'], products('HKID')],
  [false, 'CNID', 'DEFAULT', [], products('CNID')],
] as const)('refreshed design %s: %s on a %s journey reports %j', (refreshedDesign, card, journey, events, next) => {
  setConfig({ onboarding: { refreshedDesign } });
  const track = jest.spyOn(Tagger, 'track').mockImplementation();
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation();

  navigateToJourneyTypesScreen(card, journey);

  expect(track.mock.calls.map(([event]) => event.eventName)).toEqual(events);
  // Comparing the whole list of calls makes a second navigation fail too.
  expect(navigate.mock.calls).toEqual([next]);
});
