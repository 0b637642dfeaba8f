import type { ReactNode } from 'react';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { OnboardingNavBar } from '../flow/OnboardingNavBar';
import { useMoreMenu } from '../flow/useMoreMenu';
import { useStartBack } from './useStartBack';

/** The frame of the screens before an application exists. Going back from the first of them leaves the sign-up. */
export function StartPage({ children, isDisabled }: { children: ReactNode; isDisabled?: boolean }) {
  const { menuItems } = useMoreMenu();
  const menu = useIsVisible();
  const goBack = useStartBack(isDisabled);

  return (
    <>
      <OnboardingNavBar canGoBack onBackPress={goBack} onMorePress={menu.show} isDisabled={isDisabled} />
      {children}
      <MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />
    </>
  );
}
