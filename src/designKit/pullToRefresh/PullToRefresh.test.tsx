import { act, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { type PullToRefreshQuery, usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { renderWithApp } from '#testing/renderWithApp';
import { PullToRefresh } from './PullToRefresh';

function Page({ refetchers }: { refetchers: PullToRefreshQuery[] }) {
  return (
    <PullToRefresh {...usePullToRefresh(refetchers)}>
      <ScrollView testID="page" />
    </PullToRefresh>
  );
}

test('a pull shows the wheel until its first failure, which it tells', async () => {
  let fail = () => {};
  const failing = new Promise((_, reject) => {
    fail = () => reject(new Error('offline'));
  });
  await renderWithApp(<Page refetchers={[undefined, () => failing, () => new Promise(() => {})]} />);

  await act(async () => screen.getByTestId('page').props.refreshControl.props.onRefresh());
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  await act(async () => fail());
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar', { includeHiddenElements: true })).toBeNull();
});
