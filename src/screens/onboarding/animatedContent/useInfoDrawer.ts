/*
 * Keeps the text and visibility of one info drawer; hiding leaves the text in place, so it doesn't
 * go blank while closing.
 */
import { useState } from 'react';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

export function useInfoDrawer() {
  const drawer = useIsVisible();
  const [content, setContent] = useState({ title: '', infoText: '' });

  function show(title: string, infoText: string) {
    setContent({ title, infoText });
    drawer.show();
  }

  return { ...content, isVisible: drawer.isVisible, hide: drawer.hide, show };
}
