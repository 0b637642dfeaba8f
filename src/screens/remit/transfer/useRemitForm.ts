import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import './texts';
import { Decimal } from 'decimal.js';
import { useEffect, useState } from 'react';
import { getNumberOfDecimalPlaces } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { limitsOfLaterDays, openExceededLimit } from '#/domain/remit/gate/remitLimits';
import { type RemitRecipient, setData } from '#/domain/remit/remitSlice';
import {
  askedDetails,
  convertSavedRecipientToRecipientDetail,
  isFormComplete,
  toValueInputs,
  withDefaults,
} from '#/domain/remit/requirements/requirementFields';
import {
  useGenerateRecipientRequirement,
  useGenerateTransferRequirement,
} from '#/domain/remit/requirements/useRequirements';
import type { CarriedAmounts } from '../feature';
import type { InstructionSchedule } from '../instructions/instructionSchedule';
import { SAMPLE_AMOUNT, useFreshQuote } from '../quote/useFreshQuote';
import { usePayeeLockNotice } from '../recipients/usePayeeLockNotice';
import { useCurrentRequirement } from '../requirements/useCurrentRequirement';
import { RecurringRemittanceInputType, type RemitSide } from './RecurringRemittanceInputType';
import type { RemitInputData } from './RemitInputLoader';
import { getLimitsAbroad, toLimitAmount, useRemitInputError } from './useRemitInputError';

export type RemitForm = ReturnType<typeof useRemitForm>;

type Opening = CarriedAmounts & {
  recipientId?: string;
  sourceCurrency?: CurrencyCode;
  targetCurrency?: CurrencyCode;
  instructionType?: RecurringRemittanceInputType;
  isRecurring: boolean;
  /** What an instruction holds by now, so that it is still there after a recipient was added. */
  schedule?: InstructionSchedule;
};

const FIRST_TARGET = CurrencyCode.GBP;

