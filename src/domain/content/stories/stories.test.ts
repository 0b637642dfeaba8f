/*
 * Runs the fetching and re-evaluation of stories against a local bank, signed in as various
 * customers, and checks which slugs end up visible. Scenarios and faults set through the practice
 * client change what the bank answers, while the store and the overrides are the real ones. Other
 * tests cover overlapping fetches, the wipe of a customer, the list of read stories and the lookup
 * key of a slug.
 */
import { waitFor } from '@testing-library/react-native';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import type { AppStore } from '#/core/state/types';
import { SupportedLanguages } from '#/core/texts/languages';
import { refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { SetCardFallbackDocument } from '#/screens/cards/fallback/fallback.generated';
import { switchLinkedAccount } from '#/screens/cards/spendingAccount/useSwitchAccount';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import type { CastName } from '../../../../bank/customer/cast';
import { createPracticeClient } from '../../../../bank/practice/client';
import { updateCustomerMarketingPreferences } from '../marketing/updateCustomerMarketingPreferences';
import { dropFinishedTasks, fetchAndProcessKivStoriesAction, reEvaluateStories } from './fetchStories';
import { markStoryAsRead } from './kivStorySlice';
import { removeDetailCampaignId } from './overrides/campaignStories';
import { getReadStoryIDs, getVisibleStories, storeReadStoryId } from './readStories';

const bank = withLocalBank();

/**
 * The translator returns the key itself, so the tests don't depend on wording passed in here. The
 * flags are read from the store at the time of the call.
 */
const fetchStories = ({ dispatch, getState }: AppStore, locale: SupportedLanguages = SupportedLanguages.En) =>
  dispatch(fetchAndProcessKivStoriesAction(locale, [], (key) => key, getState().app.customerFeatureFlags));

/**
 * The state can hold stories that are marked as hidden, so the tests look at it through the same
 * filter as above.
 */
const shownTo = ({ getState }: AppStore) => getVisibleStories(getState().kivStory.stories);
const slugsFor = (store: AppStore) => shownTo(store).map(({ slug }) => slug);

// The lists name only the stories that matter to a case and need not be complete. Ben's rows show
// how stories replace each other: a mailed card swaps activation for delivery, and requested
// documents swap the pending application for the upload.
test.each<{ name: CastName; scenario?: string; sees: string[]; misses: string[] }>([
  {
    name: 'ada',
    sees: ['TRAVEL_READY', 'fee-waiver-campaign_waiver-overseas', 'BALANCE_TRANSFER', 'SPEND_AUTO_SWITCH'],
    misses: ['CVP3_DEBIT', 'GET_CREDIT', 'VERIFY_EMAIL', 'PUSH_NOTIFICATION', 'MANAGE_CREDIT_LIMIT', 'CARD_DELIVERY'],
  },
  {
    name: 'ben',
    sees: ['CARD_ACTIVATION', 'VERIFY_EMAIL', 'GET_CREDIT', 'CVP3_DEBIT', 'PUSH_NOTIFICATION'],
    misses: ['CARD_DELIVERY', 'BALANCE_TRANSFER', 'CREDIT_LIMIT_INCREASE', 'SPEND_AUTO_SWITCH', 'MERCHANT_INSTALMENT'],
  },
  { name: 'ben', scenario: 'card-mailed', sees: ['CARD_DELIVERY'], misses: ['CARD_ACTIVATION'] },
  { name: 'ben', scenario: 'credit-documents', sees: ['UPLOAD_CREDIT_DOCUMENTS'], misses: ['PENDING_APPLICATION'] },
  { name: 'henry', scenario: 'credit-applied', sees: ['PENDING_APPLICATION'], misses: ['GET_CREDIT'] },
  { name: 'emily', sees: ['MANAGE_CREDIT_LIMIT', 'CREDIT_LIMIT_INCREASE'], misses: ['GET_CREDIT'] },
])('$name sees the stories that make sense', async ({ name, scenario, sees, misses }) => {
  const practice = createPracticeClient(bank.url);
  // Set before the customer is bound, so that the first data loaded already belong to the
  // scenario.
  if (scenario) await practice.scenario(name, scenario);
  const store = await bindAs(bank, name);
  await fetchStories(store);

  const slugs = slugsFor(store);
  expect(slugs).toEqual(expect.arrayContaining(sees));
  // Keeps the slugs that should be absent but are shown, so that a failure names them.
  expect(misses.filter((slug) => slugs.includes(slug))).toEqual([]);
});

test('a story whose data fail to load hides itself and no other', async () => {
  const store = await bindAs(bank, 'ada');
  // Breaks only the query of the campaign override. The balance transfer story reads other data
  // and must stay.
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'GetCustomerRewardCampaignIds' });
  await fetchStories(store);
  expect(slugsFor(store)).not.toContain('fee-waiver-campaign_waiver-overseas');
  expect(slugsFor(store)).toContain('BALANCE_TRANSFER');

  // Now the list of stories itself fails: the stories of the previous fetch must remain and
  // loading must end.
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'KivStories' });
  await fetchStories(store);
  expect(slugsFor(store)).toContain('BALANCE_TRANSFER');
  expect(store.getState().kivStory.isLoading).toBe(false);
});

