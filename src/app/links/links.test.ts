/*
 * Sends links through the store and the opening thunk, as the app does, and compares the
 * navigation calls they cause. Navigation is replaced by a recorder, so no screen is rendered and
 * the order of moves can be checked. Most cases sit in tables of link and outcome; the single
 * tests cover what depends on sequence: waiting for the login, opening twice at once, and what one
 * link leaves behind for the next.
 */
import { Alert } from 'react-native';
import { initAppsFlyer } from '#/core/analytics/startAnalytics';
import { config } from '#/core/config/config';
import { isAdjustSchemaLink } from '#/core/device/isAdjustSchemaLink';
import { NavigationService } from '#/core/navigation/NavigationService';
import { setCustomerFeatureFlags, setInitialDeeplink } from '#/core/state/appSlice';
import { restoreMcvSwitch } from '#/screens/onboarding/links/restoreMcvSwitch';
import { IADSErrorCodes } from '#/screens/payments/dataSharing/IADSErrors';
import { createTestStore } from '#testing/createTestStore';
import { setConfig } from '#testing/localBank';
import { handleLinkEvent } from './customLinks';
import { openWaitingLink } from './openWaitingLink';
import { parseUrl } from './parseUrl';

const WEB = `https://${config.universalLinkHost}`;
/**
 * The redirect address is encoded twice: %253A becomes %3A on the first decoding and a colon on
 * the second. The expected consent holds the fully decoded address.
 */
const CONSENT =
  'client_id=shop&redirect_uri=https%253A%252F%252Fshop.example&state=s&response_type=code&scope=accounts';

let store: ReturnType<typeof createTestStore>;
let moves: unknown[];

// Every test gets its own store and an empty list of moves. The attribution SDK is started first,
// because links on the app's scheme consult it as well. A navigation is recorded as an array of
// its arguments, a return to an earlier screen as the text “back to …”.
beforeEach(async () => {
  store = createTestStore();
  await store.dispatch(initAppsFlyer());
  moves = [];
  jest.spyOn(NavigationService, 'navigateAtOnce').mockImplementation((...target) => void moves.push(target));
  jest.spyOn(NavigationService, 'popTo').mockImplementation((route) => void moves.push(`back to ${route}`));
});

/**
 * Does in one go what DeepLinkListener does in two effects. The flag stands for a mounted home
 * screen; passing false plays a link that arrives before the login.
 */
function open(url: string, isHomeReady = true) {
  store.dispatch(setInitialDeeplink(url));
  return store.dispatch(openWaitingLink(isHomeReady));
}

/**
 * Expected where the path is not promotions-dev followed by exactly one slug.
 */
const rewardsHub = [['RewardsHubHome', { source: 'Universal Link - No website slug' }]];
/**
 * Two moves in this order: the Discover home first, then the post on top of it.
 */
const post = [['DiscoverHome'], ['DiscoverFeatured', { featuredPostMetadata: { websiteSlug: 'spring' } }]];
/**
 * A callback of “null/done” has to arrive as undefined, so the expected value is passed in and not
 * fixed.
 */
const payment = (callbackUrl?: string) => [
  'back to Dashboard',
  ['PaymentFlow', { syncStep: 'APP_TO_APP', payObjUrl: 'https://pay.example/1', isAppToApp: true, callbackUrl }],
];
/**
 * The same result is expected from the web domain and from the app's own scheme.
 */
const consent = [
  [
    'IADSAuthorizeScreen',
    { urlParams: { redirectUri: 'https://shop.example', consentId: '', moduleWorkflowType: 'provider' } },
  ],
];

// An empty list means that the link opens nothing. Such a link must still leave the store, or it
// would be tried again later.
test.each([
  ['kivbank://insurance-hub', [['InsuranceHub']]],
  ['kivbank://insurance-travel-product-detail', [['TravelInsuranceProductDetailStack']]],
  ['kivbank://lumen-hub', [['LumenEntry']]],
  ['kivbank://zephyr/', [['ZephyrEntry']]],
  ['kivbank://zephyr/details/c1', [['ZephyrCashbackCampaignDetailScreen', { campaignId: 'c1' }]]],
  ['kivbank://zephyr/details', []],
  ['kivbank://dashboard', ['back to Dashboard']],
  ['kivbank://edit-phone-number', [['EditPhoneNumberStack', { screen: 'EditPhoneNumber' }]]],
  ['kivbank://consentReturn?code=1', []],
  ['kivbank://constructor', []],
  [`${WEB}/promotions-dev/spring`, post],
  [`${WEB}//zh/promotions-dev/spring/`, post],
  [`${WEB}/promotions-dev`, rewardsHub],
  [`${WEB}/promotions-dev/spring/more`, rewardsHub],
  [`${WEB}/promotions/spring`, rewardsHub],
  [`${WEB}/fps-payment?pay_req_obj=https://pay.example/1&callback=shop://done`, payment('shop://done')],
  [`${WEB}/fps-payment-stg?pay_req_obj=https://pay.example/1&callback=null/done`, payment(undefined)],
  [`${WEB}/open-api?${CONSENT}`, consent],
  [`kivbank://iads?${CONSENT}`, consent],
  [`${WEB}/open-api?${CONSENT}&feature=iamsmart`, []],
  [`${WEB}/unknown?deep_link_value=lumen-hub`, []],
  [`${WEB}.evil.example/open-api?${CONSENT}`, []],
  ['https://go.kivbank.example/x1?deep_link=kivbank%3A%2F%2Flumen-hub', [['LumenEntry']]],
  [
    'https://ads.example/x1?deep_link_value=zephyr&deep_link_sub1=registration',
    [['ZephyrAddAccountForCampaignEnrollScreen', {}]],
  ],
  ['not a link', []],
])('%s', async (url, expected) => {
  await open(url);
  // The number and order of moves must agree, while a move's parameters may hold more than the
  // ones listed here.
  expect(moves).toMatchObject(expected);
  expect(store.getState().app.initialDeeplink).toBeNull();
});

