/*
 * Tells whether a list of promotions holds a Zephyr one that runs today in Hong Kong; an empty
 * list gives false.
 */
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { TravelPromotionKind } from '#/core/graphql/schema.generated';

type Promotion = { kind: TravelPromotionKind; firstDay: Day; lastDay: Day };

/**
 * Days are compared as text, which follows the calendar because year, month and day come in that
 * order with leading zeros.
 */
export function isActiveZephyrPromotion({ kind, firstDay, lastDay }: Promotion, today: Day): boolean {
  return kind === TravelPromotionKind.Zephyr && firstDay <= today && today <= lastDay;
}

export function useIsZephyrPromotionActive(promotions: readonly Promotion[]): boolean {
  const today = useHongKongToday();
  return promotions.some((promotion) => isActiveZephyrPromotion(promotion, today));
}
