import { useEffect, useRef } from 'react';

/** Takes what lies under a covering view away from the keyboard and from screen readers. */
export function useHideSiblings() {
  const ref = useRef<HTMLElement>(null);

  useEffect(() => {
    const cover = ref.current;
    const siblings = [...(cover?.parentElement?.children ?? [])].filter(
      (element) => element !== cover && !element.hasAttribute('inert'),
    );
    for (const sibling of siblings) sibling.setAttribute('inert', '');
    return () => {
      for (const sibling of siblings) sibling.removeAttribute('inert');
    };
  }, []);

  return ref;
}
