import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen } from '@testing-library/react-native';
import { InvestmentPermission, InvestmentPermissionBlockReason as Reason } from '#/core/graphql/schema.generated';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { setPermissionBlocks } from '../../state/investmentsSlice';
import { makeAvailableItem } from '../mockIpoItems';
import { InvestmentsIpoDetailScreen } from './InvestmentsIpoDetailScreen';
import * as detail from './useIpoDetail';

const Stack = createNativeStackNavigator<{ InvestmentsIpoDetail: { ipoId: string } }>();

test.each([
  [Reason.ConsentWithdrawn, 'You’ve withdrawn your consent'],
  [Reason.UsTaxpayer, 'You can no longer buy investments'],
  [Reason.InvestmentObjectivePreserveCapitalWithNoLoss, 'You can’t buy for now'],
])('whoever may buy nothing more (%s) reads why, and is not asked to apply', async (reasonCode, title) => {
  const ipoDetail = makeAvailableItem(1);
  const rest = {
    isLoading: false,
    hasScreenError: false,
    refresh: { isRefetching: false, refetchQueries: jest.fn() },
  };
  jest.spyOn(detail, 'useIpoDetail').mockReturnValue({ ...rest, ipoDetail, refetch: jest.fn() } as never);
  const store = createTestStore();
  const page = (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="InvestmentsIpoDetail"
          component={InvestmentsIpoDetailScreen}
          initialParams={{ ipoId: ipoDetail.ipo.id }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );

  const open = await renderWithApp(page, { store });
  expect(screen.getByText('Apply')).toBeOnTheScreen();
  await open.unmount();
  store.dispatch(setPermissionBlocks([{ permissionName: InvestmentPermission.MfBuy, reasonCode }]));
  await renderWithApp(page, { store });
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryByText('Apply')).not.toBeOnTheScreen();
});
