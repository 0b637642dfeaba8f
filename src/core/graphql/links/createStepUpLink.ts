import { ApolloLink } from '@apollo/client/link';
import { concatMap, finalize, first, Observable, of, retry, switchMap } from 'rxjs';
import type { ErrorData } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { GQLError } from '#/core/errors/GQLError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { selectIsStepUpVisible } from '#/core/state/authSelectors';
import { closeStepUp, openStepUp, type StepUpAdditionalData } from '#/core/state/authSlice';
import { observeState } from '#/core/state/observeState';
import type { AppStore, AppThunk } from '#/core/state/types';
import { GqlErrorCodes } from '../schema.generated';
import { cancelAtLogout, findRefusal } from './operationControl';

const isSummary = (value: unknown): value is StepUpAdditionalData['summary'] =>
  typeof value === 'object' && value !== null && 'en' in value && 'zh' in value;

function readStepUpData({
  userActionReferenceId,
  userAction,
  allowedAuthFactors,
  summary,
}: ErrorData = {}): StepUpAdditionalData {
  return {
    userActionReferenceId: String(userActionReferenceId ?? ''),
    userAction: String(userAction ?? ''),
    allowedAuthFactors: Array.isArray(allowedAuthFactors) ? allowedAuthFactors.map(String) : [],
    ...(isSummary(summary) && { summary }),
  };
}

export type StepUpOptions = {
  store: AppStore;
  revokeAndClearStepUpTokens: () => AppThunk<Promise<unknown>>;
};

/**
 * Parks an operation that the bank answers with STEP_UP_REQUIRED, shows the step-up, sends the operation
 * again with the step-up token, and revokes that token when the operation has ended.
 */
export function createStepUpLink({ store, revokeAndClearStepUpTokens }: StepUpOptions): ApolloLink {
  let lastInLine: Promise<unknown> = Promise.resolve();

  async function tidyUp() {
    if (selectIsStepUpVisible(store.getState())) store.dispatch(closeStepUp());
    if (store.getState().auth.stepUpAccessToken) await store.dispatch(revokeAndClearStepUpTokens());
  }

  /** There is one modal, and a step-up token is good for one action: operations take turns. */
  const turn = new Observable<void>((subscriber) => {
    const ended = new Promise<void>((resolve) => subscriber.add(() => resolve()));
    const takeTurn = async () => {
      if (subscriber.closed) return;
      subscriber.next();
      await ended;
      await tidyUp();
    };
    lastInLine = lastInLine.then(takeTurn, takeTurn);
  });

  /** It waits before it takes its turn: the approval itself may need a step-up. */
  const turnAfterApproval = new Observable<void>((subscriber) =>
    NavigationService.afterApproval(() => subscriber.next()),
  ).pipe(switchMap(() => turn));

  const stepUp = (
    operation: ApolloLink.Operation,
    forward: ApolloLink.ForwardFunction,
    data: StepUpAdditionalData,
    isForApproval: boolean,
  ) =>
    (isForApproval ? turn : turnAfterApproval).pipe(
      switchMap(() => {
        store.dispatch(openStepUp(operation.operationName ?? '', data));
        return observeState(store, selectIsStepUpVisible).pipe(first((isVisible) => !isVisible));
      }),
      switchMap(() => {
        const stepUpToken = store.getState().auth.stepUpAccessToken;
        if (!stepUpToken)
          throw new GQLError(AuthAppErrorCodes.stepUpAuthenticationCancelled, {
            debugMessage: 'The customer closed the step-up',
          });
        operation.setContext({ stepUpToken });
        return forward(operation).pipe(
          retry(operation.getContext().isRepeatable ? 1 : 0),
          finalize(() => operation.setContext({ stepUpToken: undefined })),
        );
      }),
      first(),
      cancelAtLogout(store),
    );

  return new ApolloLink((operation, forward) => {
    const isForApproval = NavigationService.isApproving();
    return forward(operation).pipe(
      concatMap((result) => {
        const demand = findRefusal(result, GqlErrorCodes.StepUpRequired);
        return demand ? stepUp(operation, forward, readStepUpData(demand.additionalData), isForApproval) : of(result);
      }),
    );
  });
}
