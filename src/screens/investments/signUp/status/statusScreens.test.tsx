/*
 * Renders the status screen against a fake Apollo link and follows one document from requested to
 * received, then through a failed refresh. The test changes a variable between pulls, and the link
 * reads it anew for each request. This covers the path from the pull, through the queries, to the
 * text on screen.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { setAccountId, setAccountStatus } from '../../state/investmentsSlice';
import { InvestmentsSignupStatusScreen } from './statusScreens';

/**
 * Jest hoists mock factories above the imports and lets them refer to outer variables whose names
 * start with mock, so the prefix has to stay.
 */
let mockPull: () => Promise<unknown>;
// Replaces the pull gesture with a function the test can call. It is captured again on each
// render, so it holds the current refetch callbacks, and it rejects as soon as one of them does.
jest.mock('#/components/cardPage/CardsPage', () => ({
  CardsPage: ({ onPullToRefresh, children }: { onPullToRefresh: (typeof mockPull)[]; children: unknown }) => {
    mockPull = () => Promise.all(onPullToRefresh.map((refetch) => refetch()));
    return children;
  },
}));

test('pulling an application’s progress shows which documents have come, and stays when the bank is away', async () => {
  const status = InvestmentAccountStatus.Pending;
  // Undefined stands for a bank that can't be reached.
  let documentStatus: string | undefined = 'REQUESTED';
  apolloClient.setLink(
    new ApolloLink(
      () =>
        new Observable((observer) => {
          if (!documentStatus) return observer.error(new Error('The bank is away.'));
          const document = { __typename: 'Document', type: 'ADDRESS_PROOF', updatedAt: '2027-03-01T10:00:00Z' };
          const investmentAccount = {
            ...{ __typename: 'InvestmentAccount', id: 'account', status, usTrading: true },
            ...{ acknowledgedOnboarding: false, hkidrConsentRevoked: false },
          };
          // One answer serves the account query and the documents query alike.
          const data = {
            customer: { __typename: 'Customer', id: 'ada', investmentAccount },
            investmentAccountAdditionalDocuments: [{ ...document, status: documentStatus }],
            investmentAccountStatements: [],
          };
          observer.next({ data });
          observer.complete();
        }),
    ),
  );
  const store = createTestStore();
  // Without an account id the screen skips the documents query and shows no progress.
  store.dispatch(setAccountId('account'));
  store.dispatch(setAccountStatus(status));
  await renderWithApp(<InvestmentsSignupStatusScreen />, { store });
  expect(await screen.findByText('Proof of address needed')).toBeOnTheScreen();

  documentStatus = 'RECEIVED';
  await act(() => mockPull());
  expect(screen.getByText('Proof of address received')).toBeOnTheScreen();

  documentStatus = undefined;
  // The failure reaches the caller of the pull, yet the documents loaded before it must remain
  // visible.
  await act(() => expect(mockPull()).rejects.toThrow('The bank is away.'));
  expect(screen.getByText('Proof of address received')).toBeOnTheScreen();
});
