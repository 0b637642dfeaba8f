import './shareUnitTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';

/** The word behind a number of shares. */
export const getShareUnit = (t: TranslationFunction, shareCount: number): string =>
  t(shareCount === 1 ? 'investments.common.shareUnit.one' : 'investments.common.shareUnit', { shareCount });
