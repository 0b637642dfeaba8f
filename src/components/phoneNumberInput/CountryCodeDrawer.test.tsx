import { fireEvent, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { CountryCodeDrawer } from './CountryCodeDrawer';

test('missing countries are asked for, and again after a failure only when the customer says so', async () => {
  const query = jest.spyOn(apolloClient, 'query').mockRejectedValue(new Error('offline'));
  await renderWithApp(<CountryCodeDrawer isVisible selectedCode="+852" onSelect={() => {}} onDismiss={() => {}} />);
  const retry = await screen.findByText('Try again');
  expect(query).toHaveBeenCalledTimes(1);

  await fireEvent.press(retry);
  await screen.findByText('Try again');
  expect(query).toHaveBeenCalledTimes(2);
});
