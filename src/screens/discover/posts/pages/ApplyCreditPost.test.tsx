/*
 * Mounts the credit post in a real navigation stack and closes the product while another screen
 * lies on top. This covers both outcomes: a post that was covered leaves the stack, and one opened
 * afterwards stays and points to the credit line.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { navigationRef } from '#/core/navigation/NavigationService';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { ApplyCreditPost } from './ApplyCreditPost';

const bank = withLocalBank();
const Stack = createNativeStackNavigator();
const Empty = () => null;

test('whoever applies above the post goes back to where it was found, and is led on to the application from then on', async () => {
  const store = await bindAs(bank, 'ben');
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Discover" component={Empty} />
        <Stack.Screen name="Post" component={ApplyCreditPost} />
        <Stack.Screen name="Application" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store },
  );
  // Push adds a new route each time, so the later post starts with fresh state.
  const open = (route: string) => act(() => navigationRef.dispatch(StackActions.push(route)));
  const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

  await open('Post');
  // Waits until the credit data is read, since the update below changes only what is cached.
  await screen.findByText('Apply now', {}, { timeout: 10_000 });
  await open('Application');
  expect(routes()).toEqual(['Discover', 'Post', 'Application']);
  // Stands in for an application by changing the cached answer.
  await act(() => {
    apolloClient.cache.updateQuery({ query: GetCreditAccountMetadataDocument }, (data) => {
      return data && { creditAccountMetadata: { ...data.creditAccountMetadata, hasPendingApplication: true } };
    });
  });
  // The post is removed from beneath the application, which stays on top.
  await waitFor(() => expect(routes()).toEqual(['Discover', 'Application']));

  // This one has never been covered, so it is not removed.
  await open('Post');
  await screen.findByText('Go to Kiv Credit');
});