/** What a remittance and an instruction share: currencies, amount, recipient, the quote and the bank's questions. */
export function useRemitForm(
  { mainAccountId, currencyPairSpec, balances, recipients }: RemitInputData,
  opening: Opening,
) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { isRecurring, originalSourceAmount, originalTargetAmount } = opening;
  const named = recipients.find(({ id }) => id === opening.recipientId);
  const [recipientId, setRecipientId] = useState(named?.id);
  const [targetCurrency, setTargetCurrency] = useState(named?.currency ?? opening.targetCurrency ?? FIRST_TARGET);
  const [chosenSource, setSourceCurrency] = useState(opening.sourceCurrency ?? CurrencyCode.HKD);
  const [typed, setTyped] = useState<{ side: RemitSide; amount?: number }>(
    originalTargetAmount || opening.instructionType === RecurringRemittanceInputType.TARGET_AMOUNT
      ? { side: 'target', amount: originalTargetAmount }
      : { side: 'source', amount: originalSourceAmount },
  );
  const confirmation = useIsVisible();
  const lock = usePayeeLockNotice();
  const { transactionLimits, refetch: refetchLimits } = useTransactionLimits();
  useRefetchOnReturn(refetchLimits);

  const sourceCurrency = chosenSource === targetCurrency ? CurrencyCode.HKD : chosenSource;
  const recipient = recipients.find(({ id, currency }) => id === recipientId && currency === targetCurrency);
  const { side } = typed;
  const typedCurrency = side === 'source' ? sourceCurrency : targetCurrency;
  const amount =
    typed.amount &&
    new Decimal(typed.amount).toDecimalPlaces(getNumberOfDecimalPlaces(typedCurrency), Decimal.ROUND_DOWN).toNumber();
  const asked = amount || SAMPLE_AMOUNT;
  const fixed = side === 'source' ? { sourceAmount: asked } : { targetAmount: asked };
  const live = useFreshQuote(
    { sourceCurrency, targetCurrency, ...fixed, recipientId: recipient?.id },
    confirmation.isVisible,
  );
  const { quote } = live;
  const priced = amount ? quote : undefined;
  const sourceAmount = side === 'source' ? amount : priced?.sourceAmount;
  const targetAmount = side === 'target' ? amount : priced?.targetAmount;

  useEffect(() => {
    dispatch(setData('selectedRecipient', recipient));
  }, [dispatch, recipient]);

  const saved = recipient ? convertSavedRecipientToRecipientDetail(recipient) : {};
  const recipientRequirement = useGenerateRecipientRequirement({ currency: targetCurrency });
  const recipientForm = useCurrentRequirement(
    recipientRequirement,
    recipient?.id,
    {},
    quote && (() => recipientRequirement.refreshRequirement(quote.quoteId, saved)),
  );
  const transferRequirement = useGenerateTransferRequirement();
  const { transferOptions, setTransferOptions } = transferRequirement;
  const transferForm = useCurrentRequirement(
    transferRequirement,
    recipient?.id,
    transferOptions,
    quote &&
      (() =>
        transferRequirement.refreshRequirement(
          recipient?.id,
          quote.quoteId,
          targetCurrency,
          saved.legalType === 'BUSINESS',
          transferOptions,
        )),
  );
  const options = withDefaults(transferForm.groups, transferOptions);
  const needsNewDetails = recipientForm.groups !== undefined && !isFormComplete(recipientForm.groups, saved);

  const specOf = (currency: CurrencyCode) => currencyPairSpec.find((spec) => spec.currency === currency);
  const limitAmount = toLimitAmount(sourceAmount, specOf(sourceCurrency)?.hkdRate);
  const dayLimits = transactionLimits && isRecurring ? limitsOfLaterDays(transactionLimits) : transactionLimits;
  const limits = dayLimits && getLimitsAbroad(dayLimits, dayLimits.overseasTransferLimits);
  const amountError = useRemitInputError({
    sellAmount: sourceAmount,
    sellCurrency: sourceCurrency,
    buyAmount: targetAmount,
    buyCurrency: targetCurrency,
    minSellAmount: specOf(sourceCurrency)?.minAmount,
    maxBuyAmount: specOf(targetCurrency)?.maxAmount,
    limits,
    limitAmount,
    disabledReason: priced?.disabledReason,
  });
  const balance = balances.find(({ currencyCode }) => currencyCode === sourceCurrency)?.balance ?? 0;
  const errorMessage =
    amountError?.message ??
    (!isRecurring && (sourceAmount ?? 0) > balance ? t('remit.input.error.balance') : undefined);
  const isAnswered =
    transferForm.groups !== undefined && transferForm.isCurrent && isFormComplete(transferForm.groups, options);

  function onSelectRecipient(chosen: RemitRecipient) {
    if (chosen.id === recipient?.id) return;
    setTransferOptions({});
    setRecipientId(chosen.id);
  }

  function openRecipientForm(editedId?: string) {
    const { latestQuote } = live;
    if (!lock.checkUnlocked() || !latestQuote) return;
    NavigationService.replace(Routes.AddRemitRecipient, {
      ...(side === 'source' ? { originalSourceAmount: amount } : { originalTargetAmount: amount }),
      fixedCurrency: targetCurrency,
      // Any quote for this currency opens the form, also while a new one loads or has failed.
      quoteId: latestQuote.targetCurrency === targetCurrency ? latestQuote.quoteId : undefined,
      sourceCurrency,
      lastInputType: side,
      isEditMode: editedId !== undefined,
      isRecurringMode: isRecurring,
      recipientId: editedId,
      schedule: opening.schedule,
    });
  }

  return {
    mainAccountId,
    sourceCurrency,
    targetCurrency,
    sourceAmount,
    targetAmount,
    side,
    amount,
    balance,
    live,
    errorMessage,
    confirmation,
    recipient,
    needsNewDetails,
    transferForm,
    options,
    transferOptions: toValueInputs(askedDetails(transferForm.groups, options)),
    recipients: recipients.filter(({ currency }) => currency === targetCurrency),
    lockNotice: lock.lockNotice,
    isReady: Boolean(priced && recipient && isAnswered && !errorMessage && !needsNewDetails),
    raiseLimit:
      amountError?.isOverDailyLimit && dayLimits
        ? () => openExceededLimit(dayLimits, isRecurring ? undefined : limitAmount)
        : undefined,
    setAmount: (typedSide: RemitSide, value: number | undefined) => setTyped({ side: typedSide, amount: value }),
    setOption: (key: string, value: string) => setTransferOptions({ ...transferOptions, [key]: value }),
    setSourceCurrency,
    setTargetCurrency(currency: CurrencyCode) {
      if (currency === targetCurrency) return;
      setTargetCurrency(currency);
      setRecipientId(undefined);
      setTransferOptions({});
    },
    onSelectRecipient,
    onPressCreateRecipient: () => openRecipientForm(),
    onPressUpdateRecipient: () => openRecipientForm(recipient?.id),
  };
}
