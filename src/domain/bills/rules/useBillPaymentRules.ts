import { apolloClient } from '#/core/graphql/apolloClient';
import type { UpdateBillPaymentInstructionInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { prepareRules } from '#/domain/payments/rules/prepareRules';
import { goneFrom, useListChange } from '#/domain/payments/rules/useListChange';
import { hasTakenChange } from './billRuleSchedule';
import {
  DeleteBillPaymentInstructionDocument,
  GetBillPaymentRulesDocument,
  UpdateBillPaymentInstructionDocument,
  useGetBillPaymentRulesQuery,
} from './billRules.generated';

export function useBillPaymentRules() {
  const { data, ...status } = useQueryState(
    useGetBillPaymentRulesQuery({ fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' }),
    ({ billPaymentRules }) => billPaymentRules,
  );
  const rules =
    data &&
    prepareRules(data, 'BillPaymentRule').map((rule) => ({
      ...rule,
      onItemPress: () => NavigationService.navigateWithParams(Routes.EditBillPayment, { ruleId: rule.id }),
    }));
  return { rules, ...status };
}

export function useEditBillPayment() {
  const { change, isLoading } = useListChange(GetBillPaymentRulesDocument);
  const editBillPayment = (input: UpdateBillPaymentInstructionInput) =>
    change({
      send: () =>
        apolloClient
          .mutate({ mutation: UpdateBillPaymentInstructionDocument, variables: { input } })
          .then(({ data }) => data?.updateBillPaymentInstruction),
      failure: 'Update payment mutation failed',
      readBack: ({ billPaymentRules }) => billPaymentRules.find((rule) => hasTakenChange(rule, input)),
    });
  return { editBillPayment, isLoading };
}

export function useDeleteBillPayment() {
  const { change, isLoading } = useListChange(GetBillPaymentRulesDocument);
  const deleteScheduledBillPayment = (paymentInstructionId: string) =>
    change({
      send: () =>
        apolloClient
          .mutate({ mutation: DeleteBillPaymentInstructionDocument, variables: { paymentInstructionId } })
          .then(({ data }) => data?.deleteBillPaymentInstruction),
      failure: 'Delete payment mutation failed',
      readBack: ({ billPaymentRules }) => goneFrom(billPaymentRules, paymentInstructionId),
      deletes: { __typename: 'BillPaymentRule', id: paymentInstructionId },
    });
  return { deleteScheduledBillPayment, isLoading };
}
