import { apolloClient } from '#/core/graphql/apolloClient';
import type { UpdateScheduledPaymentInput } from '#/core/graphql/schema.generated';
import {
  DeleteScheduledFpsPaymentDocument,
  DeleteScheduledPaymentDocument,
  GetFpsPaymentRulesDocument,
  GetPaymentRulesDocument,
  UpdateScheduledPaymentDocument,
} from './paymentRules.generated';
import { goneFrom, useListChange } from './useListChange';

export function useDeletePayment() {
  const { change, isLoading } = useListChange(GetPaymentRulesDocument);
  const deleteScheduledPayment = ({ id }: { id: string }) =>
    change({
      send: () =>
        apolloClient
          .mutate({ mutation: DeleteScheduledPaymentDocument, variables: { paymentInstructionDbId: id } })
          .then(({ data }) => data?.deleteScheduledPayment),
      failure: 'Delete payment mutation failed',
      readBack: ({ paymentRules }) => goneFrom(paymentRules, id),
    });
  return { deleteScheduledPayment, isLoading };
}

export function useDeleteFpsPayment() {
  const { change, isLoading } = useListChange(GetFpsPaymentRulesDocument);
  const deleteScheduledFpsPayment = ({ id }: { id: string }) =>
    change({
      send: () =>
        apolloClient
          .mutate({ mutation: DeleteScheduledFpsPaymentDocument, variables: { paymentInstructionDbId: id } })
          .then(({ data }) => data?.deleteScheduledFpsPayment),
      failure: 'Delete fps payment mutation failed',
      readBack: ({ fpsPaymentRules }) => goneFrom(fpsPaymentRules, id),
    });
  return { deleteScheduledFpsPayment, isLoading };
}

/** Serves transfers within the bank too. The answer brings the rule up to date in whichever list holds it. */
export function useEditFpsPayment() {
  const { change, isLoading } = useListChange();
  const editFpsPayment = (input: UpdateScheduledPaymentInput) =>
    change({
      send: () =>
        apolloClient
          .mutate({ mutation: UpdateScheduledPaymentDocument, variables: { input } })
          .then(({ data }) => data?.updateScheduledPayment),
      failure: 'Update payment mutation failed',
    });
  return { editFpsPayment, isLoading };
}
