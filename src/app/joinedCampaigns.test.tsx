import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { FeeWaiverCampaignDetailScreen } from '#/screens/cards/feeWaiver/FeeWaiverCampaignDetailScreen';
import { CumulativeSpendCampaignDetailScreen } from '#/screens/rewards/campaigns/cumulativeSpend/CumulativeSpendCampaignDetailScreen';
import {
  ZephyrCashbackCampaignDetailScreen,
  ZephyrInvestmentCampaignDetailScreen,
} from '#/screens/rewards/zephyr/campaigns/campaignScreens';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../bank/practice/client.ts';

const bank = withLocalBank();
const Stack = createNativeStackNavigator<{ Pages: { campaignId: string } }>();
const PATIENCE = { timeout: 10_000 };

test.each([
  ['waiver-overseas', FeeWaiverCampaignDetailScreen, 'GetCustomerRewardCampaigns'],
  ['season-spend', CumulativeSpendCampaignDetailScreen, 'CumulativeSpendCampaignsWithProgress'],
  ['miles-first-flight', ZephyrCashbackCampaignDetailScreen, 'ZephyrCashbackCampaigns'],
  ['miles-invest-monthly', ZephyrInvestmentCampaignDetailScreen, 'ZephyrInvestmentCampaigns'],
])('every page of %s knows that it was joined while the list cannot be read', async (campaignId, page, operation) => {
  const Page = page as unknown as ComponentType<object>;
  const store = await bindAs(bank, 'carmen');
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
  const find = (name: RegExp, disabled: boolean) => screen.queryAllByRole('button', { name, disabled, busy: false });
  await waitFor(() => expect(find(/^Join/, false)).toHaveLength(2), PATIENCE);
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 99 });
  const [join] = find(/^Join/, false);
  if (join) await fireEvent.press(join);
  await waitFor(() => expect(find(/^You’ve joined/, true)).toHaveLength(2), PATIENCE);
});
