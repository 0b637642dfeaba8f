import { type RefObject, useLayoutEffect } from 'react';
import { useFrameSize } from '#/platform/frame/useFrameSize';

function fitToText(area: HTMLTextAreaElement) {
  // The field keeps its room while it is measured: a page that is scrolled to its end would jump.
  area.style.marginBottom = `${area.offsetHeight}px`;
  area.style.height = '0';
  area.style.height = `${area.scrollHeight}px`;
  area.style.marginBottom = '';
}

export function useGrowingInput(input: RefObject<unknown>, text: string | undefined): void {
  // In a window of another width the text may need more lines, or has another size.
  const { width } = useFrameSize();

  useLayoutEffect(() => {
    const area = input.current;
    if (text === undefined || !(area instanceof HTMLTextAreaElement)) return;
    fitToText(area);
    // On a page that is covered nothing has a height, so the field gets its own when it comes into view.
    const observer = new IntersectionObserver(() => area.clientHeight === 0 && fitToText(area));
    observer.observe(area);
    return () => observer.disconnect();
  }, [input, text, width]);
}
