import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { toggleHideFlag } from '../storedPreferences';

export function useHideBalance() {
  const dispatch = useTypedDispatch();
  const hasHiddenBalance = useTypedSelector((state) => state.deposits.hasHiddenBalance);

  return {
    hasHiddenBalance,
    hideBalance: () => dispatch(toggleHideFlag('hasHiddenBalance')),
    iconName: hasHiddenBalance ? 'hidePassword' : 'seePassword',
  } as const;
}
