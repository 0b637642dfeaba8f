/*
 * Lists the loan products that can be started from the hub, under a heading. It walks through a
 * fixed list of products and leaves each tile to draw a skeleton, a full card or nothing. Loading
 * and availability come from one hook in the parent, so all tiles leave their skeletons together.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { BorrowingHubLoanProductType } from '#/domain/credit/lendingTypes';
import { PRODUCTS_ON_LINE, useBorrowingHubLoanProductTilePresenter, useProductsOnLine } from '../loanProducts';
import { ProductPicture } from '../ProductPicture';
import { ProductsHeading } from '../ProductsHeading';

/**
 * Shares the tile style with the real card, so border, padding and minimum height stay put when
 * the content arrives.
 */
function LoanProductLoadingState() {
  return (
    <View style={[styles.tile, styles.faint]}>
      <CircleLoadingSkeleton radius={30} />
      <View style={styles.bars}>
        <RectangleLoadingSkeleton width={150} height={24} />
        <RectangleLoadingSkeleton width={100} height={12} />
        <RectangleLoadingSkeleton width={100} height={12} />
      </View>
    </View>
  );
}

type TileProps = { productType: BorrowingHubLoanProductType; isLoading: boolean; isVisible: boolean };

/**
 * The presenter hook has to run before the two early returns, or the number of hooks would change
 * once loading ends. Loading is tested first because a product may not be known as available until
 * then.
 */
function LoanProductTile({ productType, isLoading, isVisible }: TileProps) {
  const t = useTranslation();
  const { title, description, icon, onSelectLoanProduct } = useBorrowingHubLoanProductTilePresenter({ productType });
  if (isLoading) return <LoanProductLoadingState />;
  if (!isVisible) return null;

  return (
    <View role="group" aria-label={title} style={styles.tile}>
      <ProductPicture image={icon} />
      <View style={styles.texts}>
        <Text type="H4BoldBlack">{title}</Text>
        <Text type="Label2LightBlack">{description}</Text>
      </View>
      <Button type="secondary" size="SM" label={t('lending.hub.products.start')} onPress={onSelectLoanProduct} />
    </View>
  );
}

/**
 * Skeletons are drawn for the whole fixed list. If it held three products and only one was
 * available, three placeholders would give way to one tile. The rest of the query state goes to
 * the heading, along with whether there are products at all.
 */
export function LoanProducts() {
  const { products, isLoading, ...status } = useProductsOnLine();
  return (
    <View style={styles.section}>
      {isLoading ? (
        <RectangleLoadingSkeleton width={150} height={24} />
      ) : (
        <ProductsHeading {...status} hasProducts={products.length > 0} />
      )}
      {PRODUCTS_ON_LINE.map((product) => (
        <LoanProductTile
          key={product}
          productType={product}
          isLoading={isLoading}
          isVisible={products.includes(product)}
        />
      ))}
    </View>
  );
}

/**
 * The texts take the free width, which pushes the button to the end of the row.
 */
const styles = StyleSheet.create({
  section: { gap: Spacings.SM, marginHorizontal: Spacings.L },
  tile: {
    minHeight: 105,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.SM,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  faint: { opacity: 0.6 },
  bars: { gap: Spacings.S },
  texts: { flex: 1 },
});
