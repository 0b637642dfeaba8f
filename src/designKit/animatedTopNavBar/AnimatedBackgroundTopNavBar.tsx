import { AnimatedTopNavBar, type AnimatedTopNavBarProps } from './AnimatedTopNavBar';

const BACKGROUND_ONLY = ['background'] as const;

/** A bar whose background and shadow come in across the first trigger. */
export function AnimatedBackgroundTopNavBar(props: Omit<AnimatedTopNavBarProps, 'order' | 'animatedItems'>) {
  const { theme, withManagedStatusBar, refreshStatusBar } = props;

  return (
    <>
      {/* The upper layer always shows title and buttons. A second set here would be read out and tabbed to twice. */}
      <AnimatedTopNavBar
        order={0}
        isTransparent
        theme={theme}
        withManagedStatusBar={withManagedStatusBar}
        refreshStatusBar={refreshStatusBar}
      />
      <AnimatedTopNavBar {...props} order={1} animatedItems={BACKGROUND_ONLY} />
    </>
  );
}
