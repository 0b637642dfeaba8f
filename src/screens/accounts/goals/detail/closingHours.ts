/*
 * Reads the hours of the nightly processing from the texts and tells whether a given hour falls
 * within them.
 */
import './texts';
import { leadingNumber } from '#/components/numbers/leadingNumber';
import { useTranslation } from '#/core/texts/useTranslation';

type Hours = { fromHour: number | null; toHour: number | null };

export function useWarningFromToHours(): Hours {
  const t = useTranslation();
  return {
    fromHour: leadingNumber(t('accounts.close.warningPopup.fromHour')) ?? null,
    toHour: leadingNumber(t('accounts.close.warningPopup.toHour')) ?? null,
  };
}

/** The hours may run over midnight. */
export function isWithinHours({ fromHour, toHour }: Hours, hour: number): boolean {
  if (fromHour === null || toHour === null) return false;
  // The end hour is excluded. From 23 to 2, hour 1 is within and hour 2 is not; equal hours cover
  // nothing.
  return fromHour <= toHour ? hour >= fromHour && hour < toHour : hour >= fromHour || hour < toHour;
}
