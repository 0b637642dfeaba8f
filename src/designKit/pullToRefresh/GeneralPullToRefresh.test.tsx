import { act, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { getFeatures, registerFeatures } from '#/core/features/registry';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { GeneralPullToRefresh } from './GeneralPullToRefresh';

const page = (enabled: boolean) => (
  <GeneralPullToRefresh enabled={enabled}>
    <ScrollView testID="page" />
  </GeneralPullToRefresh>
);

test('a second pull starts no second refetch, and the plan is reloaded after each', async () => {
  let finish = () => {};
  const refetch = jest.spyOn(apolloClient, 'refetchObservableQueries').mockReturnValue(
    new Promise((resolve) => {
      finish = () => resolve([]);
    }),
  );
  const reloadPlan = jest.fn();
  await renderWithApp(page(true));
  registerFeatures([{ name: 'plan', fetchKivPlusInfo: async () => () => reloadPlan }, ...getFeatures()]);
  const pull = () => act(async () => screen.getByTestId('page').props.refreshControl.props.onRefresh());

  await pull();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(reloadPlan).not.toHaveBeenCalled();

  await pull();
  await act(async () => finish());
  expect(refetch).toHaveBeenCalledTimes(1);
  expect(reloadPlan).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('switched off, the page has no refresh gesture', async () => {
  await renderWithApp(page(false));
  expect(screen.getByTestId('page').props.refreshControl).toBeUndefined();
});
