import { isToday } from '#/components/dates/comparisons';
import type { Day } from '#/components/dates/hongKongTime';
import { DigitalActivationStatus, LatestCardCreationAction } from '#/core/graphql/schema.generated';
import type { Card } from './cardQueries';

/** It pays everywhere, and goes into wallets. */
export const isInUse = ({ activatedAt, isBlocked }: Card): boolean => activatedAt !== null && !isBlocked;

/** On its way, or there and not activated yet. One that has ended never gets that far. */
export const awaitsActivation = ({ activatedAt, canUnblock }: Card): boolean => !activatedAt && canUnblock;

/** The bank takes one order a day, unless that card has ended since. */
export const isSameDayReplacement = ({ createdAt, createdByAction, canUnblock }: Card, today?: Day): boolean =>
  canUnblock && createdByAction !== LatestCardCreationAction.Onboarding && isToday(createdAt, today);

/** The bank has renewed it by itself, so that it pays online while it is still in the post. */
export const paysOnlineOnly = (card: Card): boolean =>
  awaitsActivation(card) && !card.isBlocked && card.digitalActivationStatus === DigitalActivationStatus.Completed;
