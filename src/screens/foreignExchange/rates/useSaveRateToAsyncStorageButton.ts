import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import { addSavedRate, isSamePair, replaceSavedRate } from './savedRates';

export function useSaveRateToAsyncStorageButton(mode: 'addNewRate' | 'replaceRate' = 'addNewRate') {
  const dispatch = useTypedDispatch();
  const savedRates = useTypedSelector((state) => state.deposits.savedRates);

  return (pair: SavedRate, replacedPair?: SavedRate) => ({
    async onPress() {
      if (mode === 'addNewRate') await dispatch(addSavedRate(pair));
      else if (replacedPair) await dispatch(replaceSavedRate(replacedPair, pair));
    },
    isDisabled: savedRates?.some((saved) => isSamePair(saved, pair)) ?? false,
  });
}
