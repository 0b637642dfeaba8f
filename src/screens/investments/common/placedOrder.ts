import './orderTexts';
import { ActivityInvestmentOrderStatus as Status } from '#/core/graphql/schema.generated';
import { done, refused, type Verdict } from '#/core/submission/Submission';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { InvestmentGqlErrorCodes } from '../InvestmentErrors';

/** Cancelled or run out by the time of a second go, so that it is not the one that the customer confirms now. */
const ENDED: readonly Status[] = [Status.Cancelling, Status.Cancelled, Status.Expired];

/** What the bank's answer to a confirmation means. It may be about an earlier order, whose own answer was lost. */
export function verdictOfOrder<Order extends { status: Status }>(order: Order): Verdict<Order> {
  if (order.status === Status.Rejected) return refused(InvestmentGqlErrorCodes.orderDeclined);
  return ENDED.includes(order.status) ? refused(InvestmentGqlErrorCodes.previewExpired) : done(order);
}

/** An order is known by its size, so the earlier one may have another price, and may still wait for it. */
export const getEarlierOrderWording = (t: TranslationFunction) => ({
  earlierDone: { title: t('investments.order.earlier.title'), description: t('investments.order.earlier.description') },
});
