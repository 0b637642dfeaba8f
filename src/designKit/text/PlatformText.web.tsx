/*
 * Renders text in a browser and, on request, makes its font smaller until it fits. The fit is
 * measured after each render and again when the parent changes size or a font has loaded. Each new
 * fit first undoes the last one, so the text can also grow back.
 */
import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

const DEFAULT_MINIMUM_FONT_SCALE = 0.5;
const SHRINK_STEP = 0.5;

const overflows = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth || element.scrollHeight > element.clientHeight + 1;

/** Shrinks the font until the text fits its lines, and returns what undoes it. */
function shrinkToFit(element: HTMLElement, minimumScale: number) {
  const original = element.style.fontSize;
  const fullSize = Number.parseFloat(getComputedStyle(element).fontSize);
  let size = fullSize;
  // The limit is tested before the step, so the last step may pass it by less than 0.5: 13px at a
  // scale of 0.7 has its limit at 9.1 and can end at 9.
  while (overflows(element) && size > fullSize * minimumScale) {
    size -= SHRINK_STEP;
    element.style.fontSize = `${size}px`;
  }
  return () => {
    element.style.fontSize = original;
  };
}

function FittedText({ minimumFontScale = DEFAULT_MINIMUM_FONT_SCALE, ...props }: TextProps) {
  const element = useRef<HTMLElement>(undefined);

  // Without dependencies this runs after every render, since any prop may change the fit, and
  // before the browser paints, so the full size does not flash.
  useLayoutEffect(() => {
    const text = element.current;
    if (!text?.parentElement) return;

    let undo = shrinkToFit(text, minimumFontScale);
    const refit = () => {
      undo();
      undo = shrinkToFit(text, minimumFontScale);
    };
    // Resizing from inside the observer would be reported as a loop.
    let frame = 0;
    const observer = new ResizeObserver(() => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(refit);
    });
    // The parent is watched because it sets the room; the text's own size changes with each fit.
    observer.observe(text.parentElement);
    document.fonts.addEventListener('loadingdone', refit);

    return () => {
      cancelAnimationFrame(frame);
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', refit);
      undo();
    };
  });

  const keepElement = (node: unknown) => {
    element.current = node instanceof HTMLElement ? node : undefined;
  };

  return <Text {...props} ref={keepElement} />;
}

/** A browser does not shrink a text to fit by itself. */
export function PlatformText({ adjustsFontSizeToFit, ...props }: TextProps) {
  return adjustsFontSizeToFit ? <FittedText {...props} /> : <Text {...props} />;
}
