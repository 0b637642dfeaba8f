/*
 * Confirms a fund purchase or a monthly plan, taking the order's details from the route's params.
 * `daysOfMonth` tells the two apart: it fills the frequency row and selects the plan's title and
 * description, and without it the row is hidden and the texts of a single buy appear. The expanded
 * state lives here because the rows depend on it, while the template draws the toggle that changes
 * it.
 */
import '#/domain/investments/orders/orderTexts';
import '../texts';
import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { getRecurringOrderRunDayLocalisedLabel } from '../../../plans/controls/getRecurringOrderRunDayLocalisedLabel';
import { useOrderConfirmationDateItems } from '../../common/schedule';
import { FundTradeSuccessScreenTemplate } from './FundTradeSuccessScreenTemplate';

export function MutualFundBuySuccessScreen({ route }: ScreenProps<'MutualFundBuySuccess'>) {
  const { isin, fundName, shareClass, currency, amount, daysOfMonth, orderSchedule } = route.params;
  const t = useTranslation();
  const dates = useDayjsi18n();
  // A hook, so it runs for a plan too; which date rows come back rests on `orderSchedule`, which
  // may be `null`.
  const dateItems = useOrderConfirmationDateItems(orderSchedule);
  const [isExpanded, setIsExpanded] = useState(false);

  const details: KeyValueItemType[] = [
    { keyTitle: t('mutualFunds.order.confirmation.shareClass'), value: shareClass },
    { keyTitle: t('mutualFunds.order.confirmation.isin'), value: isin },
    { keyTitle: t('mutualFunds.order.confirmation.account'), value: t('mutualFunds.order.confirmation.account.cash') },
  ];
  // Stays `undefined` for a single purchase. With days such as `[15]` it is the label that goes
  // into the frequency text, and `Boolean(day)` below turns on the plan's wording. An empty list
  // is truthy, so it would still reach the label function.
  const day = daysOfMonth && getRecurringOrderRunDayLocalisedLabel(daysOfMonth, dates);

  return (
    <FundTradeSuccessScreenTemplate
      confirmationFields={[
        { keyTitle: t('mutualFunds.order.confirmation.fund'), value: fundName, multipleLines: true },
        {
          keyTitle: t('mutualFunds.order.confirmation.amount'),
          value: amountWithCurrency(amount, currency),
        },
        {
          keyTitle: t('investments.order.confirmation.fields.frequency'),
          value: day && t('investments.order.frequency.monthly.fixedDate', { day }),
          isFieldHidden: !day,
        },
        ...dateItems,
        ...(isExpanded ? details : []),
      ]}
      isExpanded={isExpanded}
      setIsExpanded={setIsExpanded}
      orderSide={MutualFundOrderSide.Buy}
      isRecurring={Boolean(day)}
    />
  );
}
