import '#/domain/payments/limits/texts';
import type { TypedDocumentNode } from '@apollo/client';
import { useRef, useState } from 'react';
import type { DateValue } from '#/components/dates/hongKongTime';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import type { UpdateTransactionLimitInput } from '#/core/graphql/schema.generated';
import { GqlErrorCodes, TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import type { TextKey } from '#/core/texts/defineTexts';
import { GetTransactionLimitsDocument } from '#/domain/payments/limits/limits.generated';
import { LIMIT_CATEGORIES } from './limitCategories';
import {
  type CategoryLimitFragment,
  GetTransactionLimitsV3Document,
  UpdateTransactionLimitV3Document,
} from './limitSettings.generated';
import '#/domain/payments/limits/checkAndSetLocalTransferFlagIfNeeded';
import './texts';
import { isRefusal } from '#/core/submission/isRefusal';

const logFailure = (error: unknown) => Logger.warn(error, {}, { squad: Squad.PFM, journey: Journey.SHARED });

const readAgain = <Data>(query: TypedDocumentNode<Data, Record<string, never>>) =>
  apolloClient.query({ query, fetchPolicy: 'network-only' }).then(
    ({ data }) => data,
    (error: unknown) => void logFailure(error),
  );

export const readLimitsAgain = () =>
  Promise.all([readAgain(GetTransactionLimitsV3Document), readAgain(GetTransactionLimitsDocument)]);

const isSetTo = (limit: CategoryLimitFragment, input: UpdateTransactionLimitInput) =>
  limit.category === input.category &&
  limit.amount === input.amount &&
  (limit.startDate ?? undefined) === input.startDate &&
  (limit.endDate ?? undefined) === input.endDate;

function isDone(
  limits: readonly CategoryLimitFragment[],
  { nonRegisteredPayee, ...input }: UpdateTransactionLimitInput,
) {
  const isSet = (wanted: UpdateTransactionLimitInput) => limits.some((limit) => isSetTo(limit, wanted));
  if (nonRegisteredPayee == null) return isSet(input);
  return isSet(input) && isSet({ category: TransactionLimitCategory.NonRegisteredPayee, amount: nonRegisteredPayee });
}

/** A limit that the bank has accepted holds, whether its answer is lost or it cannot be read again. */
async function sendLimit(input: UpdateTransactionLimitInput) {
  const [answer] = await Promise.allSettled([
    apolloClient.mutate({ mutation: UpdateTransactionLimitV3Document, variables: { input } }),
  ]);
  if (answer.status === 'rejected' && isRefusal(answer.reason)) throw answer.reason;

  const [now] = await readLimitsAgain();
  if (answer.status === 'fulfilled' && answer.value.data?.updateTransactionLimitV3) return;
  if (now && isDone(now.transactionLimitsV3.limits, input)) return;
  throw answer.status === 'rejected' ? answer.reason : new GQLError(GqlErrorCodes.UnknownError);
}

type Options = { onSuccessClose?: (amount: number) => void };

export function useUpdateTransactionLimitV3({ onSuccessClose }: Options = {}) {
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const [isLoading, setIsLoading] = useState(false);

  function onValueConfirm(
    amount: number,
    _currency: string,
    category: TransactionLimitCategory,
    start?: DateValue,
    end?: DateValue,
    nonRegisteredPayee?: number,
  ): Promise<void> {
    setIsLoading(true);
    const [startDate, endDate] = [start, end].map((date) => (date ? toHongKongDay(date) : undefined));
    return dispatch(performTmxProfiling())
      .then(() => sendLimit({ category, amount, startDate, endDate, nonRegisteredPayee }))
      .then(() => {
        if (category === TransactionLimitCategory.LocalTransfer) {
          void setItem(AsyncStorageKeys.HAS_SET_LOCAL_TRANSFER_LIMIT, true);
        }
        if (!onSuccessClose) return;
        runInFront(() => {
          NavigationService.goBack();
          onSuccessClose(amount);
        });
      })
      .finally(() => setIsLoading(false));
  }

  return { isLoading, onValueConfirm };
}

function getSuccessMenuTitle(category: TransactionLimitCategory): TextKey | undefined {
  if (category === TransactionLimitCategory.PosEcomCredit) return undefined;
  return `settings.limits.${LIMIT_CATEGORIES[category].name}.success`;
}

type UpdateDetails = {
  start?: DateValue;
  end?: DateValue;
  /** With the limit for local transfers: what payees who are not registered may have of it. */
  nonRegisteredPayee?: number;
};

/** One category's update as a screen needs it: sent once at a time, and ending in a success title or an error code. */
export function useUpdateTransactionLimit(category: TransactionLimitCategory, options: Options = {}) {
  const { isLoading, onValueConfirm } = useUpdateTransactionLimitV3(options);
  const isSending = useRef(false);

  async function update(amount: number, { start, end, nonRegisteredPayee }: UpdateDetails) {
    if (isSending.current) return { isDone: false };
    isSending.current = true;
    const outcome: { isDone: boolean; errorCode?: string; isUnanswered?: boolean } = await onValueConfirm(
      amount,
      'HKD',
      category,
      start,
      end,
      nonRegisteredPayee,
    ).then(
      () => ({ isDone: true }),
      (error: unknown) => ({
        isDone: false,
        errorCode: toAppError(error).errorCode,
        isUnanswered: !isRefusal(error),
      }),
    );
    isSending.current = false;
    return outcome;
  }

  return { isLoading, update, successTitle: getSuccessMenuTitle(category) };
}
