import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import { convertToFundsPullIdentifierInput } from '#/screens/payments/payees/model/contacts';
import type {
  GetFundsPullSavedBankListV2Query,
  GetFundsPullSavedBankListV3Query,
} from '#/screens/payments/pullFunds/pullFunds.generated';
import {
  GetFundsPullSavedBankListV2Document,
  GetFundsPullSavedBankListV3Document,
  LinkBankDocument,
  UnlinkBankDocument,
} from '#/screens/payments/pullFunds/pullFunds.generated';
import { goneFrom, useListChange } from '#/screens/payments/rules/manage/useListChange';
import { INITIAL_BANK_ACCOUNT } from '#/store/payments/initialPayee';
import type { BankAccount } from '#/store/payments/Payee';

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
        const { data } = await apolloClient.mutate({ mutation: LinkBankDocument, variables: { identifier } });
        void refetchActivitiesAndBalances();
        return data?.linkBank;
      },
    });

  const unlinkBank = (id: string) =>
    change({
      failure: 'No answer to the unlinking',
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
