import { ApolloLink, Observable } from '@apollo/client';
import { fireEvent, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { EarlyRepaymentJourney } from './EarlyRepaymentJourney';
import * as quotes from './useEarlyRepaymentQuote';
import * as repayments from './useRepayEarly';

test.each([
  ['the main account', 'Main account', 'main'],
  ['the credit line', 'Kiv Credit', undefined],
])('a loan is repaid from %s when that is chosen', async (_, choice, fromAccountId) => {
  apolloClient.setLink(new ApolloLink(() => new Observable(() => {})));
  const submit = jest.fn();
  const idle = { isSubmitting: false, page: undefined, retry() {}, showEarlier() {}, dismissEarlier() {} };
  jest.spyOn(repayments, 'useRepayEarly').mockReturnValue({ ...idle, submit });
  const data = {
    ...{ remainingAmount: 900, feeAmount: 10, totalAmount: 910, interestSaved: 5, isCheaperToKeep: false },
    mainAccountId: 'main',
  };
  jest
    .spyOn(quotes, 'useEarlyRepaymentQuote')
    .mockReturnValue({ data, isLoading: false, hasError: false, error: undefined, refetch: async () => {} });
  const look = {
    title: 'loanOnCard.cashLoc.earlyRepaymentPending.title',
    closedSuffix: 'lending.earlyRepayment.closed.title',
    feeTitle: 'lending.earlyRepayment.oneTimeFee',
  } as const;
  await renderWithApp(<EarlyRepaymentJourney locId="loan" name="Sofa" transactionCurrency="HKD" look={look} />);

  await fireEvent.press(screen.getByRole('radio', { name: new RegExp(choice) }));
  await fireEvent.press(screen.getByText('Next'));
  const button = await screen.findByText('Repay now');
  expect(screen.queryAllByText(/You pay interest on the total/)).toHaveLength(fromAccountId ? 0 : 1);
  await fireEvent.press(button);
  expect(submit.mock.calls).toEqual([[{ locId: 'loan', totalAmount: 910, fromAccountId }]]);
});
