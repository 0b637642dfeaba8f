/*
 * Holds the entries of a fund purchase and joins the plan query, the cash balances, the order
 * preview and the submission into one object for the screen. The selected tab decides which amount
 * counts, and that amount feeds the validation, the cash check and the order. onReview has to come
 * before onConfirm: it validates and previews the order, reads the product again and pins the plan
 * that the review is about. A refusal closes the review, reads the plan again and hands the error
 * code to the caller.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { InvestmentRuleProductType, MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { RouteParams } from '#/core/navigation/routes';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MutualFundOrderInstruction } from '#/domain/funds/MutualFundOrderInstruction';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { useInvestmentFrequencyPicker } from '../../../plans/controls/useInvestmentFrequencyPicker';
import { useFundProductLazyQuery } from '../../common/fundProduct.generated';
import { FundSubscriptionEvents, fundSubscriptionTaggings } from '../fundSubscriptionTaggings';
import { TradeInstructionType, useTradeInstructionTypeToggle } from '../TradeInstructionTypeToggle';
import { useFundOrderPreview } from '../useFundOrderPreview';
import type { useFundTradeTexts } from '../useFundTradeTexts';
import { useTradeInputField } from '../useTradeInputField';
import { findAmountError } from './amountRules';
import { useFundPurchase } from './useFundPurchase';
import { useInvestmentRuleEditing } from './useInvestmentRulePreview';

type Options = RouteParams['MutualFundBuy'] & {
  texts: ReturnType<typeof useFundTradeTexts>;
  onRefused: (errorCode?: string) => void;
};

/** A purchase as it stands in the form, once or every month: what keeps it back, its review and its order. */
export function useFundBuyForm({ productDetails, isRecurring: startsRecurring, texts, onRefused }: Options) {
  const { isin, currency } = productDetails;
  const { selectedTab, onChange } = useTradeInstructionTypeToggle(
    startsRecurring ? TradeInstructionType.Recurring : TradeInstructionType.OneTime,
  );
  const isRecurring = selectedTab === TradeInstructionType.Recurring;

  const rule = useInvestmentRuleEditing(isRecurring, InvestmentRuleProductType.FundExclusive, isin);
  const picker = useInvestmentFrequencyPicker({ defaultDays: rule.defaultFrequencyPickerDays });
  // One amount for each tab, so that switching back finds what was entered there. A key that is
  // present but undefined means the field was cleared, which is why the next step looks for the
  // key and not for a value: with a plan of 500, clearing the field leaves it empty instead of
  // bringing the 500 back.
  const [typed, setTyped] = useState<{ [Type in TradeInstructionType]?: number }>({});
  const otherTab = isRecurring ? TradeInstructionType.OneTime : TradeInstructionType.Recurring;
  // Whoever turns a purchase into a plan, or back, goes on with its amount, unless a plan has one.
  const amount = selectedTab in typed ? typed[selectedTab] : (rule.preFilledAmount ?? typed[otherTab]);

  const cash = useQueryState(
    useInvestmentBalances({ fetchPolicy: 'cache-and-network' }),
    (data) => data.investmentBalance,
  );
  const balance = cash.data?.balances.find(({ balanceCurrency }) => balanceCurrency === currency);
  // A monthly order is not held against today's cash. Spending the whole buying power is allowed,
  // so with 1000 to spend an amount of 1000 passes and 1000.01 does not. As long as no balance in
  // the fund's currency is known, this stays false.
  const isAboveCash = !isRecurring && amount !== undefined && balance !== undefined && amount > balance.buyingPower;
  // Without knowing whether there is a plan, a second one could be made.
  const isPlanUnknown = isRecurring && (rule.isLoading || rule.hasError);
  // Keeps the review closed while confirming would only send the plan back with the amount and
  // days it has.
  const isUnchangedPlan = rule.checkIsRuleEditingDisabled(amount, picker.days);

  const validate = (value: number | undefined) => findAmountError(value, productDetails);
  const field = useTradeInputField(amount, validate);
  const review = useIsVisible();
  // A new plan is on the bank's list before the customer sees what became of it.
  const [reviewedPlanId, setReviewedPlanId] = useState<string>();
  // Pinned while the review is open: if there was no plan when it began, this stays undefined even
  // after the list shows one, so isChange and the chosen submission do not flip halfway. Outside
  // the review it follows the query.
  const planId = review.isVisible ? reviewedPlanId : rule.existingRule?.id;
  const preview = useFundOrderPreview({
    isin,
    orderSide: MutualFundOrderSide.Buy,
    isReviewing: review.isVisible,
    skipOrderSchedule: isRecurring,
    // Stores the error as well as answering, so a wrong amount is marked even if the field was not
    // left first. An empty field yields no error from the amount rules, hence the separate test
    // for undefined.
    validateBeforeSubmit() {
      const errorType = validate(amount);
      field.setErrorType(errorType);
      return amount !== undefined && !errorType && !isAboveCash;
    },
  });

  // The form may have been opened with the fees of last month.
  const [readProduct, { data: latest }] = useFundProductLazyQuery({
    fetchPolicy: 'network-only',
    errorPolicy: 'ignore',
  });
  // Falls back to the product the form was opened with until the new read arrives, or if it brings
  // nothing.
  const product = latest?.fundProduct ?? productDetails;

  const { submission, submit } = useFundPurchase({
    reviewedFeeRate: product.subscriptionFeeRate,
    fund: { isin, currency, fundName: texts.fundName, shareClass: texts.shareClass },
    isRecurring,
    existingPlanId: planId,
    preview,
    // Hiding the review also lets go of the pinned plan id, so the list that is read again decides
    // whether the next go changes a plan or makes one.
    onRefused(errorCode) {
      review.hide();
      // The plan may have ended elsewhere, and what is entered makes a new one then.
      void rule.refetch();
      onRefused(errorCode);
    },
  });

  return {
    /** With the fees as they were at the latest review. */
    product,
    selectedTab,
    isRecurring,
    isChange: isRecurring && planId !== undefined,
    rule,
    picker,
    amount,
    // Writes to the selected tab and leaves the amount of the other one as it was.
    setAmount: (value: number | undefined) => setTyped({ ...typed, [selectedTab]: value }),
    field,
    cash,
    balance,
    isAboveCash,
    canReview: Boolean(amount) && !isUnchangedPlan && !isAboveCash && !isPlanUnknown,
    preview,
    review,
    submission,

    onSelectOrderFrequency(type: TradeInstructionType) {
      // Pressing the tab that is already selected is not tracked as a choice, though onChange
      // still runs.
      if (type !== selectedTab) {
        Tagger.track(fundSubscriptionTaggings[FundSubscriptionEvents.SELECT_ORDER_FREQUENCY], {
          [EventTaggingAttributeName.Isin]: isin,
          [EventTaggingAttributeName.OrderType]:
            type === TradeInstructionType.Recurring
              ? MutualFundOrderInstruction.RecurringBuy
              : MutualFundOrderInstruction.Buy,
        });
      }
      onChange(type);
    },

    async onReview() {
      Keyboard.dismiss();
      // Both requests run side by side, and the review waits for both, so that it opens with the
      // fee rate just read. A failed product read becomes undefined and does not hold the review
      // back, whereas a preview that turns the order down does.
      const [canBeOrdered] = await Promise.all([
        preview.onPreviewOrder(),
        readProduct({ variables: { isin } }).catch(() => undefined),
      ]);
      if (!canBeOrdered) return;
      // From the moment the review is visible, planId is taken from here. Undefined means that
      // confirming a monthly order makes a new plan.
      setReviewedPlanId(rule.existingRule?.id);
      review.show();
    },

    onConfirm() {
      // The account comes with the cash balances, so nothing is sent until those have loaded. The
      // days go along for a single purchase too, where submit leaves them out.
      const tmAccountId = cash.data?.tmAccountId;
      if (amount !== undefined && tmAccountId) submit({ amount, tmAccountId, daysOfMonth: picker.days });
    },
  };
}
