/*
 * Confirms a fund sale by passing the route's params, which are a complete `FundSale`, to the hook
 * that builds its rows. The expanded state is kept here, since both that hook and the template
 * need it.
 */
import { useState } from 'react';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { flattenKeyValuesItemsOrGroups } from '../flattenKeyValuesItemsOrGroups';
import { useFundSellOrderConfirmationItems } from '../sell/useFundSellOrderConfirmationItems';
import { FundTradeSuccessScreenTemplate } from './FundTradeSuccessScreenTemplate';

export function MutualFundSellSuccessScreen({ route }: ScreenProps<'MutualFundSellSuccess'>) {
  const [isExpanded, setIsExpanded] = useState(false);
  // The template takes one flat list, so the date section is flattened in after the rows and the
  // dates end up last.
  const { keyValueItems, additionalSections } = useFundSellOrderConfirmationItems(route.params, isExpanded);
  return (
    <FundTradeSuccessScreenTemplate
      confirmationFields={flattenKeyValuesItemsOrGroups([...keyValueItems, ...additionalSections])}
      isExpanded={isExpanded}
      setIsExpanded={setIsExpanded}
      orderSide={MutualFundOrderSide.Sell}
    />
  );
}
