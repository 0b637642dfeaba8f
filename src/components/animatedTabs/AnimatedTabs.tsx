import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { type AnimatedTabsProps, BaseAnimatedTabs } from './BaseAnimatedTabs';

/** Tabs at the top of a screen: they set the status bar to match. */
export function AnimatedTabs<Key extends string>(props: AnimatedTabsProps<Key>) {
  useStatusBar(props.theme === 'light' ? 'light-content' : 'dark-content');
  return <BaseAnimatedTabs {...props} />;
}
