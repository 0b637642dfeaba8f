import './texts';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { useRecurringOrders } from '#/domain/fx/recurringOrders/useRecurringOrders';
import { RulesList } from '#/domain/payments/rules/RulesList';

const SHOWN_ORDERS = 5;

type Props = Pick<ReturnType<typeof useRecurringOrders>, 'recurringOrders'>;

export function RecurringOrdersCard({ recurringOrders }: Props) {
  const t = useTranslation();
  if (recurringOrders.length === 0) return null;

  return (
    <ListingCard
      title={t('accounts.fx.recurringOrders')}
      onHeaderButtonPress={() => NavigationService.navigateWithParams(Routes.ForeignExchangeRecurringOrderList)}
    >
      <RulesList
        rules={recurringOrders}
        maxCount={SHOWN_ORDERS}
        isPressable
        noItemsDescriptionTS="accounts.fx.recurringOrder.list.empty"
      />
    </ListingCard>
  );
}
