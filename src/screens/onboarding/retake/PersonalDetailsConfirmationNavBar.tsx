/*
 * Puts the language button in the centre of the bar, and a back button on the left only if
 * canGoBack is true.
 */
import { LanguageButton } from '#/auth/login/LanguageButton';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

export function PersonalDetailsConfirmationNavBar({ canGoBack }: { canGoBack?: boolean }) {
  return <TopNavBar leftComponent={canGoBack && BackButtonProps} centerComponent={<LanguageButton theme="light" />} />;
}
