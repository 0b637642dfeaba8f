import './texts';
import { useContentPicture } from '#/components/hooks/useContentPicture';
import type { TextKey } from '#/core/texts/defineTexts';

export const LaiseeNumber = { ONE: 'ONE', PAIR: 'PAIR' } as const;
export type LaiseeNumber = keyof typeof LaiseeNumber;

export const LaiseeNumberTranslationString = {
  ONE: 'payment.pairLaisee.unit.ONE',
  PAIR: 'payment.pairLaisee.unit.PAIR',
} as const satisfies Record<LaiseeNumber, TextKey>;

export const DEFAULT_LAISEE_COVER_ID = 'cny202601';

export const SINGLE_LAISEE_COVER_IDS = ['2025', '2026'].flatMap((year) =>
  [1, 2, 3, 4, 5].map((n) => `cny${year}0${n}`),
);

/** For each cover, the key of the text that holds its picture's address. */
export const LAISEE_COVER_URI: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  SINGLE_LAISEE_COVER_IDS.flatMap((id) => [
    [id, `payment.sendLaisee.background.${id}`],
    [`${id}Pair`, `payment.sendLaisee.background.${id}.pair`],
  ]),
);

/** A cover that this version does not know is shown as the default one. */
export const useLaiseeCoverUri = (coverId: string) =>
  useContentPicture(LAISEE_COVER_URI[coverId] ?? LAISEE_COVER_URI[DEFAULT_LAISEE_COVER_ID]);
