import { useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { addToList, leaveOut } from '#/core/graphql/changeList';
import type { InternationalRecipientInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch } from '#/core/state/hooks';
import { isRefusal } from '#/core/submission/isRefusal';
import type { RemitRecipient } from '#/domain/remit/remitSlice';
import { convertSavedRecipientToRecipientDetail } from '#/domain/remit/requirements/requirementFields';
import { refetchInstructions } from '../instructions/instructionData';
import { refreshLists } from '../refreshLists';
import {
  GetInternationalRecipientsWithFilterDocument,
  useCreateInternationalRecipientMutation,
  useDeleteInternationalRecipientMutation,
  useGetInternationalRecipientsWithFilterQuery,
} from './recipients.generated';

export const REFETCH_REMIT_RECIPIENT = [{ query: GetInternationalRecipientsWithFilterDocument }];

export const refetchRecipients = () =>
  refreshLists(REFETCH_REMIT_RECIPIENT.map((query) => apolloClient.query({ ...query, fetchPolicy: 'network-only' })));

export const useRemitRecipients = () =>
  useQueryState(useGetInternationalRecipientsWithFilterQuery(), (data) => data.internationalRecipients);

/** Reads the list again. After a lost answer, it tells whether the change was made. */
async function changeRecipients<Result>(
  send: () => Promise<Result>,
  readBack: (list: readonly RemitRecipient[], isRefused: boolean) => Result,
) {
  const [answer] = await Promise.allSettled([send()]);
  const reading = refetchRecipients();
  if (answer.status === 'fulfilled') return answer.value;
  await reading;
  const list = apolloClient.readQuery({ query: GetInternationalRecipientsWithFilterDocument })?.internationalRecipients;
  const found = list && readBack(list, isRefusal(toAppError(answer.reason)));
  if (found) return found;
  throw answer.reason;
}

export function useSaveRecipient() {
  const dispatch = useTypedDispatch();
  const [create] = useCreateInternationalRecipientMutation({
    update: (cache, { data }) => addToList(cache, 'internationalRecipients', data?.createInternationalRecipient),
  });

  return async function saveRecipient(input: InternationalRecipientInput): Promise<RemitRecipient | undefined> {
    await dispatch(performTmxProfiling());
    const isSaved = (recipient: RemitRecipient) =>
      recipient.currency === input.currency &&
      (recipient.nickname ?? '') === (input.nickname ?? '') &&
      input.details.every(({ key, value }) => convertSavedRecipientToRecipientDetail(recipient)[key] === value);
    return changeRecipients(
      async () => (await create({ variables: { input } })).data?.createInternationalRecipient,
      (list, isRefused) => (isRefused ? undefined : list.find(isSaved)),
    );
  };
}

export function useDeleteRecipient() {
  const [remove] = useDeleteInternationalRecipientMutation({
    update: (cache, { data }) => leaveOut(cache, 'internationalRecipients', data?.deleteInternationalRecipient),
  });
  const [isLoading, setIsLoading] = useState(false);

  function deleteRecipient(recipientId: string): Promise<boolean> {
    setIsLoading(true);
    return changeRecipients(
      async () => Boolean((await remove({ variables: { recipientId } })).data),
      // Whoever is gone already cannot be deleted again, and the bank says so.
      (list) => list.every(({ id }) => id !== recipientId),
    ).finally(() => {
      setIsLoading(false);
      void refetchInstructions();
    });
  }
  return { deleteRecipient, isLoading };
}
