import type { RefObject } from 'react';

/** Keeps an input of several lines as high as its text. Phones do that by themselves. */
export function useGrowingInput(_input: RefObject<unknown>, _text: string | undefined): void {}
