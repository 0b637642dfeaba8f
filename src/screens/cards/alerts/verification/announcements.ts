import type { ServerEvent } from '#/core/events/ServerEvent';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { askByItself } from '#/designKit/modal/askByItself';
import { setRdxTransactions } from '#/domain/cards/cardsSlice';
import { isAppUseRestrictedSelector } from '#/domain/customer/selectors';

type Facts = Partial<
  Record<
    | 'customerId'
    | 'transactionId'
    | 'merchantName'
    | 'merchantCategoryCode'
    | 'panLast4'
    | 'transactionCurrency'
    | 'transactionTimestamp'
    | 'validUntil',
    string
  >
> & { stepUpRequestId: string };

export type VerificationParams = Facts & { transactionAmount?: number };
type Announcement = Facts & { parsedTransactionAmount?: string };

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    InitiateActionVerificationEvent: Announcement;
  }
}

export function toVerificationParams({ parsedTransactionAmount = '', ...facts }: Announcement): VerificationParams {
  const amount = Number.parseFloat(parsedTransactionAmount);
  if (Number.isNaN(amount))
    Logger.warn('invalid amount of RDX', {}, { squad: Squad.CARDS, journey: Journey.RDX_VERIFICATION });
  return { ...facts, transactionAmount: Number.isNaN(amount) ? undefined : amount };
}

export const rememberVerification =
  (stepUpRequestId: string): AppThunk =>
  (dispatch, getState) =>
    void dispatch(setRdxTransactions([...new Set([...getState().cards.rdxTransactions, stepUpRequestId])]));

export const initiateActionVerificationHandler =
  ({ payload }: ServerEvent<'InitiateActionVerificationEvent'>): AppThunk =>
  (dispatch, getState) => {
    if (!payload?.stepUpRequestId) return;
    const { stepUpRequestId } = payload;
    // The home screen puts it up once the mandatory task is done, or the call that shows who the customer is.
    const isDue = () =>
      !getState().cards.rdxTransactions.includes(stepUpRequestId) &&
      !isAppUseRestrictedSelector(getState()) &&
      NavigationService.canOpen(Routes.RdxOobVerification);
    askByItself(isDue, () => {
      dispatch(rememberVerification(stepUpRequestId));
      // A request that is on the screen keeps its place under the new one.
      NavigationService.push(Routes.RdxOobVerification, toVerificationParams(payload));
    });
  };
