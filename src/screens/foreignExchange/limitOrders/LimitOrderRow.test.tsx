/*
 * Renders a row for three order statuses and checks the note that each one shows.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { LimitOrderRow } from './LimitOrderRow';

// ACTIVE is matched by its opening words only, as a formatted date follows them.
test.each([
  ['ACTIVE', /^Open until/],
  ['EXPIRED', 'Expired'],
  ['CANCELLED', 'Cancelled'],
])('an order that is %s reads so in the list', async (status, note) => {
  const order = {
    ...{ id: 'order', status, expiry: '2027-01-31', inputType: 'BUY', targetRate: 7.7 },
    ...{ buyCurrency: 'USD', buyAmount: 100, sellCurrency: 'HKD', sellAmount: 770 },
  };
  // The cast lets this partial order stand in for the whole fragment.
  await renderWithApp(<LimitOrderRow order={order as never} />);
  expect(screen.getByText(note)).toBeOnTheScreen();
});
