import { type RefObject, useLayoutEffect } from 'react';

function fitToText(area: HTMLTextAreaElement) {
  area.style.height = '0';
  area.style.height = `${area.scrollHeight}px`;
}

export function useGrowingInput(input: RefObject<unknown>, text: string | undefined): void {
  useLayoutEffect(() => {
    if (text !== undefined && input.current instanceof HTMLTextAreaElement) fitToText(input.current);
  }, [input, text]);
}
