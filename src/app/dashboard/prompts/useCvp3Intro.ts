import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { useTypedSelector } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';

/** For a card that earns nothing yet: with credit at every visit, else once. */
export function useCvp3Intro() {
  const programme = useCvpProgramData();
  const { mainCard, isLinkedToCredit, isLoading, hasError } = useCurrentLinkedAccount();
  const isCnidHolder = useTypedSelector((state) => state.customer.isCnidHolder);
  const marker = useAsyncStorageValue(AsyncStorageKeys.IS_CVP3_DEBIT_SPLASH_AD_DISPLAYED);

  const isKnown = mainCard !== undefined && !hasError && programme.data !== undefined;
  const isDue = isKnown && programme.isCvp3Active && !programme.data?.customerCvpProgramType && !isCnidHolder;
  return {
    shouldShowOverlay: isDue && isLinkedToCredit,
    shouldShowCvp3DebitIntroOverlay: isDue && !isLinkedToCredit && !marker.isLoading && !marker.value,
    isLoading: programme.loading || isLoading || marker.isLoading,
  };
}
