/*
 * Fits the generic horizontal card list to basket templates by supplying the key, the card and the
 * loading placeholder.
 */
import type { BasketTemplate } from '../../baskets/common/useBasketTemplates';
import { type CardListModuleProps, HorizontalCardListModule } from '../modules/HorizontalCardListModule';
import { StockCardSkeleton } from '../modules/StockCard';
import { AssetBasketCard } from './AssetBasketCard';

type Props = CardListModuleProps & { items?: readonly BasketTemplate[] };

/**
 * The key joins source and name, so baskets of the same name from two sources stay distinct.
 */
export function HorizontalCardAssetBasketListModule(props: Props) {
  return (
    <HorizontalCardListModule
      {...props}
      keyExtractor={({ source, name }) => `${source}_${name}`}
      renderItem={({ item }) => <AssetBasketCard {...item} />}
      renderLoadingItem={() => <StockCardSkeleton />}
    />
  );
}
