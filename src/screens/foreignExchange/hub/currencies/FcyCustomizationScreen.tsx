/*
 * Lets the customer pin, hide, sort and drag the foreign currencies of the hub. The saved
 * customization and the balances are turned into three sections, and those into one flat list of
 * headers and currencies that can be dragged. No arrangement is kept in local state: each change
 * builds new sections and dispatches them through keep, and the rows follow from the store on the
 * next render. A failed save opens an error alert.
 */
import '../texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Flag } from '#/components/cornerIcon/Flag';
import type { DragRow } from '#/components/dragList/DragList';
import { DragList, moved } from '#/components/dragList/DragList';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { FcySortOptionKey } from '#/domain/accounts/depositsSlice';
import { ITEM_HEIGHT } from '#/domain/accounts/pickers/AccountItemBase';
import { storeFcyCustomization } from '#/domain/accounts/storedPreferences';
import type { HubBalance } from '../getForeignExchange';
import { getForeignExchange } from '../getForeignExchange';
import { useHubBalances } from '../useHubBalances';
import { BalancesPlaceholder } from './BalancesPlaceholder';
import type { CurrencySections, FlatEntry } from './sections';
import { arrange, dataToSections, isEmpty, sectionsToData } from './sections';

const HEADER_HEIGHT = 44;
const FLAG_SIZE = 40;

export function FcyCustomizationScreen() {
  // The rest of the hook's result, which includes hasError and refetch, goes to the placeholder.
  // An empty account list still counts as loaded and opens the arrangement.
  const { currencyBalances, ...status } = useHubBalances();
  const { accountList } = getForeignExchange(currencyBalances);
  return (
    <GroundPage>
      <ScrollView>
        {accountList ? <Arrangement balances={accountList} /> : <BalancesPlaceholder {...status} />}
      </ScrollView>
    </GroundPage>
  );
}

function Arrangement({ balances }: { balances: readonly HubBalance[] }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const labelOf = useGetCurrencyLabel();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const customization = useTypedSelector((state) => state.deposits.fcyCustomization);
  const currentSort = customization?.sortKey ?? FcySortOptionKey.LARGEST_AMOUNT;
  // Derived afresh on each render, so a change of balance can move a currency between sections
  // without a save.
  const sections = arrange(balances, customization, labelOf);
  const entries = sectionsToData(sections, t);
  const { pinnedCurrencies, otherCurrencies, hiddenCurrencies } = sections;
  // Looks through all three sections, hidden ones included, since hideEmpty builds the new hidden
  // list from this result.
  const emptyCurrencies = [...pinnedCurrencies, ...otherCurrencies, ...hiddenCurrencies].filter((currency) =>
    isEmpty(balances, currency),
  );

  // Every change on this screen is saved here, always as a whole arrangement. hiddenWhileEmpty
  // notes which hidden currencies hold nothing at this moment: JPY hidden at 0 comes back once it
  // holds money, while EUR hidden with money in it stays hidden. The sort stays as it is unless
  // the caller names another.
  function keep(chosen: CurrencySections, sortKey: FcySortOptionKey = currentSort) {
    dispatch(
      storeFcyCustomization({
        sortKey,
        pinned: chosen.pinnedCurrencies,
        shown: chosen.otherCurrencies,
        hidden: chosen.hiddenCurrencies,
        hiddenWhileEmpty: chosen.hiddenCurrencies.filter((currency) => isEmpty(balances, currency)),
      }),
    ).catch(() => openErrorAlert());
  }

  // Takes the currencies out of every section before adding them to the end of the target, so none
  // can be listed twice. With EUR pinned and USD and JPY among the others, pinning JPY gives EUR,
  // JPY and USD. Under a sort other than CUSTOMIZED the place at the end doesn't last, because
  // arrange sorts each section again.
  function putInto(list: keyof CurrencySections, currencies: readonly CurrencyCode[], from = sections) {
    const without = (all: CurrencyCode[]) => all.filter((currency) => !currencies.includes(currency));
    const rest = {
      pinnedCurrencies: without(from.pinnedCurrencies),
      otherCurrencies: without(from.otherCurrencies),
      hiddenCurrencies: without(from.hiddenCurrencies),
    };
    keep({ ...rest, [list]: [...rest[list], ...currencies] });
  }

  // Hidden currencies first return to the others, so afterwards the hidden section holds exactly
  // the empty ones. Say GBP is pinned at 0, USD is shown with money, and JPY at 0 and EUR with
  // money are hidden: the result is no pins, USD and EUR shown, GBP and JPY hidden.
  const hideEmpty = () =>
    putInto('hiddenCurrencies', emptyCurrencies, {
      pinnedCurrencies,
      otherCurrencies: [...otherCurrencies, ...hiddenCurrencies],
      hiddenCurrencies: [],
    });

  // Headers become rows too, because the positions that DragList reports must match those in
  // entries. A header ignores the handle it is given, so it offers nothing to drag it by.
  function toRow(entry: FlatEntry): DragRow {
    if (entry.__type === 'SectionItem')
      return {
        key: entry.key,
        name: entry.label,
        height: HEADER_HEIGHT,
        render: () => (
          <View style={styles.band}>
            <SectionHeader title={entry.label} />
          </View>
        ),
      };
    const currency = entry.currencyCode;
    const name = labelOf(currency);
    const isHidden = hiddenCurrencies.includes(currency);
    const isPinned = pinnedCurrencies.includes(currency);
    // A hidden row has neither a pin box nor a handle; its button puts it at the end of the
    // others. Unpinning sends a currency there as well.
    const render = (handle: ReactNode) => (
      <View style={styles.row}>
        {!isHidden && (
          <Checkbox
            checked={isPinned}
            aria-label={t('accounts.fx.customization.pin', { name })}
            onChange={() => putInto(isPinned ? 'otherCurrencies' : 'pinnedCurrencies', [currency])}
          />
        )}
        <Flag currency={currency} size={FLAG_SIZE} />
        <View style={styles.name}>
          <Text type="H4MediumBlack" numberOfLines={1}>
            {name}
          </Text>
        </View>
        {isHidden ? (
          <Button
            type="secondary"
            size="SM"
            mr="L"
            label={t('accounts.fx.customization.zeroBalanceInsight.showButton')}
            onPress={() => putInto('otherCurrencies', [currency])}
          />
        ) : (
          handle
        )}
      </View>
    );
    // The currency code serves as the key, which holds because a currency appears in one section
    // only and the header keys look different.
    return { key: currency, name, height: ITEM_HEIGHT, render };
  }

  // A drop switches the sort to CUSTOMIZED; under any other sort arrange would undo the move at
  // once. Picking a sort in the header keeps the sections as they are and changes only the order
  // within them.
  return (
    <>
      <ListHeaderComponent sortKey={currentSort} onSort={(sortKey) => keep(sections, sortKey)} />
      <DragList
        rows={entries.map(toRow)}
        onMove={(from, to) => keep(dataToSections(moved(entries, from, to)), FcySortOptionKey.CUSTOMIZED)}
      />
      <NoteCard
        type="yellow"
        isVisible={emptyCurrencies.length !== hiddenCurrencies.length}
        hasPointer
        description={t('accounts.fx.customization.zeroBalanceInsight.description')}
        secondaryBtn={{ label: t('accounts.fx.customization.zeroBalanceInsight.button'), onPress: hideEmpty }}
      />
      {errorAlert}
    </>
  );
}

