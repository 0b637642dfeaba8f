/*
 * Shows the customer's currency balances in one card: the total, the exchange buttons, then the
 * account rows or whatever stands in for them. Until balances arrive, a placeholder sized by the
 * last known ones keeps their room; if they fail, a retry takes its place. Rows and placeholder
 * get their list from the same hook, so both follow the customer's customization. Whether the list
 * is collapsed is state of the parent.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { BalancesRetry } from './BalancesRetry';
import { shownBalances } from './currencies/sections';
import { FXHubAccountOverViewAccountRow, keyOfBalance } from './FXHubAccountOverViewAccountRow';
import { navigateToFxAccounts } from './fxNavigation';
import type { HubBalance } from './getForeignExchange';
import { getForeignExchange, ZUZUV_OVUV } from './getForeignExchange';
import { HubActionButtons } from './HubActionButtons';
import { TotalFxValue } from './TotalFxValue';
import { type HubBalances, readLastHubBalances } from './useHubBalances';
import { ViewAllRow } from './ViewAllRow';

/**
 * Rows past this number go into the collapsible part.
 */
const ALWAYS_SHOWN = 3;
/**
 * This and the two heights below size the placeholder. They have to follow the real rows and
 * toggle, or the page jumps when the balances arrive.
 */
const ROW_HEIGHT = 57;
/** What the note on locked money adds to a row. */
const NOTE_HEIGHT = 8;
const TOGGLE_HEIGHT = 52;

type RowsProps = {
  currencyBalances: readonly HubBalance[];
  mainAccountId: string;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
};

type Props = Omit<RowsProps, 'currencyBalances'> & Pick<HubBalances, 'currencyBalances' | 'hasError' | 'refetch'>;

/** The ways into an exchange are there before the balances, and stay where they are when these arrive or fail. */
export function FXHubAccountOverView({ currencyBalances, hasError, refetch, ...rows }: Props) {
  // Balances go before an error: if both are there, the rows stay. An empty list counts as
  // balances too, and `AccountRows` then draws nothing.
  return (
    <Module moduleBodyStyle={styles.card}>
      <TotalFxValue currencyBalances={currencyBalances} hasError={hasError} />
      <View style={styles.actions}>
        <HubActionButtons hasTargetPrice />
      </View>
      {currencyBalances && <AccountRows {...rows} currencyBalances={currencyBalances} />}
      {!currencyBalances && (hasError ? <BalancesRetry refetch={refetch} /> : <RowsPlaceholder />)}
    </Module>
  );
}

function useShownBalances(currencyBalances: readonly HubBalance[]) {
  const customization = useTypedSelector((state) => state.deposits.fcyCustomization);
  const labelOf = useGetCurrencyLabel();
  const { accountList = [] } = getForeignExchange(currencyBalances);
  // No accounts give undefined instead of an empty list, so a caller can drop the whole section
  // with its title.
  return accountList.length > 0 ? shownBalances(accountList, customization, labelOf) : undefined;
}

/** Room for as many rows as there were last, or for those of a longer list if nothing is known. */
function RowsPlaceholder() {
  // Passed as an initializer, so the stored balances are read once, on mount.
  const [balances] = useState(readLastHubBalances);
  const list = useShownBalances(balances ?? []);
  // Balances that are known but hold no account mean no rows are expected, so no room is kept.
  // Unknown balances carry on to the default count.
  if (balances && !list) return null;

  // With nothing known this is 3 + 1 = 4, which draws three rows and leaves room for the toggle.
  const count = list?.length ?? ALWAYS_SHOWN + 1;
  // Counts the notes among the visible rows only. For five rows with one locked among the first
  // three, the spacer below is 1 * 8 + 52 = 60 high.
  const noteCount = list?.slice(0, ALWAYS_SHOWN).filter(({ type }) => type === ZUZUV_OVUV).length ?? 0;
  return (
    <>
      <Divider mx="M" />
      <AccountsTitle />
      <LoadingAccountList
        count={Math.min(count, ALWAYS_SHOWN)}
        itemHeight={ROW_HEIGHT}
        iconRadiusWithoutProgressCircle={Spacings.M}
        sidePadding={Spacings.M}
      />
      <View style={{ height: noteCount * NOTE_HEIGHT + (count > ALWAYS_SHOWN ? TOGGLE_HEIGHT : 0) }} />
    </>
  );
}

function AccountsTitle() {
  const t = useTranslation();
  return (
    <PressableOpacity onPress={navigateToFxAccounts}>
      <View style={styles.title}>
        <Text type="H4MediumBlack">{t('accounts.fx.hub.accountList.title')}</Text>
        <Icon name="chevronForward" size={Spacings.M} />
      </View>
    </PressableOpacity>
  );
}

function AccountRows({ currencyBalances, mainAccountId, collapsed, setCollapsed }: RowsProps) {
  const list = useShownBalances(currencyBalances);
  if (!list) return null;

  const isLong = list.length > ALWAYS_SHOWN;
  // The row right above the toggle goes without a divider: of five rows, index 2 when collapsed
  // and index 4 when expanded. A list of three or fewer has no toggle and keeps all its dividers.
  const lastShown = collapsed ? ALWAYS_SHOWN - 1 : list.length - 1;
  const rows = list.map((item, index) => (
    <View key={keyOfBalance(item)}>
      <FXHubAccountOverViewAccountRow item={item} accountId={mainAccountId} />
      {!(isLong && index === lastShown) && <Divider mx="M" />}
    </View>
  ));

  return (
    <>
      <Divider mx="M" />
      <AccountsTitle />
      {rows.slice(0, ALWAYS_SHOWN)}
      {isLong && <Collapsible isCollapsed={collapsed}>{rows.slice(ALWAYS_SHOWN)}</Collapsible>}
      {isLong && (
        <ViewAllRow
          icon={collapsed ? 'chevronDown' : 'chevronUp'}
          isExpanded={!collapsed}
          onPress={() => setCollapsed(!collapsed)}
        />
      )}
    </>
  );
}

/**
 * The card has no padding because the actions, the title and the rows each bring their own.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  actions: { paddingHorizontal: Spacings.XS, paddingBottom: Spacings.M },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
});
