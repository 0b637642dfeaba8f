import { screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CreditRepaymentDetailsDocument } from '#/domain/credit/repayment/repayment.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { StatementCard } from './StatementCard';

const bank = withLocalBank();

test('hidden balances hide what is owed on the credit line, too', async () => {
  const store = await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: CreditRepaymentDetailsDocument });
  if (!data?.creditAccount) throw new Error('Ada has a credit line.');
  const card = {
    account: data.creditAccount,
    statement: data.creditAccountStatement,
    due: { state: 'DUE', daysLeft: 9, daysPastDue: 0, isDPDBlocked: false },
  } as const;

  const { rerender } = await renderWithApp(<StatementCard {...card} isHidden={false} />, { store });
  expect(screen.queryAllByText(/\d\.\d\d/).length).toBeGreaterThan(0);
  await rerender(<StatementCard {...card} isHidden />);
  expect(screen.queryAllByText(/\d\.\d\d/)).toEqual([]);
});
