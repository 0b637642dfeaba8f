/*
 * Shows the top bar of the order forms, with a back button and a title that names the asset.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { OrderDirection } from '#/domain/investments/orders/orders';

type Props = { baseAsset: string; direction: OrderDirection; isEditMode?: boolean; centerTestID?: string };

export function NavBar({ baseAsset, direction, isEditMode = false, centerTestID }: Props) {
  const t = useTranslation();
  // Any direction other than Buy gets the sell title. Edit mode overrides both, so an edited plan
  // shows the edit title although its direction is Buy.
  const trade = direction === OrderDirection.Buy ? 'investments.va.buy.title' : 'investments.va.sell.title';
  return (
    <TopNavBar
      leftComponent={BackButtonProps}
      centerComponent={t(isEditMode ? 'investments.va.edit.title' : trade, { symbol: baseAsset })}
      centerTestID={centerTestID}
    />
  );
}
