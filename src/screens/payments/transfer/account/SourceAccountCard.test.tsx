/*
 * Checks the account card when no account can be chosen. It renders one disabled main account with
 * nothing selected and expects the card to fall back to it, name and zero balance included,
 * instead of staying blank.
 */
import { screen } from '@testing-library/react-native';
import { AccountStatus, PaymentCurrency } from '#/core/graphql/schema.generated';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { renderWithApp } from '#testing/renderWithApp';
import { SourceAccountCard } from './SourceAccountCard';

test('who has nothing yet still sees which account is short', async () => {
  // A zero total and no currency balances must still come out as "0.00 HKD".
  const account: SourceAccount = {
    __typename: 'MainAccount',
    id: 'main',
    status: AccountStatus.AccountStatusOpen,
    totalBalanceInHKD: 0,
    currencyBalances: [],
  };
  await renderWithApp(
    <SourceAccountCard
      options={[{ account, isDisabled: true }]}
      selected={undefined}
      currency={PaymentCurrency.Hkd}
      onSelect={jest.fn()}
    />,
  );
  expect(screen.getByText('From Main account')).toBeOnTheScreen();
  expect(screen.getByText('0.00 HKD available')).toBeOnTheScreen();
});
