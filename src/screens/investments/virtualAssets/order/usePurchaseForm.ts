/*
 * Joins the purchase's recurring switch, day picker and order into one form object, which the
 * rules and the submission then read. The plan state and the picked days go into the order hook,
 * which sizes and describes the purchase accordingly.
 */
import './texts';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { Frequency } from '../../plans/controls/Frequency';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';
import type { RecurringEditModeParams } from '../confirmation/SubmitOrderParams';
import { InputMode } from './constants';
import { type OrderFormProps, useVirtualAssetOrder } from './useVirtualAssetOrder';

export type PurchaseStart = { defaultIsRecurring?: boolean; recurringEditModeParams?: RecurringEditModeParams };

/** A purchase as the customer enters it: once, or as a plan. */
export function usePurchaseForm({
  defaultIsRecurring = false,
  recurringEditModeParams: editedPlan,
  ...props
}: OrderFormProps & PurchaseStart) {
  const t = useTranslation();
  const [isRecurring, setIsRecurring] = useState(defaultIsRecurring);
  // An edited plan counts as a plan whatever the switch says.
  const isPlan = isRecurring || editedPlan !== undefined;
  const picker = useInvestmentFrequencyPicker({
    defaultDays: editedPlan?.daysOfMonth,
    frequency: Frequency.MONTHLY_MULTIPLE,
  });
  const order = useVirtualAssetOrder({
    ...props,
    direction: OrderDirection.Buy,
    plan: {
      isActive: isPlan,
      frequencyLabel: t('investments.va.buy.recurringOrder.frequency.value', {
        days: picker.recurringOrderRunDayLabel,
      }),
      initialAmount: editedPlan?.amount,
    },
  });
  const { mode, size } = order;

  return {
    asset: props.asset,
    order,
    amount: size.fiatAmount ?? 0,
    picker,
    isPlan,
    isRecurring,
    editedPlan,
    toggleRecurring(isOn: boolean) {
      // A plan is entered in money, so a typed quantity is converted along with the mode. At a
      // price of 30,000, 0.01 units become 300; without the conversion the 0.01 would be read as
      // dollars.
      if (isOn && mode.inputMode === InputMode.ASSET) {
        size.convert();
        mode.setInputMode(InputMode.FIAT);
      }
      setIsRecurring(isOn);
    },
  };
}

export type PurchaseForm = ReturnType<typeof usePurchaseForm>;
