/*
 * Turns four numbered entries into overview items, pairing each icon with the title and
 * description in the current language.
 */
import './texts';
import { useMemo } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import type { OverviewItem } from './ProductOverviewItem';

/**
 * Literal numbers, kept by "as const", let the compiler check the assembled keys.
 */
const ITEMS = [
  [1, 'Insurance-shield'],
  [2, 'people'],
  [3, 'hongKong'],
  [4, 'timeDeposit'],
] as const;

export function useHomeInsuranceProductOverviews(): OverviewItem[] {
  const t = useTranslation();
  return useMemo(
    () =>
      ITEMS.map(([number, iconName]) => ({
        iconName,
        title: t(`insurance.home.overviews.items.${number}.title`),
        description: t(`insurance.home.overviews.items.${number}.description`),
      })),
    [t],
  );
}
