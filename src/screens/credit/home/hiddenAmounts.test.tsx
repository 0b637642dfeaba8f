import { screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CreditRepaymentDetailsDocument } from '#/domain/credit/repayment/repayment.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { CreditBalancesWithBar } from './CreditBalancesWithBar';
import { StatementCard } from './StatementCard';

const bank = withLocalBank();

test('hidden balances hide what is owed on the credit line, too', async () => {
  const store = await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: CreditRepaymentDetailsDocument });
  if (!data?.creditAccount) throw new Error('Ada has a credit line.');
  const account = data.creditAccount;
  const due = { state: 'OVERDUE', daysLeft: 0, daysPastDue: 9, overduePart: 76.5, isDPDBlocked: false } as const;
  const cards = (isHidden: boolean) => (
    <>
      <CreditBalancesWithBar account={account} isHidden={isHidden} />
      <StatementCard account={account} statement={data.creditAccountStatement} due={due} isHidden={isHidden} />
    </>
  );

  const { rerender } = await renderWithApp(cards(false), { store });
  expect(screen.queryAllByText(/\d\.\d\d/).length).toBeGreaterThan(0);
  await rerender(cards(true));
  expect(screen.queryAllByText(/\d\.\d\d/)).toEqual([]);
});
