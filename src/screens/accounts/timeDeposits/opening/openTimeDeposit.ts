import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { appEventTimeoutHandler } from '#/core/events/appEventTimeoutHandler';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import { isRefusal } from '#/core/submission/isRefusal';
import type { TimeDepositAccount } from '../useTimeDepositAccounts';
import type { DepositOrder } from './depositOrder';
import { OpenTimeDepositDocument, TimeDepositOfRequestDocument } from './opening.generated';

/** How long the customer is kept waiting for a decision, in milliseconds. */
const PATIENCE = 8000;

export const LOG_TAG = { squad: Squad.FX_AND_DEPOSITS, journey: Journey.TIME_DEPOSIT };

export const isDecided = ({ status }: TimeDepositAccount) => status !== TimeDepositAccountStatus.PendingOpening;

async function send(order: DepositOrder, requestId: string): Promise<TimeDepositAccount> {
  const { data } = await apolloClient.mutate({
    mutation: OpenTimeDepositDocument,
    variables: { input: { ...order, requestId } },
    context: { requestId },
  });
  if (!data?.openTimeDeposit) throw new AppError(FrontendErrorCodes.MissingRequiredData);
  return data.openTimeDeposit;
}

/** Nothing when the bank has no such deposit, or cannot be reached. Neither proves that there will be none. */
export async function findDeposit(requestId: string): Promise<TimeDepositAccount | undefined> {
  try {
    const { data } = await apolloClient.query({
      query: TimeDepositOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return data?.timeDepositOfRequest ?? undefined;
  } catch (error) {
    Logger.warn(error, { requestId }, LOG_TAG);
    return undefined;
  }
}

/** An event may be about any of the customer's deposits, so each is a reason to ask about this request. */
const waitForDecision = (requestId: string) =>
  appEventTimeoutHandler({
    eventType: Event.TimeDepositAccountUpdatedEvent,
    threshold: PATIENCE,
    async handler() {
      const deposit = await findDeposit(requestId);
      return { continueSubscriptionAndIgnoreResult: !deposit || !isDecided(deposit), result: deposit };
    },
  });

/**
 * Resolves with the deposit as the bank has it: opened, rejected, or still pending after the wait.
 * Rejects with the bank's refusal, or with whatever kept its answer away.
 */
export const openTimeDeposit =
  (order: DepositOrder, requestId: string): AppThunk<Promise<TimeDepositAccount>> =>
  async (dispatch) => {
    const decision = dispatch(waitForDecision(requestId));

    const deposit = await send(order, requestId).catch(async (error: unknown) => {
      const takenOn = isRefusal(error) ? undefined : await findDeposit(requestId);
      if (!takenOn) throw error;
      return takenOn;
    });

    return isDecided(deposit) ? deposit : ((await decision) ?? deposit);
  };
