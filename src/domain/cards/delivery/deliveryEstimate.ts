import type { Dayjs } from 'dayjs';
import { addHongKongBusinessDays, addHongKongWorkDays } from '#/components/businessDays/businessDays';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import { LatestCardCreationAction } from '#/core/graphql/schema.generated';
import type { Card } from '../data/cardQueries';

export const CardDeliveryStatus = { IN_PROGRESS: 'IN_PROGRESS', MAILED: 'MAILED', DELIVERED: 'DELIVERED' } as const;
export type CardDeliveryStatus = keyof typeof CardDeliveryStatus;

export type DeliveryEstimate = { status: CardDeliveryStatus; estimatedDate?: { from: Date; to: Date } };

export type CardInThePost = Pick<
  Card,
  | 'createdAt'
  | 'createdByAction'
  | 'estimatedRenewalCardDeliveryEndDate'
  | 'preparationDays'
  | 'minDeliveryDays'
  | 'maxDeliveryDays'
>;

const MAILING_CUT_OFF_HOUR = 17;
const DELIVERY_CUT_OFF_HOUR = 18;

const atHour = (date: DateValue, hour: number) => toHongKongTime(date).startOf('day').hour(hour);

function getLatestDelivery(card: CardInThePost, mailedAt: Dayjs): Dayjs {
  if (card.createdByAction !== LatestCardCreationAction.Renewal) {
    return addHongKongWorkDays(mailedAt, card.maxDeliveryDays);
  }
  if (!card.estimatedRenewalCardDeliveryEndDate) {
    throw new Error('Missing estimatedRenewalCardDeliveryEndDate for card renewal!');
  }
  return atHour(card.estimatedRenewalCardDeliveryEndDate, DELIVERY_CUT_OFF_HOUR);
}

export function getCardDeliveryStatusEstimation(card: CardInThePost, now: DateValue): DeliveryEstimate {
  const time = toHongKongTime(now).valueOf();
  if (time < toHongKongTime(card.createdAt).valueOf()) return { status: CardDeliveryStatus.IN_PROGRESS };

  const mailedAt = atHour(addHongKongBusinessDays(card.createdAt, card.preparationDays), MAILING_CUT_OFF_HOUR);
  if (mailedAt.valueOf() > time) return { status: CardDeliveryStatus.IN_PROGRESS };

  const from = atHour(addHongKongWorkDays(mailedAt, card.minDeliveryDays), DELIVERY_CUT_OFF_HOUR).toDate();
  const to = getLatestDelivery(card, mailedAt).toDate();
  if (to.getTime() <= time) return { status: CardDeliveryStatus.DELIVERED, estimatedDate: { from, to } };
  if (to.getTime() > time) return { status: CardDeliveryStatus.MAILED, estimatedDate: { from, to } };
  throw new Error('Unknown delivery status for card!');
}
