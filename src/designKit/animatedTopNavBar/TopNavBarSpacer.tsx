import { use } from 'react';
import { Spacer } from '#/designKit/divider/Spacer';
import { Theme } from '#/designKit/theme/Theme';
import { AnimatedTopNavBarContext } from './AnimatedTopNavBarContext';

/** Keeps content clear of a floating bar. */
export function TopNavBarSpacer() {
  const { topNavBarHeight } = use(AnimatedTopNavBarContext);
  const usualHeight = Theme.useNavBarHeight();
  return <Spacer size={topNavBarHeight || usualHeight} />;
}
