/*
 * Checks, against a local bank, that a campaign once joined counts as joined wherever the app
 * shows it, even when the lists can no longer be read. Each test binds a customer from the cast,
 * injects faults through the practice client, and watches pages or hooks that share one store.
 * Whether the fault comes before or after the first read decides what is tested: knowledge kept
 * after joining, or caution when nothing was ever read.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { setIsPCLOEnrolled } from '#/domain/customer/customerSlice';
import { useJoinCampaign } from '#/domain/rewards/campaigns/registration/useJoinCampaign';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { FeeWaiverCampaignDetailScreen } from '#/screens/cards/feeWaiver/FeeWaiverCampaignDetailScreen';
import { useRewards } from '#/screens/discover/home/useRewards';
import { CumulativeSpendCampaignDetailScreen } from '#/screens/rewards/campaigns/cumulativeSpend/CumulativeSpendCampaignDetailScreen';
import { useEnrollCampaign } from '#/screens/rewards/campaigns/cumulativeSpend/useEnrollCampaign';
import {
  ZephyrCashbackCampaignDetailScreen,
  ZephyrInvestmentCampaignDetailScreen,
} from '#/screens/rewards/zephyr/campaigns/campaignScreens';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import type { CastName } from '../../bank/customer/cast.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';

const bank = withLocalBank();
const Stack = createNativeStackNavigator<{ Pages: { campaignId: string } }>();
/**
 * Upper limit for a wait that depends on answers from the bank; a wait ends as soon as its
 * condition holds.
 */
const PATIENCE = { timeout: 10_000 };

// The faults live in the bank and are set for 99 times, so without this they would reach into the
// next test.
afterEach(() => createPracticeClient(bank.url).clearFaults());

/**
 * Puts two copies of a page on one route, with the same params and store. One can be pressed while
 * the other shows whether the news reaches a page that did nothing. The cast is needed because the
 * pages in the tables have different prop types.
 */
async function openTwice(customer: CastName, campaignId: string, page: unknown) {
  const Page = page as ComponentType<object>;
  const store = await bindAs(bank, customer);
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Pages" initialParams={{ campaignId }}>
          {(props) => (
            <>
              <Page {...props} />
              <Page {...props} />
            </>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
}

// The pages that stand open hear of it meanwhile.
const failToRead = (operation: string) =>
  act(() => createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 99 }));

// Each row names the query to break for its page, so that the joined state cannot come from
// reading that list again.
test.each([
  ['waiver-overseas', FeeWaiverCampaignDetailScreen, 'GetCustomerRewardCampaigns'],
  ['season-spend', CumulativeSpendCampaignDetailScreen, 'CumulativeSpendCampaignsWithProgress'],
  ['miles-first-flight', ZephyrCashbackCampaignDetailScreen, 'ZephyrCashbackCampaigns'],
  ['miles-invest-monthly', ZephyrInvestmentCampaignDetailScreen, 'ZephyrInvestmentCampaigns'],
])('every page of %s knows that it was joined while the list cannot be read', async (campaignId, page, operation) => {
  await openTwice('carmen', campaignId, page);
  // A button counts only when it is not busy, so one that is still submitting satisfies neither
  // wait.
  const find = (name: RegExp, disabled: boolean) => screen.queryAllByRole('button', { name, disabled, busy: false });
  await waitFor(() => expect(find(/^Join/, false)).toHaveLength(2), PATIENCE);
  await failToRead(operation);
  // Only the first page's button is pressed, yet both must turn into a disabled “You’ve joined”.
  const [join] = find(/^Join/, false);
  if (join) await act(() => fireEvent.press(join));
  await waitFor(() => expect(find(/^You’ve joined/, true)).toHaveLength(2), PATIENCE);
});

// Here the fault is set before the pages open, so they have no earlier list to fall back on. They
// must offer a retry, since a Join button would claim something they do not know.
test.each([
  ['waiver-cash', FeeWaiverCampaignDetailScreen, 'GetCustomerRewardCampaigns'],
  ['monthly-spend', CumulativeSpendCampaignDetailScreen, 'CumulativeSpendCampaignsWithProgress'],
])('nobody is asked to join %s again because the list could not be read', async (campaignId, page, operation) => {
  await failToRead(operation);
  await openTwice('ada', campaignId, page);
  expect(await screen.findAllByRole('button', { name: 'Try again' }, PATIENCE)).toHaveLength(2);
});

/**
 * Joins the three hooks in one component, so that the count and both ways of joining are seen
 * through a single result.
 */
const useDiscover = () => ({
  ...useRewards(),
  ...useEnrollCampaign('season-spend', () => undefined),
  joining: useJoinCampaign(() => undefined),
});

// The second column lists the operations that get a fault of kind 'lost' on top of the unreadable
// list; grace has none, daniel has two.
test.each([
  ['grace', []],
  ['daniel', ['RegisterInvitationCodes', 'EnrollPromoCampaign']],
] as const)(
  'Discover no longer counts what %s joined with the list out of reach and %j unanswered',
  async (name, lost) => {
    const { result } = await renderHookWithApp(useDiscover, { store: await bindAs(bank, name) });
    // The content opens with two asterisks and a count that is not zero. Skipping the asterisks
    // lets parseInt read up to the first non-digit, so “**7 …” gives 7.
    await waitFor(() => expect(result.current.content).toMatch(/^\*\*[1-9]/), PATIENCE);
    const count = Number.parseInt(result.current.content.slice(2), 10);
    await failToRead('GetPersonalizedCampaignSlugs');
    for (const operation of lost) await createPracticeClient(bank.url).addFault({ kind: 'lost', operation });

    await act(() => result.current.joining.submit(['TREATS']));
    // The asterisks before and the space after pin the whole number. Starting from 7, joining
    // TREATS must give “**6 ” and enrolling in season-spend “**5 ”.
    await waitFor(() => expect(result.current.content).toContain(`**${count - 1} `), PATIENCE);
    await act(() => result.current.enrollCampaign());
    await waitFor(() => expect(result.current.content).toContain(`**${count - 2} `), PATIENCE);
  },
);

test('a login without an answer makes no stranger of a KivPicks member', async () => {
  const store = await bindAs(bank, 'carmen');
  // Sets the stored flag to no, so the hook has to find out about the membership in another way.
  store.dispatch(setIsPCLOEnrolled(false));
  const { result } = await renderHookWithApp(useIsKivPicksMember, { store });
  await waitFor(() => expect(result.current).toBe(true), PATIENCE);
});
