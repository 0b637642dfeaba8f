import { apolloClient } from '#/core/graphql/apolloClient';
import { addToList } from '#/core/graphql/changeList';
import type { BillPayeeInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { goneFrom, useListChange } from '#/domain/payments/rules/useListChange';
import type { BillPayeeFragment } from '../billRecords.generated';
import {
  AddBillPayeeDocument,
  DeleteBillPayeeDocument,
  GetBillPayeesDocument,
  UpdateBillPayeeDocument,
  useGetBillPayeesQuery,
  ValidateBillPayeeDocument,
} from './billPayees.generated';

type BillAddress = { merchantNo: string | undefined; billTypeCode?: string | null; billAccount: string };

export const findBillPayee = (payees: readonly BillPayeeFragment[] | undefined, address: BillAddress) =>
  payees?.find(
    ({ merchantNo, billTypeCode, billAccount }) =>
      merchantNo === address.merchantNo &&
      billTypeCode === (address.billTypeCode ?? null) &&
      billAccount === address.billAccount,
  );

export function useBillPayees() {
  const { data, ...status } = useQueryState(useGetBillPayeesQuery(), ({ billPayees }) => billPayees);
  return { billPayees: data, ...status };
}

export function useValidateBillPayee() {
  const { change, isLoading } = useListChange();
  const validateBillPayee = (input: BillPayeeInput) =>
    change({
      send: () =>
        apolloClient
          .mutate({ mutation: ValidateBillPayeeDocument, variables: { input } })
          .then(({ data }) => data?.validateBillPayee),
      failure: 'Bill payee validation failed',
    });
  return { validateBillPayee, isLoading };
}

export function useAddBillPayee() {
  const { change, isLoading } = useListChange(GetBillPayeesDocument);
  const addBillPayee = (input: BillPayeeInput) =>
    change({
      send: () =>
        apolloClient
          .mutate({
            mutation: AddBillPayeeDocument,
            variables: { input },
            update: (cache, { data }) => addToList(cache, 'billPayees', data?.addBillPayee),
          })
          .then(({ data }) => data?.addBillPayee),
      failure: 'Failed to add bill payee',
      readBack: ({ billPayees }) => findBillPayee(billPayees, input),
    });
  return { addBillPayee, isLoading };
}

export function useChangeBillPayee(billPayeeId: string) {
  const { change } = useListChange(GetBillPayeesDocument);
  return {
    renameBillPayee: (nickname: string) =>
      change({
        send: () =>
          apolloClient
            .mutate({ mutation: UpdateBillPayeeDocument, variables: { billPayeeId, nickname } })
            .then(({ data }) => data?.updateBillPayee),
        failure: 'Failed to update bill payee',
        readBack: ({ billPayees }) =>
          billPayees.find((payee) => payee.id === billPayeeId && payee.nickname === nickname),
      }),
    deleteBillPayee: () =>
      change({
        send: () =>
          apolloClient
            .mutate({ mutation: DeleteBillPayeeDocument, variables: { billPayeeId } })
            .then(({ data }) => data?.deleteBillPayee),
        failure: 'Failed to delete bill payee',
        readBack: ({ billPayees }) => goneFrom(billPayees, billPayeeId),
        deletes: { __typename: 'BillPayee', id: billPayeeId },
      }),
  };
}
