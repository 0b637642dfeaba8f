import '#/domain/investments/orders/orderTexts';
import { ActivityInvestmentOrderStatus as Status } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { done, over, refused, type Verdict } from '#/core/submission/Submission';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { ENDED_STATUSES } from '#/domain/investments/orders/orders';
import type { InvestmentOrderPreviewFragment } from '#/domain/investments/orders/orders.generated';
import { InvestmentGqlErrorCodes } from '../InvestmentErrors';

/** What the bank's answer to a confirmation means. It may be about an earlier order, whose own answer was lost. */
export function verdictOfOrder<Order extends Pick<InvestmentOrderPreviewFragment, 'status' | 'executedQuantity'>>(
  order: Order,
): Verdict<Order> {
  // What has traded stays so, however the rest of the order ended.
  if (!ENDED_STATUSES.includes(order.status) || order.executedQuantity > 0) return done(order);
  return order.status === Status.Rejected
    ? refused(InvestmentGqlErrorCodes.orderDeclined)
    : over(InvestmentGqlErrorCodes.previewExpired);
}

/** Or is about to end. */
const hasEnded = ({ status }: Pick<InvestmentOrderPreviewFragment, 'status'>) =>
  status === Status.Cancelling || ENDED_STATUSES.includes(status);

/** In place of the order's own screen. A change began on this page, which then lies below it already. */
export function goOnToOrder(activityId: string): void {
  NavigationService.goBack();
  NavigationService.navigateWithParams(Routes.ActivityDetail, { activityId });
}

/** An order that has ended is no new success: its activity shows what has traded. Says whether it is one. */
export function openEndedOrder(order: InvestmentOrderPreviewFragment | undefined): boolean {
  if (!order?.activityId || !hasEnded(order)) return false;
  goOnToOrder(order.activityId);
  return true;
}

/** An order is known by its size, so the earlier one may have another price, and may still wait for it. */
export const getEarlierOrderWording = (t: TranslationFunction) => ({
  earlierDone: { title: t('investments.order.earlier.title'), description: t('investments.order.earlier.description') },
});
