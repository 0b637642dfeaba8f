import { AnimatedTopNavBarComponent } from './AnimatedTopNavBarComponent';
import type { TopNavBarProps } from './types';

/** The header of a screen. It keeps clear of the status bar, and sets it when its screen gains focus. */
export function TopNavBar(props: TopNavBarProps) {
  return <AnimatedTopNavBarComponent {...props} />;
}
