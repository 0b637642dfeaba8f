/*
 * Sorts alerts into three kinds, each with an icon. The schema has one type for percentage
 * changes, which is split in two here by its reference rate.
 */
import { FxPriceAlertReferenceRate, FxPriceAlertType } from '#/core/graphql/schema.generated';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const PriceAlertTypes = {
  PRICE_MOVEMENT: 'PRICE_MOVEMENT',
  CHANGE_PERCENT: 'CHANGE_PERCENT',
  DAY_CHANGE: 'DAY_CHANGE',
} as const;
export type PriceAlertTypes = keyof typeof PriceAlertTypes;

/**
 * As a `Record` over the kinds, it fails to compile if a new kind has no icon.
 */
export const PRICE_ALERT_ICONS: Record<PriceAlertTypes, KivIconName> = {
  PRICE_MOVEMENT: 'investments',
  CHANGE_PERCENT: 'barChart',
  DAY_CHANGE: 'date',
};

export function getAlertType(
  priceAlertType: string,
  referenceRate?: FxPriceAlertReferenceRate | null,
): PriceAlertTypes | undefined {
  if (priceAlertType === FxPriceAlertType.PriceMovement) return PriceAlertTypes.PRICE_MOVEMENT;
  if (priceAlertType !== FxPriceAlertType.PercentageChange) return undefined;
  // Any other reference rate counts as a day change, also null or a missing one.
  return referenceRate === FxPriceAlertReferenceRate.AlertCreation
    ? PriceAlertTypes.CHANGE_PERCENT
    : PriceAlertTypes.DAY_CHANGE;
}
