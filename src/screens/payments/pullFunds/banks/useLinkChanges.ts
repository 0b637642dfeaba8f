import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { addToList } from '#/core/graphql/changeList';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { convertToFundsPullIdentifierInput } from '#/domain/payments/payees/model/contacts';
import { INITIAL_BANK_ACCOUNT } from '#/domain/payments/payees/model/initialPayee';
import type { BankAccount } from '#/domain/payments/payees/model/Payee';
import type {
  GetFundsPullSavedBankListV2Query,
  GetFundsPullSavedBankListV3Query,
} from '#/domain/payments/pulls/pullFunds.generated';
import {
  GetFundsPullSavedBankListV2Document,
  GetFundsPullSavedBankListV3Document,
  LinkBankDocument,
  UnlinkBankDocument,
} from '#/domain/payments/pulls/pullFunds.generated';
import { goneFrom, useListChange } from '#/domain/payments/rules/useListChange';

export const identifierOf = ({ bankCode, accountNumber }: Pick<BankAccount, 'bankCode' | 'accountNumber'>) => ({
  account: { ...INITIAL_BANK_ACCOUNT, bankCode, accountNumber },
});

export function useLinkChanges() {
  const isV3 = useIsCustomerFeatureFlagEnabled('funds_pull_v2');
  const { change, isLoading } = useListChange<GetFundsPullSavedBankListV2Query | GetFundsPullSavedBankListV3Query>(
    isV3 ? GetFundsPullSavedBankListV3Document : GetFundsPullSavedBankListV2Document,
  );

  const linkBank = (account: BankAccount) =>
    change({
      failure: 'No linked bank',
      async send() {
        const [identifier = {}] = convertToFundsPullIdentifierInput([identifierOf(account)]);
        const { data } = await apolloClient.mutate({
          mutation: LinkBankDocument,
          variables: { identifier },
          update: (cache, { data: answer }) =>
            addToList(cache, isV3 ? 'fundsPullSavedBankListV3' : 'fundsPullSavedBankListV2', answer?.linkBank),
        });
        void refetchActivitiesAndBalances();
        return data?.linkBank;
      },
    });

  const unlinkBank = (id: string) =>
    change({
      failure: 'No answer to the unlinking',
      deletes: { __typename: 'Edda', id },
      send: async () =>
        (await apolloClient.mutate({ mutation: UnlinkBankDocument, variables: { id } })).data?.unlinkBank,
      readBack: (list) =>
        goneFrom(
          'fundsPullSavedBankListV3' in list ? list.fundsPullSavedBankListV3 : list.fundsPullSavedBankListV2,
          id,
        ),
    }).finally(() => void refetchActivitiesAndBalances());

  return { linkBank, unlinkBank, isLoading };
}
