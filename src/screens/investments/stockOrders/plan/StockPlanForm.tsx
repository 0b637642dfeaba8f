import '#/domain/investments/orders/orderTexts';
import './texts';
import '../confirmation/texts';
import '../../plans/controls/stockPlanTexts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CurrencyCode, InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { StockCompanyLogo } from '#/domain/investments/logo/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/orders/stockTitles';
import { US_RECURRING_MIN_AMOUNT } from '#/domain/investments/orders/tradingConstants';
import { getProductInvestmentRuleListQueryVariables } from '../../common/rules/investmentRules';
import { type InvestmentPlanFragment, useInvestmentRuleListQuery } from '../../common/rules/investmentRules.generated';
import { usePurchaseCost } from '../../common/rules/usePurchaseCost';
import { FrequencyPickerDrawer } from '../../plans/controls/FrequencyPickerDrawer';
import { StockRecurringOrderFooterView } from '../../plans/controls/StockRecurringOrderFooterView';
import { StockRecurringOrderView } from '../../plans/controls/StockRecurringOrderView';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';
import { useStockName } from '../../product/quotes/useStockName';
import { Quotes } from '../quotes/Quotes';
import type { OrderStockInfo, OrderStockQuotes } from '../quotes/useInvestmentOrderData';
import { useInvestmentSettlementAccount } from '../settlement/useInvestmentSettlementAccount';
import { RecurringOrderConfirmationModal } from './RecurringOrderConfirmationModal';
import { submitStockPlan } from './submitStockPlan';

type Props = {
  info: OrderStockInfo;
  quotes?: OrderStockQuotes;
  onRefresh: () => void;
  /** The plan that changes. */
  editedRule?: InvestmentPlanFragment;
  /** Turns the plan back into a single purchase, where the form came from one. */
  onStopRecurring?: () => void;
  renderFooterWrapper?: UserInputTemplateProps['renderFooterWrapper'];
};

/** How much a plan invests, when, and from which account. */
export function StockPlanForm({ info, quotes, onRefresh, editedRule, onStopRecurring, renderFooterWrapper }: Props) {
  const t = useTranslation();
  const name = useStockName(info);
  const currency = CurrencyCode.USD;
  const [amount, setAmount] = useState(editedRule?.amount ?? 0);
  const picker = useInvestmentFrequencyPicker({ defaultDays: editedRule?.daysOfMonth });
  const settlement = useInvestmentSettlementAccount(currency, undefined, 'ICA', editedRule?.tmAccountId);
  const isFromMainAccount = settlement.settlementAccountType === 'CASA';
  const confirmation = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const plans = useInvestmentRuleListQuery({
    variables: getProductInvestmentRuleListQueryVariables(InvestmentRuleProductType.SecuritiesUs),
    skip: Boolean(editedRule),
  });
  const existingRule = plans.data?.investmentRuleList.find(({ productCode }) => productCode === info.ric);

  const cost = usePurchaseCost({
    amount,
    allocations: [{ ric: info.ric, percentage: 100 }],
    isOnScreen: confirmation.isVisible,
  });

  const isBelowMinimum = amount > 0 && amount < US_RECURRING_MIN_AMOUNT;
  const frequency = t('investments.stockRecurringOrder.frequency.label', { days: picker.recurringOrderRunDayLabel });
  const keyValueItems: KeyValueItemType[] = [
    {
      keyTitle: t('investments.order.confirmation.fields.instruction'),
      value: t('investments.stockRecurringOrder.confirm.instruction'),
    },
    { keyTitle: t('investments.order.confirmation.fields.stock'), value: name, multipleLines: true },
    {
      keyTitle: t('investments.stockRecurringOrder.confirm.amount'),
      value: amountWithCurrency(amount, currency),
    },
    { keyTitle: t('investments.order.confirmation.fields.frequency'), value: frequency, multipleLines: true },
    {
      keyTitle: t('investments.stockRecurringOrder.paidFrom'),
      value: settlement.settlementAccountLabel,
      multipleLines: true,
    },
  ];

  const submission = useSubmission(submitStockPlan, {
    onDone() {
      confirmation.hide();
      NavigationService.replace(Routes.InvestmentsStockRecurringOrderSuccess, {
        keyValues: keyValueItems,
        isEditMode: Boolean(editedRule),
      });
    },
    onRefused({ errorCode }) {
      confirmation.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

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
          isDisabled: !amount || isBelowMinimum || picker.days.length === 0 || !settlement.settlementAccountTmId,
          onPress: confirmation.show,
        }}
      >
        <View style={styles.form}>
          <Quotes quotes={quotes} info={info} onRefresh={onRefresh} />
          <StockRecurringOrderView
            amount={amount}
            onChangeAmount={setAmount}
            currency={currency}
            existingRule={existingRule}
            minimumAmountNotMetError={
              isBelowMinimum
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
        keyValueItems={[...keyValueItems, ...cost.rows]}
        isDisabled={cost.total === undefined}
        isVisible={confirmation.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={confirmation.hide}
        onConfirm={() =>
          submission.submit({
            existingRuleId: editedRule?.id,
            ric: info.ric,
            amount,
            currency,
            days: picker.days,
            tmAccountId: settlement.settlementAccountTmId,
          })
        }
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({ form: { gap: Spacings.L, paddingHorizontal: Spacings.L } });
