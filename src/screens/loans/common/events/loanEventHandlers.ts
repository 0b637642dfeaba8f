import type { UnknownAction } from '@reduxjs/toolkit';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { CashLoanApplicationRejectionReason, LoanStatusV2 } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import {
  type LoanOfferCreatedInfo,
  setFirstInstalmentDate,
  setIsLoadingApi,
  setIsLoanUnderVerification,
  setLoanOfferCreated,
  setLoanStatus,
  setLocId,
  setRepaidEarlyRepaymentDate,
} from '../state/cashLoanSlice';
import { offerFieldsOf } from './refetchLoanHubQueries';

type Setup = { locId?: string; firstInstalmentDate?: string; statusV2?: LoanStatusV2 };
type Undecided = { locId?: string; rejectionReason?: CashLoanApplicationRejectionReason };
type Closed = { loanId?: string; lastModifiedDate?: string; statusV2?: LoanStatusV2 };
type Offered = Omit<LoanOfferCreatedInfo, 'originationLoanId'> & { originationLoanId?: string | null };

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    CashLoanSetupEvent: Setup;
    SplitPurchaseLoanSetupEvent: Setup;
    SplitStatementLoanSetupEvent: Setup;
    CashLoanRejectedEvent: Undecided;
    SplitPurchaseLoanRejectedEvent: Undecided;
    SplitStatementLoanRejectedEvent: Undecided;
    LoanUnderVerificationEvent: Undecided;
    SplitPurchaseLoanPendingTransactionSettledEvent: Undecided;
    CashLoanEarlyRepaymentClosedEvent: Closed;
    SplitPurchaseLoanEarlyRepaymentClosedEvent: Closed;
    MerchantInstalmentEarlyRepaymentClosedEvent: Closed;
    CashLoanEarlyRepaymentRejectedEvent: Closed;
    SplitPurchaseLoanEarlyRepaymentRejectedEvent: Closed;
    MerchantInstalmentEarlyRepaymentRejectedEvent: Closed;
    LoanOfferCreatedEvent: Offered;
  }
}

type Delivered<Payload> = { payload?: Payload | null };

/** While the slice waits for one loan, an event about another decides nothing. */
const write =
  (loanId: string | undefined, actions: readonly UnknownAction[]): AppThunk<void> =>
  (dispatch, getState) => {
    const { loanStatus, locId } = getState().cashLoan;
    if (loanStatus === LoanStatusV2.Submitted && locId !== null && loanId !== locId) return;
    for (const action of actions) dispatch(action);
  };

const settle = (loanId: string | undefined, ...actions: UnknownAction[]) =>
  write(loanId, [...actions, setIsLoadingApi(false)]);

export const cashLoanRejectedHandler =
  ({ payload }: Delivered<Undecided>): AppThunk<void> =>
  (dispatch, getState) => {
    const isOfferComing =
      isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags)('loan_offer_v2') &&
      payload?.rejectionReason === CashLoanApplicationRejectionReason.FicoSoftReject;
    const rejected = setLoanStatus(LoanStatusV2.Rejected, payload?.rejectionReason);
    dispatch(write(payload?.locId, [rejected, setLocId(null), setIsLoadingApi(isOfferComing)]));
  };

export function loanOfferCreatedHandler({ payload }: Delivered<Offered>) {
  if (!payload) return undefined;
  const { offerId, origin, customerId, creditAccountId, originationLoanId } = payload;
  const offer = { offerId, origin, customerId, creditAccountId, ...(originationLoanId && { originationLoanId }) };
  return settle(originationLoanId ?? undefined, setLoanOfferCreated(offer));
}

export const loanOfferUpdatedHandler = (): AppThunk<void> => (_, getState) =>
  invalidateCacheAndRefetchQueries(offerFieldsOf(isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags)));

export function cashLoanEarlyRepaymentClosedHandler({ payload }: Delivered<Closed>) {
  const { loanId, lastModifiedDate, statusV2 } = payload ?? {};
  if (!loanId || !lastModifiedDate || !statusV2) return undefined;
  return settle(loanId, setLocId(loanId), setRepaidEarlyRepaymentDate(lastModifiedDate), setLoanStatus(statusV2));
}
export const merchantInstalmentEarlyRepaymentClosedHandler = cashLoanEarlyRepaymentClosedHandler;
export const splitPurchaseLoanEarlyRepaymentClosedHandler = cashLoanEarlyRepaymentClosedHandler;

export const cashLoanEarlyRepaymentRejectedHandler = ({ payload }: Delivered<Closed>) =>
  settle(payload?.loanId, setLoanStatus(LoanStatusV2.Rejected));
export const splitPurchaseLoanEarlyRepaymentRejectedHandler = cashLoanEarlyRepaymentRejectedHandler;
export const merchantInstalmentEarlyRepaymentRejectedHandler = cashLoanEarlyRepaymentRejectedHandler;

export function cashLoanSetupHandler({ payload }: Delivered<Setup>) {
  const { locId, firstInstalmentDate, statusV2 } = payload ?? {};
  if (!locId || !firstInstalmentDate || !statusV2) return undefined;
  return settle(locId, setLocId(locId), setFirstInstalmentDate(firstInstalmentDate), setLoanStatus(statusV2));
}

export function splitPurchaseLoanSetupHandler({ payload }: Delivered<Setup>) {
  const { locId, firstInstalmentDate, statusV2 } = payload ?? {};
  if (!locId || !firstInstalmentDate || !statusV2) return undefined;
  // A date that cannot be read gives null, and does not keep the outcome back.
  const date = setFirstInstalmentDate(new Date(firstInstalmentDate).toJSON());
  return settle(locId, date, setLocId(locId), setLoanStatus(statusV2));
}
export const splitStatementLoanSetupHandler = splitPurchaseLoanSetupHandler;

export const splitPurchaseLoanRejectedHandler = ({ payload }: Delivered<Undecided>) =>
  settle(payload?.locId, setLoanStatus(LoanStatusV2.Rejected, payload?.rejectionReason));
export const splitStatementLoanRejectedHandler = splitPurchaseLoanRejectedHandler;

export const splitPurchaseLoanPendingTransactionSettledEventHandler = ({ payload }: Delivered<Undecided>) =>
  settle(payload?.locId, setLoanStatus(LoanStatusV2.PendingTransactionSettled));

export const loanUnderVerificationHandler = ({ payload }: Delivered<Undecided>) =>
  settle(payload?.locId, setIsLoanUnderVerification(true), setLoanStatus(LoanStatusV2.Verify));