test('of two fetches the later one stays, however late the earlier one answers', async () => {
  const store = await bindAs(bank, 'ada');
  await createPracticeClient(bank.url).addFault({ kind: 'slow', operation: 'KivStories', ms: 1500 });
  // The earlier fetch asks for Chinese and the later one for English, so the title tells whose
  // answer was kept.
  const earlier = fetchStories(store, SupportedLanguages.ZhHant);
  await fetchStories(store);
  // Without this wait the test could end before the slow answer had its chance to overwrite the
  // newer one.
  await earlier;
  expect(shownTo(store)[0]?.preview.title).toBe('Ready to fly');
});

test('the consent to marketing calls takes its story away, and a refusal brings it back', async () => {
  const store = await bindAs(bank, 'ada');
  await fetchStories(store);
  // The other consents stay the same in both rounds, so only `phoneCalls` can move the story.
  const others = { directMail: true, email: true, push: true, sms: true };

  // The order matters: the first round hides the story, and the second must bring it back by
  // re-evaluation alone, without a new fetch of the list.
  for (const phoneCalls of [true, false]) {
    await store.dispatch(updateCustomerMarketingPreferences({ marketingConsents: { ...others, phoneCalls } }));
    await store.dispatch(reEvaluateStories(['RECEIVE_MOBILE_UPDATE']));
    expect(slugsFor(store).includes('RECEIVE_MOBILE_UPDATE')).toBe(!phoneCalls);
  }
});

test('a card that has arrived is no longer on its way when the home screen comes back', async () => {
  const practice = createPracticeClient(bank.url);
  await practice.scenario('ben', 'card-mailed');
  const store = await bindAs(bank, 'ben');
  await fetchStories(store);
  expect(slugsFor(store)).toContain('CARD_DELIVERY');

  await practice.scenario('ben', 'card-delivered');
  // The delivery override sets no fetch policy and may be answered from the cache, so the card's
  // data are refreshed before the tasks are looked at again.
  await refetchCardAccountInfo();
  store.dispatch(dropFinishedTasks());
  // The dispatch is not awaited, so the test polls until the story is gone.
  await waitFor(() => expect(slugsFor(store)).not.toContain('CARD_DELIVERY'));
  // Verifying the email is a task as well, but it isn't done, so it must survive.
  expect(slugsFor(store)).toContain('VERIFY_EMAIL');
});

// Each `finish` does what the story asks for: Ada's stores a fallback preference, which is then no
// longer undefined, and Emily's links the card to credit. They are functions so that nothing runs
// before the customer is bound.
test.each<[name: CastName, slug: string, finish: () => Promise<unknown>]>([
  [
    'ada',
    'SPEND_AUTO_SWITCH',
    () => apolloClient.mutate({ mutation: SetCardFallbackDocument, variables: { isEnabled: true } }),
  ],
  ['emily', 'CVP3_DEBIT', () => switchLinkedAccount(LinkedAccountType.Credit)],
])('%s sees %s no longer once it is done', async (name, slug, finish) => {
  const store = await bindAs(bank, name);
  await fetchStories(store);
  expect(slugsFor(store)).toContain(slug);

  await finish();
  store.dispatch(dropFinishedTasks());
  await waitFor(() => expect(slugsFor(store)).not.toContain(slug));
});

test('with the flag off nobody is asked about marketing calls', async () => {
  const store = await bindAs(bank, 'ada');
  // Spied on after binding, so that only the queries of the fetch are recorded.
  const query = jest.spyOn(apolloClient, 'query');
  // Passes empty flags instead of the store's, which `fetchStories` would use.
  await store.dispatch(fetchAndProcessKivStoriesAction(SupportedLanguages.En, [], (key) => key, {}));
  expect(slugsFor(store)).not.toContain('RECEIVE_MOBILE_UPDATE');
  expect(JSON.stringify(query.mock.calls)).not.toContain('MarketingPreferences');
});

test('a wiped phone keeps no story, not even one that is still on its way', async () => {
  const store = await bindAs(bank, 'emily');
  await fetchStories(store);
  store.dispatch(markStoryAsRead('TRAVEL_READY_1'));
  // Deliberately not awaited, so that the wipe happens while the fetch is under way.
  const running = fetchStories(store);
  await store.dispatch(wipeCustomer());
  // Lets the fetch end first, since a late answer is what could put stories back.
  await running;
  expect(store.getState().kivStory).toMatchObject({ stories: [], readStoryIDs: [], isLoading: false });
});

test('stories that are read at the same time are all remembered, once', async () => {
  // Four calls start at once, with 'a' twice. Taking turns, each sees the ids written before it,
  // which gives the order of the calls without the repeat.
  await Promise.all(['a', 'b', 'a', 'c'].map(storeReadStoryId));
  expect(await getReadStoryIDs()).toEqual(['a', 'b', 'c']);
});

test.each([
  ['fee-waiver-campaign_c1', 'fee-waiver-campaign'],
  ['cashback-campaign', 'cashback-campaign'],
  ['VERIFY_EMAIL', 'VERIFY_EMAIL'],
  ['', ''],
])('the override of "%s" is found under "%s"', (slug, key) => {
  expect(removeDetailCampaignId(slug)).toBe(key);
});