test.each([
  [`${WEB}/fps-payment`, 'ERR_PAY_ADDR2'],
  [`${WEB}/iads?bank=HARBOUR`, IADSErrorCodes.AccessDeclined],
  [`${WEB}/open-api?client_id=shop`, IADSErrorCodes.AuthenticationCallFailed],
  [`${WEB}/open-api?${CONSENT}&redirect_uri=%25E0`, IADSErrorCodes.AuthenticationCallFailed],
  [`${WEB}/iads?bank=HARBOUR#code=unasked`, IADSErrorCodes.AuthenticationCallFailed],
])('%s fails with %s, and is not kept for the next login', async (url, code) => {
  // Opening rejects with the code in its message, and the link must be gone all the same: a kept
  // one would fail again after the next login.
  await expect(open(url)).rejects.toThrow(code);
  expect(store.getState().app.initialDeeplink).toBeNull();
});

// The SDK is a single instance that outlives a link, so the second link, which carries no
// marketing value, must lead to its own host.
test('a marketing link does not decide where the next link leads', async () => {
  await open('https://ads.example/x1?deep_link_value=lumen-hub');
  await open('kivbank://insurance-hub');
  expect(moves).toEqual([['LumenEntry'], ['InsuranceHub']]);
});

// The same link is opened before and after the customer's flag is switched on. Without the flag
// the hub opens with no page; with it the page is passed along.
test.each([
  ['ipos', 'invest_ipo'],
  ['baskets', 'invest_one_click_basket'],
])('a link to %s leads no further than the hub while they are switched off', async (page, flag) => {
  const hubWith = (params?: object) => ['InvestmentsStack', { screen: 'InvestmentsHub', params }];
  await open(`kivbank://investments/${page}`);
  store.dispatch(setCustomerFeatureFlags({ [flag]: { enabled: true } }));
  await open(`kivbank://investments/${page}`);
  expect(moves).toEqual([hubWith(), hubWith({ page })]);
});

test('a link waits for the login, and then opens once', async () => {
  await open('kivbank://story/spring', false);
  expect(moves).toEqual([]);

  // Both calls start before either has finished, yet only one may find the link, so a single move
  // is recorded. A story has no screen of its own here: the dashboard opens and the store says
  // which story to play.
  await Promise.all([store.dispatch(openWaitingLink(true)), store.dispatch(openWaitingLink(true))]);
  expect(moves).toEqual(['back to Dashboard']);
  expect(store.getState().kivStory).toMatchObject({ autoplay: true, defaultStory: 'spring' });
});

// The name mcv, or a marketing value, appears in each of these, but none is the plain sign-up
// link. They must stay in the store for the login and leave the switch off.
test.each(['kivbank://mcv?deep_link_value=insurance-hub', 'https://mcv/', 'https://ads.example/?deep_link_value=mcv'])(
  '%s does nothing before the login',
  async (url) => {
    await open(url, false);
    expect(moves).toEqual([]);
    expect(store.getState()).toMatchObject({
      app: { initialDeeplink: url },
      onboarding: { isMcvEnabledViaDeeplink: false },
    });
  },
);

test('the mainland sign-up link needs no login, speaks once, and holds after a restart', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await open('kivbank://mcv', false);
  await open('kivbank://mcv', false);
  // Opening the link a second time finds the switch already on and must not show the alert again.
  expect(alert).toHaveBeenCalledTimes(1);

  // The new store shares nothing with the old one, so the value has to come back through
  // restoreMcvSwitch.
  const restarted = createTestStore();
  await restarted.dispatch(restoreMcvSwitch());
  expect(restarted.getState().onboarding.isMcvEnabledViaDeeplink).toBe(true);
});

// This path opens the screen directly, without the waiting link in the store. The slug in the
// query must not show up among the screen's parameters.
test('a push message’s link opens its screen', async () => {
  await handleLinkEvent({ url: 'kivbank://zephyr/investment/c2?slug=x' }, store.dispatch);
  expect(moves).toEqual([['ZephyrInvestmentCampaignDetailScreen', { campaignId: 'c2' }]]);
});

// Leading slashes go, and “b//” keeps one. The second x wins and is decoded to a space and 2. In
// the fragment, k stays “%20” and ends at the next equals sign, while j has no value.
test('the parser keeps one of two trailing slashes, the last of a repeated name, and the fragment undecoded', () => {
  expect(parseUrl(`${WEB}//a/b//?x=1&x=%202#k=%20=cut&j`)).toMatchObject({
    pathname: 'a/b/',
    params: { x: ' 2' },
    hashParams: { k: '%20', j: undefined },
  });
});

test('neither an empty prefix nor a longer host makes an attribution link', () => {
  setConfig({ adjust: { ...config.adjust, universalLinkScheme: '' } });
  // The filter keeps what counts as an attribution link, so the empty array says that both were
  // turned down.
  expect(['kivbank://mcv', 'https://go.kivbank.example.evil.example/'].filter(isAdjustSchemaLink)).toEqual([]);
});
