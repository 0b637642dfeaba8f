/*
 * Switches between a single purchase and a recurring plan for the same stock. The entered order is
 * held here, above both forms, so a typed dollar amount survives the switch: the plan form gets
 * the dollars and their setter, the order form the whole entry. The toggles in the footer and in
 * the keyboard toolbar set the same state.
 */
import './texts';
import '../../plans/controls/texts';
import { useState } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { InvestmentRecurringKeyboardToolbarFooterWrapper } from '../../plans/controls/InvestmentRecurringKeyboardToolbarFooterWrapper';
import { StockRecurringOrderFooterView } from '../../plans/controls/StockRecurringOrderFooterView';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';
import { StockPlanForm } from '../plan/StockPlanForm';
import type { OrderFormProps } from './OrderFormProps';
import { StockOrderForm } from './StockOrderForm';
import { useEnteredOrder } from './useEnteredOrder';
import { useStockOrderMethodSelector } from './useStockOrderMethodSelector';

type RenderFooterWrapper = NonNullable<UserInputTemplateProps['renderFooterWrapper']>;

/** One purchase, or a plan that buys every month. */
export function BuyUS(props: OrderFormProps) {
  const t = useTranslation();
  const arePlansOn = useIsCustomerFeatureFlagEnabled('invest_sip_us_stock');
  // An open order that is being changed can't become a plan, so edit mode rules the toggles out
  // too.
  const canBePlan = arePlansOn && props.info.supportFractionalTrading && !props.editModeParams;
  const startsPlans = useTypedSelector((state) => state.investments.startsPlans);
  // Both values count on the first render only. A later change of the flag or the store doesn't
  // move the customer's choice.
  const [isRecurring, setIsRecurring] = useState(canBePlan && startsPlans);
  // Remembers where the last switch came from: true from the keyboard toolbar, false from the
  // footer. The plan form receives it with the amount.
  const [isTyping, setIsTyping] = useState(false);
  const entry = useEnteredOrder(props);
  const toolbar = useComponentLayout();
  const frequencyPickerProps = useInvestmentFrequencyPicker({});
  const { StockOrderMethodToggle, stockOrderMethodToggleProps, selectedStockOrderMethod } =
    useStockOrderMethodSelector();

  // Both forms use this wrapper, so the toolbar and its toggle stay available on either side of
  // the switch. The toolbar's measured height is fed back in as toolbarHeight.
  const renderFooterWrapper: RenderFooterWrapper = ({ renderDefaultFooter, footerHeight, onLayout }) => (
    <InvestmentRecurringKeyboardToolbarFooterWrapper
      hasToolbar
      toolbarHeight={toolbar.height}
      onToolbarLayout={toolbar.onLayout}
      childrenHeight={footerHeight}
      isRecurring={isRecurring}
      onToggle={(isPlan) => {
        setIsTyping(true);
        setIsRecurring(isPlan);
      }}
      title={t('investments.order.recurringOrderBanner.title')}
      description={t('investments.order.recurringOrderBanner.description')}
    >
      {renderDefaultFooter(onLayout)}
    </InvestmentRecurringKeyboardToolbarFooterWrapper>
  );

  // The two forms are different components, so switching unmounts one and drops its own state.
  // Whatever must outlast that belongs in this component, as the entry and the selected method do.
  if (isRecurring) {
    return (
      <StockPlanForm
        {...props}
        entry={{ amount: entry.size.typedDollars, setAmount: entry.size.setDollars, isTyping }}
        onStopRecurring={() => setIsRecurring(false)}
        renderFooterWrapper={renderFooterWrapper}
      />
    );
  }
  return (
    <StockOrderForm
      {...props}
      entry={entry}
      method={selectedStockOrderMethod}
      methodToggle={<StockOrderMethodToggle {...stockOrderMethodToggleProps} />}
      hasShortfallOffer
      footerChildren={
        canBePlan ? (
          <StockRecurringOrderFooterView
            isRecurring={false}
            isRecurringOrderActive={false}
            onToggle={(isPlan) => {
              setIsTyping(false);
              setIsRecurring(isPlan);
            }}
            frequencyPickerProps={frequencyPickerProps}
          />
        ) : undefined
      }
      renderFooterWrapper={canBePlan ? renderFooterWrapper : undefined}
    />
  );
}
