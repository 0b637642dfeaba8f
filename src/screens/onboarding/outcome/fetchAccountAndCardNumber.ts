/*
 * Fetches the account number, card number, credit limits and latest credit application in one
 * query and spreads them over the account, card and credit state. All writing comes after the
 * single await, so a failed query leaves the earlier values in place.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { setMainAccountNumber } from '#/domain/accounts/depositsSlice';
import { setMainCardNumber } from '#/domain/cards/cardsSlice';
import { parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { setCreditLimit, setCreditStatus } from '#/domain/credit/creditSlice';
import { AccountAndCardNumberDocument } from './outcome.generated';

const { Accepted, Rejected } = AccountApplicationStatus;

/** Loads what the new customer is shown first: their numbers, and the decision on their credit. */
export const fetchAccountAndCardNumber =
  (isShown = () => true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // With this error policy a GraphQL error rejects the promise, so callers can catch it and try
    // again.
    const { data } = await apolloClient.query({
      query: AccountAndCardNumberDocument,
      fetchPolicy: 'network-only',
      errorPolicy: 'none',
    });
    // Asked only once the answer is in, as the caller may have lost interest meanwhile.
    if (!isShown()) return;
    const { accountNumber, cardNumber, creditLimit, creditLimitAfterCardActivation } = data.accountAndCardNumber;
    const status = parseLatestCreditApplication(data.customer.creditAccountApplications)?.status;

    dispatch(setMainAccountNumber(accountNumber));
    dispatch(setMainCardNumber(cardNumber));
    // Null stands for no decision yet, be it another status or no application at all.
    dispatch(setCreditStatus(status === Accepted || status === Rejected ? status : null));
    dispatch(setCreditLimit({ creditLimit: creditLimit ?? 0, creditLimitAfterCardActivation }));
  };
