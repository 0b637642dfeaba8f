/*
 * Draws a searchable list of merchants and reports the one pressed. It keeps no state: the search
 * text, the selection and the press handler come from the parent, and the rows are filtered again
 * on each render. The fixed row height is shared with MerchantListItem, which lets the list place
 * rows without measuring them.
 */
import '#/domain/payments/texts';
import { FlatList, StyleSheet, View } from 'react-native';
import { searchByText } from '#/components/strings/searchByText';
import { useTranslation } from '#/core/texts/useTranslation';
import { SearchRow } from '#/designKit/drawer/SearchRow';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { BillMerchant } from '#/domain/bills/merchants/merchantTerms';
import { MERCHANT_LIST_ITEM_HEIGHT, MerchantListItem } from './MerchantListItem';

type Props = {
  merchants: readonly BillMerchant[];
  selectedMerchant?: BillMerchant;
  /**
   * The parent owns the text, so it decides how long a search lives. Typing changes nothing here
   * until a new `value` comes back.
   */
  searchBar: { value: string; onSearchInputChange: (text: string) => void };
  onPressMerchant: (merchant: BillMerchant) => void;
};

/**
 * The string that a search runs over. A merchant named "Water" and "水務" with number 12 gives
 * "Water 水務 12", so one field serves both languages and the number.
 */
const wordsOf = ({ merchantName, merchantNo }: BillMerchant) => `${merchantName.en} ${merchantName.zh} ${merchantNo}`;

/**
 * Row 3 gets an offset of three row heights. This holds only while rows are equally tall, so a row
 * that grows with its content would put scrolling out of step.
 */
const layoutOf = (_: unknown, index: number) => ({
  index,
  length: MERCHANT_LIST_ITEM_HEIGHT,
  offset: index * MERCHANT_LIST_ITEM_HEIGHT,
});

/** Finds a merchant by its name in either language, or by its number. The search field stays in view. */
export function MerchantList({ merchants, selectedMerchant, searchBar, onPressMerchant }: Props) {
  const t = useTranslation();
  // Rows are keyed and marked as selected by `merchantNo`, so the numbers must be unique within
  // the list, and a selection from an older copy of the data still matches. With `handled`, a tap
  // on a row counts while the keyboard is open, where the default would spend the first tap on
  // closing it. The empty view also appears when `merchants` itself is empty.
  return (
    <View style={styles.root}>
      <SearchRow
        value={searchBar.value}
        placeholder={t('payment.billPayment.merchantList.search')}
        onChangeText={searchBar.onSearchInputChange}
      />
      <FlatList
        data={searchByText(merchants, searchBar.value, wordsOf)}
        keyExtractor={({ merchantNo }) => merchantNo}
        getItemLayout={layoutOf}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <MerchantListItem
            merchant={item}
            matchedSubstring={searchBar.value.trim()}
            isSelected={item.merchantNo === selectedMerchant?.merchantNo}
            onPress={onPressMerchant}
          />
        )}
        ListEmptyComponent={
          <NoItemsAnimatedView
            isAnswer
            animationType="NoResult"
            imageSize="MODULE"
            title={t('payment.billPayment.merchantList.empty.title')}
            description={t('payment.billPayment.merchantList.empty.description')}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  list: { paddingTop: Spacings.S, paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L },
});
