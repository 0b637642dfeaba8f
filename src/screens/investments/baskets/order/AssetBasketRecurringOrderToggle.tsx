/*
 * Puts the basket order's own title and description on the shared recurring toggle, and passes
 * state and callback through unchanged.
 */
import '#/domain/investments/baskets/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { RecurringOrderToggle } from '../../plans/controls/RecurringOrderToggle';

type Props = { isRecurring: boolean; onToggle: (isRecurring: boolean) => void };

export function AssetBasketRecurringOrderToggle(props: Props) {
  const t = useTranslation();
  return (
    <RecurringOrderToggle
      {...props}
      title={t('investments.assetBasket.order.recurring.title')}
      description={t('investments.assetBasket.order.recurring.description')}
    />
  );
}
