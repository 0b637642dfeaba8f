/*
 * Keeps the one amount that was typed and derives the other from a fresh quote. Typed side,
 * currencies and recipient go into `useFreshQuote`; its answer fills the opposite side, and both
 * amounts are then checked against minimum, limits and balance. Fixing the other side may have to
 * wait for a quote, so the switch is kept as pending state and completed during a later render.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { getNumberOfDecimalPlaces } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { limitsOfLaterDays, openExceededLimits } from '#/domain/remit/gate/remitLimits';
import type { CarriedAmounts } from '../feature';
import { SAMPLE_AMOUNT, useFreshQuote } from '../quote/useFreshQuote';
import { RecurringRemittanceInputType, type RemitSide } from './RecurringRemittanceInputType';
import type { RemitInputData } from './RemitInputLoader';
import { getLimitsAbroad, toLimitAmount, useRemitInputError } from './useRemitInputError';

export type AmountOpening = CarriedAmounts & {
  sourceCurrency?: CurrencyCode;
  instructionType?: RecurringRemittanceInputType;
  isRecurring: boolean;
};

type Target = { targetCurrency: CurrencyCode; recipientId?: string; isHeld: boolean };

/** What is sent and what arrives, by a quote that stays fresh, and what speaks against the amount. */
export function useRemitAmount(
  { currencyPairSpec, balances }: Pick<RemitInputData, 'currencyPairSpec' | 'balances'>,
  { isRecurring, originalSourceAmount, originalTargetAmount, ...opening }: AmountOpening,
  { targetCurrency, recipientId, isHeld }: Target,
) {
  const t = useTranslation();
  const [chosenSource, setSourceCurrency] = useState(opening.sourceCurrency ?? CurrencyCode.HKD);
  // An original target amount, or an instruction that keeps the target, opens on the target side;
  // everything else opens on the source side.
  const [typed, setTyped] = useState<{ side: RemitSide; amount?: number }>(
    originalTargetAmount || opening.instructionType === RecurringRemittanceInputType.TARGET_AMOUNT
      ? { side: 'target', amount: originalTargetAmount }
      : { side: 'source', amount: originalSourceAmount },
  );
  /** What was typed before the other side was fixed. The way back through a rate would lose some cents of it. */
  const [typedBefore, setTypedBefore] = useState<{ side: RemitSide; amount?: number; pair: string }>();
  /** The side that is to be fixed once a quote says how much that is. */
  const [nextSide, setNextSide] = useState<RemitSide>();
  const { transactionLimits, refetch: refetchLimits } = useTransactionLimits();
  useRefetchOnReturn(refetchLimits);

  // The same currency cannot be on both sides, so a clash falls back to HKD. The choice itself is
  // kept: with GBP chosen and the target moving from GBP to EUR, the source goes from HKD back to
  // GBP.
  const sourceCurrency = chosenSource === targetCurrency ? CurrencyCode.HKD : chosenSource;
  const { side } = typed;
  const typedCurrency = side === 'source' ? sourceCurrency : targetCurrency;
  // Rounds down so that the amount never exceeds what was typed: 10.019 becomes 10.01 with two
  // decimal places. The raw value stays in `typed`, so a currency with more places gets its digits
  // back. Undefined and 0 pass through.
  const amount =
    typed.amount &&
    new Decimal(typed.amount).toDecimalPlaces(getNumberOfDecimalPlaces(typedCurrency), Decimal.ROUND_DOWN).toNumber();
  // `||` also replaces 0, so a rate can be shown before anything is typed. `priced` stays
  // undefined meanwhile, which keeps the sample out of the amounts.
  const asked = amount || SAMPLE_AMOUNT;
  const fixed = side === 'source' ? { sourceAmount: asked } : { targetAmount: asked };
  const live = useFreshQuote({ sourceCurrency, targetCurrency, ...fixed, recipientId }, isHeld);
  const priced = amount ? live.quote : undefined;
  const sourceAmount = side === 'source' ? amount : priced?.sourceAmount;
  const targetAmount = side === 'target' ? amount : priced?.targetAmount;

  const pair = sourceCurrency + targetCurrency;

  // A newly typed amount cancels a pending switch and forgets the remembered one, as both belong
  // to the old figure.
  function setAmount(typedSide: RemitSide, value: number | undefined) {
    setNextSide(undefined);
    setTypedBefore(undefined);
    setTyped({ side: typedSide, amount: value });
  }

  // Switches at once if there is no amount or the side is already right, and restores the
  // remembered amount if the pair is unchanged. Otherwise it waits for a quote. Say 5001 is typed
  // as source and quoted at 500.10: fixing the target takes 500.10, and fixing the source again
  // gives 5001.
  function fixSide(fixedSide: RemitSide) {
    if (!amount || fixedSide === side) setAmount(fixedSide, amount);
    else if (typedBefore?.side === fixedSide && typedBefore.pair === pair) setAmount(fixedSide, typedBefore.amount);
    else setNextSide(fixedSide);
  }

  // State is set while rendering, and this ends after one pass because `setAmount` clears
  // `nextSide`. `setTypedBefore` has to come second, since `setAmount` clears that too.
  if (nextSide && priced) {
    setAmount(nextSide, nextSide === 'source' ? sourceAmount : targetAmount);
    setTypedBefore({ side, amount, pair });
  }

  const specOf = (currency: CurrencyCode) => currencyPairSpec.find((spec) => spec.currency === currency);
  const limitAmount = toLimitAmount(sourceAmount, specOf(sourceCurrency)?.hkdRate);
  // An instruction is measured against the limits of later days, not against what is left today.
  const dayLimits = transactionLimits && isRecurring ? limitsOfLaterDays(transactionLimits) : transactionLimits;
  const amountError = useRemitInputError({
    sellAmount: sourceAmount,
    sellCurrency: sourceCurrency,
    buyAmount: targetAmount,
    buyCurrency: targetCurrency,
    minSellAmount: specOf(sourceCurrency)?.minAmount,
    maxBuyAmount: specOf(targetCurrency)?.maxAmount,
    limits: dayLimits && getLimitsAbroad(dayLimits, dayLimits.overseasTransferLimits),
    limitAmount,
    disabledReason: priced?.disabledReason,
  });
  const balance = balances.find(({ currencyCode }) => currencyCode === sourceCurrency)?.balance ?? 0;
  // An instruction pays out later, so today's balance does not count against it. A currency
  // without a balance entry counts as 0.
  const isShort = !isRecurring && (sourceAmount ?? 0) > balance;
  // A limit or minimum message comes before the one about the balance, so one message shows at a
  // time.
  const errorMessage = amountError?.message ?? (isShort ? t('remit.input.error.balance') : undefined);

  return {
    sourceCurrency,
    targetCurrency,
    /** Which of the two amounts was typed, and what. */
    side,
    /** The side whose amount each transfer keeps. */
    fixedSide: nextSide ?? side,
    amount,
    sourceAmount,
    targetAmount,
    balance,
    live,
    errorMessage,
    isReady: priced !== undefined && !errorMessage,
    fixSide,
    raiseLimit:
      amountError?.isOverDailyLimit && dayLimits
        ? () => openExceededLimits(dayLimits, { amountToTransfer: limitAmount, isLater: isRecurring })
        : undefined,
    setAmount,
    setSourceCurrency,
  };
}
