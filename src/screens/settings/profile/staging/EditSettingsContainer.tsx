/*
 * Lays out an edit page: a navigation bar on top and the input template with its buttons below.
 * Title and left button go to the bar, the rest to the template.
 */
import type { ReactNode } from 'react';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = Pick<
  UserInputTemplateProps,
  'children' | 'bottomComponent' | 'primaryBtn' | 'tertiaryBtn' | 'keyboardShouldPersistTaps'
> & {
  title?: string;
  pageTitle?: string;
  pageDescription?: ReactNode;
  leftIcon?: KivIconName;
  onLeftIconPress?: () => void;
};

export function EditSettingsContainer({
  title = '',
  pageTitle,
  pageDescription,
  leftIcon = BackButtonProps.icon,
  onLeftIconPress = BackButtonProps.onPress,
  ...page
}: Props) {
  // While either button is loading, the left icon is disabled, so the customer cannot leave by it
  // in the middle of a request. A page without buttons is not busy.
  const isBusy = Boolean(page.primaryBtn?.isLoading || page.tertiaryBtn?.isLoading);

  return (
    <>
      <TopNavBar
        centerComponent={title}
        leftComponent={{ icon: leftIcon, onPress: onLeftIconPress, isDisabled: isBusy }}
      />
      <UserInputTemplate title={pageTitle} description={pageDescription} {...page} />
    </>
  );
}
