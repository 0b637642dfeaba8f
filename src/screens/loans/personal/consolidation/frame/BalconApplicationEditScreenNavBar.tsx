/*
 * Draws the animated top bar of an edit screen, with a back button, the given title and a button
 * for the shared more menu, which it opens through the step context.
 */
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Colors } from '#/designKit/colors/Colors';
import { AnimatedTopNavBarComponent } from '#/designKit/topNavBar/AnimatedTopNavBarComponent';
import { BalconApplicationStepContext } from './balconContexts';

export function BalconApplicationEditScreenNavBar({ title }: { title: string }) {
  // Outside a provider `menu` is undefined and the right button does nothing.
  const { moreMenuModalManager: menu } = use(BalconApplicationStepContext);
  return (
    <AnimatedTopNavBarComponent
      leftComponent={{ icon: 'chevronBack', onPress: NavigationService.goBack }}
      centerComponent={title}
      rightComponent={{ icon: 'moreHz', onPress: () => menu?.show() }}
      headerBackgroundColor={Colors.Primary.white}
    />
  );
}