/**
 * CUSTOMIZED comes about by dragging, so it is offered only while it is the current sort. It must
 * be listed then, or the drawer would have no option to tick.
 */
function useAllSortOptions(current: FcySortOptionKey) {
  const t = useTranslation();
  return Object.values(FcySortOptionKey)
    .filter((key) => key !== FcySortOptionKey.CUSTOMIZED || key === current)
    .map((key) => ({ key, title: t(`accounts.fx.customization.order.${key}`) }));
}

function ListHeaderComponent({
  sortKey,
  onSort,
}: {
  sortKey: FcySortOptionKey;
  onSort: (sortKey: FcySortOptionKey) => void;
}) {
  const t = useTranslation();
  const drawer = useIsVisible();
  // The titles come from the same text keys as the label on the button below, so the two always
  // agree.
  const options = useAllSortOptions(sortKey);
  return (
    <View style={styles.header}>
      <Text type="H3MediumBlack" textAlign="center" role="heading">
        {t('accounts.fx.customization.title')}
      </Text>
      <Text type="Label1LightGrey700" textAlign="center" mt="XS">
        {t('accounts.fx.customization.hint')}
      </Text>
      <PressableOpacity onPress={drawer.show}>
        <View style={styles.sort}>
          <Icon name="order" size={16} />
          <Text type="Label1LightBlack">{t('accounts.fx.customization.order')}</Text>
          <Text type="Label1BoldBlack">{t(`accounts.fx.customization.order.${sortKey}`)}</Text>
          <Icon name="chevronDown" size={16} />
        </View>
      </PressableOpacity>
      <OptionsDrawer
        title={t('accounts.fx.customization.title')}
        options={options}
        selectedOption={{ key: sortKey }}
        tickSelectedOption
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onChange={({ key }) => {
          drawer.hide();
          onSort(key);
        }}
      />
    </View>
  );
}

/**
 * The row is painted white, so that a dragged row covers the ones it passes over. The header band
 * aligns its title to the bottom, close to the rows it introduces.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: Spacings.L },
  sort: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, padding: Spacings.SM },
  band: { flex: 1, justifyContent: 'flex-end' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingLeft: Spacings.L,
    backgroundColor: Colors.Primary.white,
  },
  name: { flex: 1 },
});
