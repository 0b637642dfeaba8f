import { useEffect, useEffectEvent, useState } from 'react';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { Tagger } from '#/core/analytics/Tagger';
import type { RemitQuoteInput } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useIsShown } from '#/core/navigation/useIsShown';
import { isRefusal } from '#/core/submission/isRefusal';
import type { RemitQuote } from '#/domain/remit/remitSlice';
import { REMIT_LOG_TAG, RemitAttributes, remitTaggings } from '#/domain/remit/remitTaggings';
import { refetchRecipients } from '../recipients/useRemitRecipients';
import { useRequestRemitQuote } from './useRequestRemitQuote';

/** What is quoted while the customer has typed nothing. It can never be confirmed. */
export const SAMPLE_AMOUNT = 1000;

const EXPIRY_MARGIN = 5000;
const LEAST_COUNTDOWN = 3000;

/**
 * By the bank's clock alone, so that a wrong one on the phone does not ask for quotes without end. The quote may have
 * aged for as long as its answer took.
 */
export const getCountdown = (
  { createdAt, expirationTime }: Pick<RemitQuote, 'createdAt' | 'expirationTime'>,
  answeredIn: number,
) =>
  expirationTime
    ? Math.max(Date.parse(expirationTime) - Date.parse(createdAt) - answeredIn - EXPIRY_MARGIN, LEAST_COUNTDOWN)
    : undefined;

type Answer = { key: string; quote?: RemitQuote; endsAt?: number; hasRunOut?: boolean };

/** Keeps a quote for this very request. While it `isHeld` for review, no figure changes unless the customer asks. */
export function useFreshQuote(request: RemitQuoteInput, isHeld: boolean) {
  const { requestRemitQuote, latestQuote } = useRequestRemitQuote();
  const isShown = useIsShown();
  const [answer, setAnswer] = useState<Answer>();
  const [round, setRound] = useState(0);
  const key = JSON.stringify([request, round]);
  const isTyping = useDebouncedValue(JSON.stringify(request)) !== JSON.stringify(request);
  const current = answer?.key === key ? answer : undefined;
  const renew = () => setRound((last) => last + 1);

  const fetchRemitQuote = useEffectEvent(async () => {
    const response = await requestRemitQuote({ variables: { input: request } }).catch((error: unknown) => {
      Logger.warn(error, {}, REMIT_LOG_TAG);
      // The recipient may have been deleted on another phone. The form follows the list, and asks again without them.
      if (request.recipientId && isRefusal(error)) void refetchRecipients();
    });
    if (!response) return undefined;
    Tagger.track(remitTaggings.REMT_GET_QUOTE, {
      [RemitAttributes.SendAmount]: request.sourceAmount ?? 0,
      [RemitAttributes.SendCurrency]: request.sourceCurrency,
      [RemitAttributes.TargetAmount]: request.targetAmount ?? 0,
      [RemitAttributes.TargetCurrency]: request.targetCurrency,
    });
    return response.data?.requestRemitQuote;
  });

  const isWanted = !current && !isTyping;
  useEffect(() => {
    if (!isWanted) return;
    let isLate = false;
    const askedAt = Date.now();
    void fetchRemitQuote().then((quote) => {
      const countdown = quote && getCountdown(quote, Date.now() - askedAt);
      if (!isLate) setAnswer(countdown ? { key, quote, endsAt: Date.now() + countdown } : { key });
    });
    return () => {
      isLate = true;
    };
  }, [key, isWanted]);

  // A timer stands still while the phone sleeps, so it is set anew on the return.
  useEffect(() => {
    if (!current?.endsAt || current.hasRunOut) return;
    const timer = setTimeout(() => setAnswer({ ...current, hasRunOut: true }), current.endsAt - Date.now());
    return () => clearTimeout(timer);
  }, [current, isShown]);

  const hasRunOut = current?.hasRunOut ?? false;
  if (hasRunOut && isShown && !isHeld) renew();

  return {
    quote: current?.quote,
    latestQuote,
    endsAt: current?.endsAt,
    hasRunOut,
    hasFailed: current !== undefined && !current.quote,
    renew,
  };
}
