import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { enterPage } from '#/platform/accessibility/browser/arrival';
import type { ScreenTransitionProps } from './ScreenTransition';

const START_OFFSETS: Record<string, string | undefined> = {
  slide_from_right: 'translateX(24px)',
  slide_from_bottom: 'translateY(32px)',
};

const fill = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, outline: 'none' } as const;

const APP_NAME = 'Kiv Bank';

/** Names the browser's page after the screen's first heading, also one that comes with its data. */
function followTitle(screen: HTMLElement) {
  const changes = new MutationObserver(showTitle);
  // Earlier screens of a stack stay in the page, unseen.
  const find = (selector: string) =>
    [...screen.querySelectorAll(selector)].find((heading) => heading.getClientRects().length > 0);

  function showTitle() {
    const pageHeading = find('h1');
    const title = (pageHeading ?? find('h2'))?.textContent;
    document.title = title ? `${title} – ${APP_NAME}` : APP_NAME;

    changes.disconnect();
    if (!pageHeading) {
      changes.observe(screen, { childList: true, subtree: true });
      return;
    }
    // From now on a busy screen costs nothing: what counts is the heading's text, and whether it is still there.
    changes.observe(pageHeading, { childList: true, characterData: true, subtree: true });
    for (let around = pageHeading.parentElement; around && screen.contains(around); around = around.parentElement) {
      changes.observe(around, { childList: true });
    }
  }

  showTitle();
  return () => changes.disconnect();
}

/** The native stack only swaps screens in a browser, so a new screen makes its own entrance. */
export function ScreenTransition({ animation, children }: ScreenTransitionProps) {
  const element = useRef<HTMLDivElement>(null);
  // A see-through screen leaves the one beneath it in sight, but not to the keyboard.
  const isCovered = !useIsFocused();

  useLayoutEffect(() => {
    const offset = START_OFFSETS[animation ?? ''];
    if (!offset) return;
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    element.current?.animate(
      { opacity: [0, 1], transform: [isCalm ? 'none' : offset, 'none'] },
      { duration: 200, easing: 'cubic-bezier(0.2, 0, 0, 1)' },
    );
  }, [animation]);

  // The control that had the focus has gone with its screen. Keys and screen readers go on from the top of this one.
  useFocusEffect(
    useCallback(() => {
      const frame = requestAnimationFrame(() => element.current && enterPage(element.current));
      return () => cancelAnimationFrame(frame);
    }, []),
  );

  useFocusEffect(useCallback(() => (element.current ? followTitle(element.current) : undefined), []));

  return (
    <div ref={element} inert={isCovered} tabIndex={-1} style={fill}>
      {children}
    </div>
  );
}
