import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useCanSwitchLinkedAccountQuery } from './cardData.generated';
import { useCardInfo } from './useCardInfo';

export function useCurrentLinkedAccount() {
  const cardInfo = useCardInfo();
  return { ...cardInfo, isLinkedToCredit: cardInfo.mainCard?.cardLink.linkedAccountType === LinkedAccountType.Credit };
}

export function useCanSwitchLinkedAccount() {
  const { data: canSwitch, isLoading } = useQueryState(
    useCanSwitchLinkedAccountQuery({ fetchPolicy: 'cache-and-network' }),
    ({ canSwitchLinkedAccount }) => canSwitchLinkedAccount,
  );
  const credit = useCreditAccount();
  return {
    isLoading: isLoading || credit.isLoading,
    canSwitchLinkedAccount: Boolean(canSwitch && credit.creditAccount?.id),
  };
}

export function useIsCardOnFileVisible(card: { isCardBlocked: boolean; hasCreditAccount: boolean }): boolean {
  const { isLinkedToCredit } = useCurrentLinkedAccount();
  return !card.isCardBlocked && card.hasCreditAccount && isLinkedToCredit;
}
