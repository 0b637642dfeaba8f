import { screen } from '@testing-library/react-native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { ExchangeReminderCard } from './reminderCards';

it.each([
  ['pounds, which can’t be sent as they are', CurrencyCode.GBP, true],
  ['renminbi, which cost less to send when they are bought first', CurrencyCode.CNY, false],
  ['Hong Kong dollars', CurrencyCode.HKD, false],
])('whoever buys %s reads the right thing about sending them abroad', async (_, buyCurrency, keepsDollars) => {
  await renderWithApp(<ExchangeReminderCard buyCurrency={buyCurrency} />);
  expect(screen.queryByText(/send [A-Z]{3} there, keep Hong Kong dollars/) !== null).toBe(keepsDollars);
});
