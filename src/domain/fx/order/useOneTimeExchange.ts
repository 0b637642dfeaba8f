/*
 * Takes a one-time exchange from typed amounts to a submitted order, and returns what the form and
 * the review draw. The sides and the live quote feed the amounts, and together they make up
 * `input`. The review button has `input` validated and then opens the review; the confirm button
 * submits it. A failed validation and a refused order both end in `fail`, which closes the review,
 * shows the error and asks for a new quote.
 */
import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import type { FeeType, FxOrderInput, FxOrderOriginType, MarkupCategory } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { getFeeInfo, getMarkupInfo, getMarkupRates } from '../calculator/priceInfo';
import { useCurrencyInputs } from '../calculator/useCurrencyInputs';
import { useAmountProblem } from '../pickers/useAmountProblem';
import type { ExchangeSidesState } from '../pickers/useExchangeSides';
import { getValidationInputValues } from './getValidationInputValues';
import type { FxOrderFragment } from './order.generated';
import type { ExchangeOrder } from './orderFx';
import { useLiveQuote } from './useLiveQuote';
import { useOrderFx } from './useOrderFx';
import { useValidateFx } from './useValidateFx';

export type ExchangeTerms = { origin: FxOrderOriginType; feeType?: FeeType; markupCategory?: MarkupCategory };

type Options = ExchangeTerms & {
  sides: ExchangeSidesState;
  /** The form is out of sight, and needs no new quotes. */
  isAway?: boolean;
  onDone(result: FxOrderFragment, order: ExchangeOrder): void;
  onProcessing?(result: FxOrderFragment | undefined, order: ExchangeOrder, requestId: string): void;
};

/** From the typed amount, through quote, validation and review, to the order. */
export function useOneTimeExchange({
  sides,
  isAway = false,
  origin,
  feeType,
  markupCategory,
  onDone,
  onProcessing,
}: Options) {
  const t = useTranslation();
  const { sell, buy } = sides;
  const pair = { sellCurrency: sell.currency, buyCurrency: buy.currency };
  const sheet = useIsVisible();
  // Whoever closes the form while the bank checks the order reviews nothing.
  const review = { ...sheet, isVisible: sheet.isVisible && !isAway };
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { validateFx, isValidating } = useValidateFx();
  // The hold keeps an expired quote from being replaced while it is being validated or read, so
  // the figures do not change under the customer’s eyes. Getting a new one is then up to the
  // confirm button.
  const live = useLiveQuote({
    ...pair,
    markupCategory,
    fee: feeType,
    isHeld: isAway || review.isVisible || isValidating,
  });
  const { quote, pricingMode } = live;
  const inputs = useCurrencyInputs({
    pricingMode,
    sides,
    rate: quote?.rate,
    baseRate: quote?.baseRate,
    fee: quote?.fee,
    originalFee: quote?.originalFee,
  });
  const problem = useAmountProblem(sell, inputs.inputData);

  function fail(error: unknown) {
    review.hide();
    openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode });
    // The quote may be spent, or over.
    live.renew();
  }

  // Closes the review before the caller’s own handler runs, and passes the arguments on as they
  // came. `onProcessing` is wrapped only if it was given, because its absence has a meaning of its
  // own further down.
  const closingReview =
    <Outcome extends unknown[]>(handler: (...outcome: Outcome) => void) =>
    (...outcome: Outcome) => {
      review.hide();
      handler(...outcome);
    };
  const submission = useOrderFx({
    onDone: closingReview(onDone),
    onProcessing: onProcessing && closingReview(onProcessing),
    onRefused: fail,
  });

  const { inputData } = inputs;
  const { sellAmount, buyAmount, inputType } = inputData;
  const markupInfo = getMarkupInfo(quote);
  const price = getValidationInputValues({
    pricingMode,
    inputData,
    markupInfo,
    feeInfo: getFeeInfo(quote),
    markupRates: getMarkupRates(quote),
    latestQuoteRate: quote?.rate,
  });
  // An order takes a quote, a price and two amounts. Zero counts as missing, so an empty or zero
  // amount leaves nothing to review or confirm, and so does the time in which a new quote is
  // loading.
  const input: FxOrderInput | undefined =
    quote && price && sellAmount && buyAmount
      ? {
          ...pair,
          quoteId: quote.quoteId,
          fromAccountId: sell.id,
          toAccountId: buy.id,
          inputType,
          sellAmount,
          buyAmount,
          price,
        }
      : undefined;

  // After a failed quote request there is nothing to review, so the same button becomes the way to
  // try again.
  const reviewButton: ButtonRecord = live.hasError
    ? { label: t('common.tryAgain'), onPress: live.renew }
    : {
        label: t('accounts.fx.exchange.review'),
        isDisabled: !input || problem !== undefined,
        isLoading: isValidating,
        onPress() {
          // The check on `isValidating` drops a second press while the first is still with the
          // bank.
          if (input && !isValidating) validateFx(input).then(review.show, fail);
        },
      };

  // Once an order is being submitted, the end of its quote no longer matters: offering a new rate
  // then would swap the button in the middle of the submission.
  const needsQuote = (live.isExpired || live.hasError) && !submission.isSubmitting;
  const confirmButton: ButtonRecord = needsQuote
    ? { label: t('accounts.fx.exchange.review.newRate'), onPress: live.renew }
    : {
        label: t('common.cta.confirm'),
        isDisabled: !input,
        onPress: () => input && submission.submit({ origin, input }),
      };

  return {
    sides,
    live,
    inputs,
    markupInfo,
    review,
    submission,
    needsQuote,
    reviewButton,
    confirmButton,
    errorAlert,
    // While the order is out, the balance may already be without it.
    problem: review.isVisible ? undefined : problem,
  };
}

export type OneTimeExchange = ReturnType<typeof useOneTimeExchange>;
