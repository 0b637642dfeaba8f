/*
 * Checks the miles campaigns against a local practice bank, with real queries and no mocked
 * answers. Faults added to the bank make chosen operations fail, and its clock can be moved ahead.
 * The tests cover recovery after failed texts, a newly joined campaign showing at once, and a
 * campaign that has ended.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { ZephyrInvestmentCampaignDetailScreen } from './campaignScreens';
import { enrolInZephyrCampaign } from './enrolInZephyrCampaign';
import { useEnrolledZephyrCampaigns, useEnrolledZephyrInvestmentsCampaigns } from './useEnrolledZephyrCampaigns';

const bank = withLocalBank();
/**
 * The detail screen takes its campaign id from the route, so the last test mounts it in a real
 * navigator.
 */
const Stack = createNativeStackNavigator<{ ZephyrInvestmentCampaignDetailScreen: { campaignId: string } }>();
/** The day after the last one of the monthly campaign. */
const DAYS = 81;

test('another try also reads the texts, without which no campaign shows', async () => {
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'ZephyrProgressContent', times: 2 });
  const { result } = await renderHookWithApp(useEnrolledZephyrCampaigns, { store: await bindAs(bank, 'ada') });
  // The campaigns themselves can be read, but without texts each is left out, so the list is
  // empty.
  await waitFor(() => expect(result.current).toMatchObject({ hasError: true, isLoading: false, zephyrCampaigns: [] }));
  // The combined refetch has to reach the texts query too, or the list would stay empty.
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.zephyrCampaigns).toHaveLength(4));
});

test.each([
  ['miles-first-flight', 'ZephyrCashbackCampaigns'],
  ['miles-invest-monthly', 'ZephyrInvestmentCampaigns'],
])('%s is among the joined ones at once, also while they cannot be read', async (campaignId, operation) => {
  const { result } = await renderHookWithApp(useEnrolledZephyrCampaigns, { store: await bindAs(bank, 'carmen') });
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, hasError: false }));
  // Added only after the first reading has succeeded, so the cache holds a list to which the
  // campaign can be added.
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 9 });
  // Calls the submission directly, with the campaign id doubling as the request id.
  await act(() => enrolInZephyrCampaign.send({ campaignId }, campaignId));
  // With the list unreadable, the campaign can only come from the cache update, which puts it
  // last.
  await waitFor(() => expect(result.current.zephyrCampaigns.at(-1)).toMatchObject({ campaignId }));
  // The tests share one bank, and unused faults would otherwise remain in it.
  await createPracticeClient(bank.url).clearFaults();
});

test('an investing campaign that is over promises no more miles', async () => {
  // The bank and the device must agree on the date, so both are moved by 81 days.
  await createPracticeClient(bank.url).advanceClock({ days: DAYS });
  // The clock alone: with the timers moved on too, the bank's answers would come too late.
  const now = Date.now;
  // Calls the saved function, since calling Date.now here would call the mock itself. The shift is
  // 81 × 24 × 3,600,000 = 6,998,400,000 milliseconds, and time still runs on from there.
  jest.spyOn(Date, 'now').mockImplementation(() => now() + DAYS * 24 * 3_600_000);
  const store = await bindAs(bank, 'ada');

  const { result } = await renderHookWithApp(useEnrolledZephyrInvestmentsCampaigns, { store });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // The monthly campaign is gone from the list, while the one still running remains.
  expect(result.current.campaigns.map(({ campaignId }) => campaignId)).toEqual(['miles-invest-always']);

  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="ZephyrInvestmentCampaignDetailScreen"
          component={ZephyrInvestmentCampaignDetailScreen}
          initialParams={{ campaignId: 'miles-invest-monthly' }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  // The detail page can still be opened for the ended campaign, but its button only states the
  // end.
  expect(await screen.findByRole('button', { name: 'This campaign has ended' })).toBeDisabled();
  expect(screen.queryByText('and earn 500 miles')).toBeNull();
});
