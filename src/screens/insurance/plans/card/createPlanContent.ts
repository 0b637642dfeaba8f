/*
 * Turns the text keys of a plan into translated content for its card, and shortens the coverage
 * list when a promotion needs the room. Title and description pass through as they came.
 */
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export type CoverageEntry = { icon: KivIconName; label: string; amount: string; amountDescription?: string };
export type TextEntry = { icon: KivIconName; label: string };

export type PlanContent = {
  title: string;
  description: string;
  entries: readonly CoverageEntry[];
  /** Their labels are markdown. */
  textEntries?: readonly TextEntry[];
  promotionEntry?: TextEntry;
};

/**
 * The promotion's label arrives as finished text, while the entries arrive as keys that t still
 * has to translate.
 */
type Source = Pick<PlanContent, 'title' | 'description'> & {
  t: TranslationFunction;
  entryKeys: readonly { icon: KivIconName; label: TextKey; amount: TextKey; amountDescription?: TextKey }[];
  textEntryKeys?: readonly { icon: KivIconName; label: TextKey }[];
  hasPromotion: boolean;
  promotionLabel: string;
};

export const ENTRIES_BESIDE_PROMOTION = 3;

export function createPlanContent({
  t,
  entryKeys,
  textEntryKeys,
  hasPromotion,
  promotionLabel,
  ...texts
}: Source): PlanContent {
  // The cut keeps the front of the list, so the order of entryKeys decides what survives a
  // promotion: five become the first three, and two stay two.
  const shown = hasPromotion ? entryKeys.slice(0, ENTRIES_BESIDE_PROMOTION) : entryKeys;
  // Text entries are not cut, and stay undefined when no keys were given.
  return {
    ...texts,
    entries: shown.map(({ icon, label, amount, amountDescription }) => ({
      icon,
      label: t(label),
      amount: t(amount),
      amountDescription: amountDescription && t(amountDescription),
    })),
    textEntries: textEntryKeys?.map(({ icon, label }) => ({ icon, label: t(label) })),
    promotionEntry: hasPromotion ? { icon: 'gift', label: promotionLabel } : undefined,
  };
}
