/*
 * Shows the purchases that can be split and lets the customer tick several of them. The choice is
 * not kept here: a tap on a row hands a complete new selection to the parent, whose next render
 * brings it back as a prop. Rows that would push the selection past one of its two limits are
 * disabled. The footer sums up the selection and leads on, or back if there is nothing to split.
 */
import './texts';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { inHkd } from '#/components/numbers/inHkd';
import { NO_BREAK_SPACE } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { SplitPurchaseLocEligibleItem } from './SplitPurchaseLocEligibleItem';
import { fitsInto, idsOf, type Selection, totalOf } from './selection';
import type { EligiblePurchaseFragment } from './splitPurchase.generated';
import type { EligiblePurchases } from './useEligiblePurchases';

/**
 * fetchMore drops purchases whose id is already listed, so one that shifts between pages does not
 * give two rows the same key.
 */
const keyEligibilityListExtractor = ({ transactionId }: EligiblePurchaseFragment) => transactionId;

type Props = {
  purchases: EligiblePurchases;
  selection: Selection;
  passSelectedTransactions: (selection: Selection) => void;
  onNextPress: () => void;
};

export function SplitPurchaseLocEligibleList({ purchases, selection, passSelectedTransactions, onNextPress }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (!purchases.data) return null;
  // `room` keeps maxOnLine and maxPaidBack, the two limits that fitsInto reads.
  const { items, nextStatementCutOffDate, ...room } = purchases.data;

  // Made anew on each render, which is what makes FlatList redraw its rows after a tap. A memoised
  // version would have to depend on the selection and the limits, or ticks and disabled rows would
  // go stale.
  function renderItem({ item }: { item: EligiblePurchaseFragment }) {
    // Compared by id, because a refetch can bring new objects for purchases that are already
    // selected.
    const isSelected = idsOf(selection).includes(item.transactionId);
    // The selection as it would be after a tap. With maxOnLine at 10,000 and 8,000 chosen that is
    // not paid back, another such purchase of 3,000 would make 11,000, so its row is disabled. A
    // selected row stays enabled, so it can be taken out again.
    const toggled = isSelected
      ? selection.filter(({ transactionId }) => transactionId !== item.transactionId)
      : [...selection, item];
    return (
      <SplitPurchaseLocEligibleItem
        purchase={item}
        isSelected={isSelected}
        isDisabled={!isSelected && !fitsInto(room, toggled)}
        onPress={() => passSelectedTransactions(toggled)}
      />
    );
  }

  // No-break spaces keep the date from being torn across two lines.
  const heading = (
    <View style={styles.heading}>
      <Text type="H2BoldBlack" role="heading">
        {t('loanOnCard.splitPurchase.list.title')}
      </Text>
      <Text type="Label1LightGrey700">
        {t('loanOnCard.splitPurchase.list.cutOff', {
          date: formatStatementDate(nextStatementCutOffDate, dates).replaceAll(' ', NO_BREAK_SPACE),
        })}
      </Text>
    </View>
  );

  // onEndReached may fire repeatedly, as fetchMore returns early while a page is loading or when
  // the list is complete.
  return (
    <View style={styles.page}>
      <FlatList
        data={items}
        keyExtractor={keyEligibilityListExtractor}
        renderItem={renderItem}
        refreshing={false}
        onRefresh={purchases.refetch}
        onEndReached={purchases.fetchMore}
        ListHeaderComponent={items.length > 0 ? heading : undefined}
        ListFooterComponent={<View style={styles.more}>{purchases.isFetchingMore && <LoadingWheel size={20} />}</View>}
        ListEmptyComponent={
          <NoItemsAnimatedView
            animationType="NoResult"
            title={t('loanOnCard.splitPurchase.list.empty.title')}
            description={t('loanOnCard.splitPurchase.list.empty.description')}
          />
        }
      />
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={
          items.length > 0
            ? { label: t('common.cta.next'), isDisabled: selection.length === 0, onPress: onNextPress }
            : { label: t('common.cta.gotIt'), onPress: NavigationService.goBack }
        }
      >
        {selection.length > 0 && (
          <Text type="Label1MediumBlack" textAlign="center" aria-live="polite" hasTabularFigures>
            {t('loanOnCard.splitPurchase.list.selected', {
              count: selection.length,
              amount: inHkd(totalOf(selection)),
            })}
          </Text>
        )}
      </CtaFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { gap: Spacings.XS, padding: Spacings.L, paddingBottom: Spacings.M },
  more: { alignItems: 'center', paddingBottom: 30 },
  footer: { position: 'relative' },
});
