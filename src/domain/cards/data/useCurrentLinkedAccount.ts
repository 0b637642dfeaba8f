import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useCanSwitchLinkedAccountQuery } from './cardData.generated';
import { useCardInfo } from './useCardInfo';

export function useCurrentLinkedAccount() {
  const cardInfo = useCardInfo();
  return { ...cardInfo, isLinkedToCredit: cardInfo.mainCard?.cardLink.linkedAccountType === LinkedAccountType.Credit };
}

export function useCanSwitchLinkedAccount() {
  const { data, loading, error } = useCanSwitchLinkedAccountQuery({ fetchPolicy: 'cache-and-network' });
  const credit = useCreditAccount();
  return {
    isLoading: loading || credit.isLoading,
    error: error ?? credit.error,
    canSwitchLinkedAccount: Boolean(data?.canSwitchLinkedAccount && credit.creditAccount?.id),
  };
}

export function useIsCardOnFileVisible(card: { isCardBlocked: boolean; hasCreditAccount: boolean }): boolean {
  const { isLinkedToCredit } = useCurrentLinkedAccount();
  return !card.isCardBlocked && card.hasCreditAccount && isLinkedToCredit;
}
