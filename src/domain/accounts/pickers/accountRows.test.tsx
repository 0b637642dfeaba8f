/*
 * Tests the rows and the drawer in which accounts are shown and chosen, by the text that ends up
 * on screen. Time left comes first, with a fixed start and then with a moving clock. After that
 * come the progress ratio, the masking of figures and the order in which a row is read. The last
 * test opens the drawer and presses each account in it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AccountStatus } from '#/core/graphql/schema.generated';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { testGoal } from '../testAccounts';
import { AccountItemBase } from './AccountItemBase';
import { DaysLeft } from './DaysLeft';
import { getProgressRatio } from './getProgressRatio';
import { RowNote } from './RowNote';
import { SelectAccountDrawer } from './SelectAccountDrawer';
import { SubAccountItem } from './SubAccountItem';
import { ZuzuvOvuvAccountItem } from './ZuzuvOvuvAccountItem';

// Hours are rounded to the nearest, so 20 minutes make 0 and 23.5 hours make 24. From 24 hours on,
// days follow the calendar in Hong Kong: the start is 20:00 there, so 28 hours later it is
// midnight two dates on, and a minute less is still the next day.
test.each([
  [-1, 'Date passed'],
  [0, 'Date passed'],
  [20, '0 h left'],
  [23.5 * 60, '24 h left'],
  [24 * 60, '1 day left'],
  // To the last minute of the next day, and into the one after.
  [28 * 60 - 1, '1 day left'],
  [28 * 60, '2 days left'],
])('%d minutes before its date a goal says "%s"', async (minutes, text) => {
  // New York changes its clocks in the night that follows.
  const startDate = new Date('2026-03-07T12:00:00Z');
  await renderWithApp(<DaysLeft startDate={startDate} endDate={new Date(startDate.getTime() + minutes * 60_000)} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a list that stays open counts on at midnight', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-31T23:57:00+08:00') });
  await renderWithApp(<DaysLeft endDate="2027-01-10T12:00:00+08:00" />);
  expect(screen.getByText('10 days left')).toBeOnTheScreen();
  // Moves from 23:57 to 00:03 in Hong Kong without a new render from here, so the component itself
  // has to notice the new day.
  await passTime(6 * 60_000);
  expect(screen.getByText('9 days left')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('progress needs a target, but not money', () => {
  expect([
    getProgressRatio(50, 200),
    getProgressRatio(0, 200),
    getProgressRatio(50, 0),
    getProgressRatio(null, 200),
  ]).toEqual([0.25, 0, undefined, undefined]);
});

test('hidden balances hide the target and the HKD equivalent too', async () => {
  await renderWithApp(
    <>
      <SubAccountItem title="Trip" balance={50} targetAmount={200} currency="HKD" hasHiddenAccountBalance />
      <ZuzuvOvuvAccountItem denomination="USD" balance={10} hkdEquivBalance={78} hasHiddenAccountBalance />
    </>,
  );
  expect(screen.getByText('of ***')).toBeOnTheScreen();
  // No digit at all may be left, which covers 50, 200, 10 and 78 in one check.
  expect(screen.queryByText(/\d/)).toBeNull();
});

test('of two amounts in one row, each is read out after its own name', async () => {
  const [titleDescription, amountDescription] = ['Left', '30 HKD'].map((text) => <RowNote key={text}>{text}</RowNote>);
  await renderWithApp(
    <AccountItemBase
      title="Spent"
      titleDescription={titleDescription}
      balance={-12}
      currency="HKD"
      amountDescription={amountDescription}
      namesBothAmounts
      onPress={jest.fn()}
    />,
  );
  // `\s` also accepts a no-break space between figure and currency.
  expect(screen.getByRole('button')).toHaveTextContent(/Spent-12.00\sHKDLeft30 HKD/);
});

test('the picker lets only an open account with enough money be chosen, and says why of the others', async () => {
  const onSelect = jest.fn();
  const accounts = [
    testGoal('Poor', 5),
    testGoal('Pending', 500, AccountStatus.AccountStatusPending),
    testGoal('Rich', 500),
  ];
  await renderWithApp(
    <SelectAccountDrawer
      accounts={accounts}
      isAccountDisabled={({ totalBalanceInHKD }) => totalBalanceInHKD < 100}
      onSelect={onSelect}
      testID="field"
    />,
  );
  await fireEvent.press(screen.getByTestId('field'));

  const [poor, pending] = await screen.findAllByRole('radio');
  expect(poor).toHaveTextContent(/Not enough money/);
  expect(pending).toHaveTextContent(/Opening/);
  // With 500 it passes the caller's limit of 100, so its status alone is what bars it.
  expect(pending).not.toHaveTextContent(/Not enough money/);

  // The account that may be chosen is pressed last, so an earlier press that got through would
  // show as an additional call.
  for (const name of ['Poor', 'Pending', 'Rich']) await fireEvent.press(screen.getByText(name));
  expect(onSelect.mock.calls).toEqual([[accounts[2]]]);
});
