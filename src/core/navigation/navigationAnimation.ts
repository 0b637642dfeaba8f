/** How a caller asks the screen that it opens to come in. */
export const NavigationAnimation = { FromBottom: 'FROM_BOTTOM', FromSide: 'FROM_SIDE', FADE: 'FADE' } as const;
export type NavigationAnimation = (typeof NavigationAnimation)[keyof typeof NavigationAnimation];

export interface NavigationAnimationParam {
  navAnimation?: NavigationAnimation;
  /** Set by `NavigationService.openByItself`. */
  isUnasked?: boolean;
}

export const StackNavigationAnimationTypes = {
  SlideFromBottom: 'slide_from_bottom',
  SlideFromRight: 'slide_from_right',
  Fade: 'fade',
} as const;
export type StackNavigationAnimationTypes =
  (typeof StackNavigationAnimationTypes)[keyof typeof StackNavigationAnimationTypes];

type AnimatedParams = NavigationAnimationParam & { params?: NavigationAnimationParam };

/** The caller's wish, also from the parameters of a stack's first screen, goes before the route's own habit. */
export function handleCustomTransition(
  { route: { params } }: { route: { params?: AnimatedParams } },
  routeDefault: StackNavigationAnimationTypes = StackNavigationAnimationTypes.SlideFromRight,
) {
  const asked = params?.navAnimation ?? params?.params?.navAnimation;
  const wished =
    asked === NavigationAnimation.FromBottom
      ? StackNavigationAnimationTypes.SlideFromBottom
      : StackNavigationAnimationTypes.SlideFromRight;
  const animation = asked && asked !== NavigationAnimation.FADE ? wished : routeDefault;
  const isSheet = animation === StackNavigationAnimationTypes.SlideFromBottom;
  return { animation, gestureDirection: isSheet ? 'vertical' : 'horizontal' } as const;
}
