/*
 * Scrolls a page to one of its sections without animation, through three refs that the caller
 * attaches.
 */
import { useEffect, useRef } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';

/** Brings the view of `sectionRef` to the top whenever `section` names another one. */
export function useScrollToSection(section: string | undefined) {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const contentRef = useRef<ViewInstance>(null);
  const sectionRef = useRef<ViewInstance>(null);
  // Remembers the last section handled, so the same name coming back after an undefined one
  // doesn't scroll again.
  const reached = useRef<string>(undefined);

  useEffect(() => {
    if (!section || section === reached.current || !contentRef.current) return;
    reached.current = section;
    sectionRef.current?.measureLayout(contentRef.current, (_x, y) =>
      scrollRef.current?.scrollTo({ y, animated: false }),
    );
  }, [section]);

  return { scrollRef, contentRef, sectionRef };
}
