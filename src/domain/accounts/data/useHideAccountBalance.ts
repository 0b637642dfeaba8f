import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { toggleHideFlag } from '../storedPreferences';

/** The eye of the account screens. The dashboard has its own: `useHideBalance`. */
export function useHideAccountBalance() {
  const dispatch = useTypedDispatch();
  const hasHiddenAccountBalance = useTypedSelector((state) => state.deposits.hasHiddenAccountBalance);

  return {
    hasHiddenAccountBalance,
    hideAccountBalance: () => dispatch(toggleHideFlag('hasHiddenAccountBalance')),
    iconName: hasHiddenAccountBalance ? 'hidePassword' : 'seePassword',
  } as const;
}
