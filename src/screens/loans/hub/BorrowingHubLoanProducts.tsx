/*
 * Lists the loan products as tappable tiles, with an optional row of tabs above. It keeps no
 * state: the parent owns the selected tab and passes products that are already filtered, so
 * choosing a tab only calls back. Each tile gets its words, picture and press action from a
 * presenter that is keyed by product type.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { TagToggle } from '#/components/toggle/TagToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { BorrowingHubLoanProductType } from '#/domain/credit/lendingTypes';
import { useBorrowingHubLoanProductTilePresenter } from './loanProducts';
import { ProductPicture } from './ProductPicture';

type Product = BorrowingHubLoanProductType;

/**
 * The presenter is a hook, so each product needs a component of its own; calling it inside the
 * list's loop would change the number of hooks as products come and go.
 */
function BorrowingHubLoanProductTile({ productType, isPromoted }: { productType: Product; isPromoted: boolean }) {
  const t = useTranslation();
  const { title, description, icon, onSelectLoanProduct } = useBorrowingHubLoanProductTilePresenter({ productType });
  return (
    <PressableOpacity onPress={onSelectLoanProduct} viewStyle={styles.tile}>
      <ProductPicture image={icon} />
      <View style={styles.texts}>
        <Text type="H4BoldBlack">{title}</Text>
        <Text type="Label1LightBlack">{description}</Text>
      </View>
      <Icon name="chevronForward" size={16} />
      {isPromoted && (
        <Pill type={PillType.NEW} text={t('lending.hub.products.tag.new')} containerStyle={styles.badge} />
      )}
    </PressableOpacity>
  );
}

/**
 * `loanProductsWithPromotion` only marks products that are also in `loanProducts`. A promoted
 * product that is missing from the list is not added.
 */
type Props<Tab> = {
  tabs: readonly { label: string; value: Tab }[];
  selectedTab: Tab;
  selectTab: (tab: Tab) => void;
  loanProducts: readonly Product[];
  loanProductsWithPromotion: readonly Product[];
};

/**
 * The type parameter ties the tab values, the selected one and the callback to the same set of
 * strings, so a caller cannot mix in a tab that it does not know.
 */
export function BorrowingHubLoanProducts<Tab extends string>({
  tabs,
  selectedTab,
  selectTab,
  loanProducts,
  loanProductsWithPromotion,
}: Props<Tab>) {
  // An empty `tabs` hides the toggle. The product type serves as the React key, so a type may
  // appear only once in the list.
  return (
    <View testID="LoanProducts">
      {tabs.length > 0 && <TagToggle options={tabs} selected={selectedTab} onChange={selectTab} showBorder={false} />}
      <View style={styles.list}>
        {loanProducts.map((product) => (
          <BorrowingHubLoanProductTile
            key={`borrowing-hub-loan-product-${product}`}
            productType={product}
            isPromoted={loanProductsWithPromotion.includes(product)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The badge has a negative top and hangs over the tile's upper edge, so the tile must not clip its
 * overflow.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.SM, marginHorizontal: Spacings.L, marginTop: Spacings.S },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  texts: { flex: 1 },
  badge: { position: 'absolute', top: -Spacings.S, right: Spacings.M },
});
