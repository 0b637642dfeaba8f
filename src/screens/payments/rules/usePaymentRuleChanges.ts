import { apolloClient } from '#/core/graphql/apolloClient';

import {
  DeleteScheduledFpsPaymentDocument,
  DeleteScheduledPaymentDocument,
  GetFpsPaymentRulesDocument,
  type GetFpsPaymentRulesQuery,
  GetPaymentRulesDocument,
  type GetPaymentRulesQuery,
  UpdateScheduledPaymentDocument,
} from '#/domain/payments/rules/paymentRules.generated';
import {
  areSameTerms,
  getPaymentRuleTerms,
  type RuleTerms,
  toPaymentSchedule,
} from '#/domain/payments/rules/paymentRuleTerms';
import { goneFrom, useListChange } from '#/domain/payments/rules/useListChange';
import type { ListedPaymentRule } from '#/domain/payments/rules/usePaymentRules';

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
      deletes: { __typename: 'PaymentRuleResponse', id },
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
      deletes: { __typename: 'PaymentRuleResponse', id },
    });
  return { deleteScheduledFpsPayment, isLoading };
}

/** Serves transfers within the bank too. */
export function useEditFpsPayment({ id, description, isFps }: ListedPaymentRule) {
  const { change, isLoading } = useListChange<GetFpsPaymentRulesQuery | GetPaymentRulesQuery>(
    isFps ? GetFpsPaymentRulesDocument : GetPaymentRulesDocument,
  );

  function editFpsPayment(terms: RuleTerms) {
    const input = { paymentInstructionDbId: id, amount: terms.amount, description, schedule: toPaymentSchedule(terms) };
    return change({
      send: () =>
        apolloClient
          .mutate({ mutation: UpdateScheduledPaymentDocument, variables: { input } })
          .then(({ data }) => data?.updateScheduledPayment),
      failure: 'Update payment mutation failed',
      readBack: (list) =>
        ('fpsPaymentRules' in list ? list.fpsPaymentRules : list.paymentRules).find(
          (rule) => rule.id === id && areSameTerms(getPaymentRuleTerms(rule), terms),
        ),
    });
  }

  return { editFpsPayment, isLoading };
}
