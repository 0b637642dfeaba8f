/*
 * Lets the customer enter or change a monthly plan, check it on a sheet and send it. useStockPlan
 * holds the entries and says when they can be reviewed; its result goes whole into
 * useStockPlanSubmission, which supplies the sheet, the rows and the confirm action. The review
 * button opens the sheet, and confirming there starts the submission that the surrounding frame
 * follows. The same form serves a screen of its own and a purchase form that has been switched to
 * recurring.
 */
import '#/domain/investments/orders/orderTexts';
import './texts';
import '../confirmation/texts';
import '../../plans/controls/stockPlanTexts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { US_RECURRING_MIN_AMOUNT } from '#/domain/investments/orders/tradingConstants';
import type { InvestmentPlanFragment } from '../../common/rules/investmentRules.generated';
import { FrequencyPickerDrawer } from '../../plans/controls/FrequencyPickerDrawer';
import { StockRecurringOrderFooterView } from '../../plans/controls/StockRecurringOrderFooterView';
import { StockRecurringOrderView } from '../../plans/controls/StockRecurringOrderView';
import { useStockName } from '../../product/quotes/useStockName';
import { Quotes } from '../quotes/Quotes';
import type { OrderStockInfo, OrderStockQuotes } from '../quotes/useInvestmentOrderData';
import { RecurringOrderConfirmationModal } from './RecurringOrderConfirmationModal';
import { useStockPlan } from './useStockPlan';
import { useStockPlanSubmission } from './useStockPlanSubmission';

/**
 * The optional props work apart from each other: entry decides who holds the amount,
 * onStopRecurring whether the frequency is set in the footer or in the body, and editedRule
 * whether a plan is changed or made.
 */
type Props = {
  info: OrderStockInfo;
  /**
   * May be missing. The amount, days and account do not depend on it, so a plan can be entered and
   * reviewed without a quote.
   */
  quotes?: OrderStockQuotes;
  onRefresh: () => void;
  /** The plan that changes. */
  editedRule?: InvestmentPlanFragment;
  /** The amount where the form came from a single purchase, perhaps while it was being typed. */
  entry?: { amount: number; setAmount: (amount: number) => void; isTyping: boolean };
  /** Turns the plan back into a single purchase, where the form came from one. */
  onStopRecurring?: () => void;
  /**
   * Handed on as it is to the template, so a surrounding form can wrap the footer in its own view.
   */
  renderFooterWrapper?: UserInputTemplateProps['renderFooterWrapper'];
};

/** How much a plan invests, when, and from which account. */
export function StockPlanForm({ info, quotes, onRefresh, editedRule, entry, ...props }: Props) {
  const { onStopRecurring, renderFooterWrapper } = props;
  const t = useTranslation();
  const name = useStockName(info);
  // With an entry, what is typed here goes straight to the caller's setter, so the amount survives
  // when the form turns back into a single purchase. An edited plan supplies the first amount and
  // days and its account.
  const plan = useStockPlan(info.ric, editedRule, entry);
  const { amount, currency, picker, frequency, settlement } = plan;
  // submission goes to the frame and to the sheet's loading state, sheet to the review button and
  // the modal, and what is left in review fills the rows, the confirm button and the alert.
  const { sheet, submission, ...review } = useStockPlanSubmission(plan, name);
  // The toggle switches between two account types, 'CASA' when on and 'ICA' when off. Any other
  // type shows as off, and the next press sets 'CASA'.
  const isFromMainAccount = settlement.settlementAccountType === 'CASA';

  // The frequency control appears in one place only: in the footer beside the recurring toggle
  // when the plan can be turned back into a purchase, otherwise as a row with its own drawer. The
  // account toggle is left out for a change, because changing a plan sends just its amount and
  // days. The sheet hides once the submission has a page to show, so the two do not lie over each
  // other, and the alert stays outside the template so that it does not scroll with the form.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<Amount fontSize="l" amount={amount} currencyLabel={currency} />}
    >
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        imageComponent={<StockCompanyLogo ticker={info.ticker} size="MD" />}
        title={
          editedRule
            ? t('investments.stockRecurringOrder.title.edit')
            : t('investments.stockRecurringOrder.title', { stock: name })
        }
        description={formatStockTitle(info.ric)}
        keyboardShouldPersistTaps="handled"
        keyboardAwareScrollViewEnabled
        footerChildren={
          onStopRecurring ? (
            <StockRecurringOrderFooterView
              isRecurring
              isRecurringOrderActive
              onToggle={onStopRecurring}
              frequencyPickerProps={picker}
            />
          ) : undefined
        }
        renderFooterWrapper={renderFooterWrapper}
        primaryBtn={{
          label: t('investments.stockRecurringOrder.review'),
          isDisabled: !plan.canReview,
          onPress: sheet.show,
        }}
      >
        <View style={styles.form}>
          <Quotes quotes={quotes} info={info} onRefresh={onRefresh} />
          <StockRecurringOrderView
            amount={amount}
            onChangeAmount={plan.setAmount}
            currency={currency}
            focus={entry?.isTyping}
            existingRule={plan.existingRule}
            minimumAmountNotMetError={
              plan.isBelowMinimum
                ? t('investments.stockRecurringOrder.belowMinimum', { minAmount: US_RECURRING_MIN_AMOUNT, currency })
                : undefined
            }
          />
          {!editedRule && (
            <ToggleItem
              title={t('investments.stockRecurringOrder.fromMainAccount.title')}
              subtitle={t('investments.stockRecurringOrder.fromMainAccount.subtitle')}
              value={isFromMainAccount}
              onToggle={() => settlement.setSettlementAccountType(isFromMainAccount ? 'ICA' : 'CASA')}
            />
          )}
          {!onStopRecurring && (
            <>
              <KeyValueField
                keyTitle={t('investments.order.confirmation.fields.frequency')}
                value={frequency}
                hasDrawer
                onIconPress={picker.onDateSelectionIconPress}
              />
              <FrequencyPickerDrawer
                {...picker}
                title={t('investments.order.frequency.modal.title')}
                footerDescription={t('investments.order.frequency.modal.footerDescription')}
              />
            </>
          )}
        </View>
      </UserInputTemplate>
      <RecurringOrderConfirmationModal
        keyValueItems={review.keyValueItems}
        isDisabled={!review.isComplete}
        isVisible={sheet.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={sheet.hide}
        onConfirm={review.confirm}
      />
      {review.errorAlert}
    </SubmissionFrame>
  );
}

/**
 * The gap stands between the rows that are there, so leaving out the account toggle or the
 * frequency leaves no hole.
 */
const styles = StyleSheet.create({ form: { gap: Spacings.L, paddingHorizontal: Spacings.L } });
