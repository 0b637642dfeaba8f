import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { leadingNumber } from '../leadingNumber';

type Hours = { fromHour: number | null; toHour: number | null };

export function useWarningFromToHours(): Hours {
  const t = useTranslation();
  return {
    fromHour: leadingNumber(t('accounts.close.warningPopup.fromHour')),
    toHour: leadingNumber(t('accounts.close.warningPopup.toHour')),
  };
}

/** The hours may run over midnight. */
export function isWithinHours({ fromHour, toHour }: Hours, hour: number): boolean {
  if (fromHour === null || toHour === null) return false;
  return fromHour <= toHour ? hour >= fromHour && hour < toHour : hour >= fromHour || hour < toHour;
}
