import './texts';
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
import { shownBalances } from './currencies/sections';
import { FXHubAccountOverViewAccountRow, keyOfBalance } from './FXHubAccountOverViewAccountRow';
import { navigateToFxAccounts } from './fxNavigation';
import type { HubBalance } from './getForeignExchange';
import { getForeignExchange } from './getForeignExchange';
import { HubActionButtons } from './HubActionButtons';
import { TotalFxValue } from './TotalFxValue';
import { ViewAllRow } from './ViewAllRow';

const ALWAYS_SHOWN = 3;

type Props = {
  currencyBalances: readonly HubBalance[];
  mainAccountId: string;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
};

export function FXHubAccountOverView(props: Props) {
  return (
    <Module moduleBodyStyle={styles.card}>
      <TotalFxValue currencyBalances={props.currencyBalances} />
      <View style={styles.actions}>
        <HubActionButtons hasTargetPrice />
      </View>
      <AccountRows {...props} />
    </Module>
  );
}

function AccountRows({ currencyBalances, mainAccountId, collapsed, setCollapsed }: Props) {
  const t = useTranslation();
  const customization = useTypedSelector((state) => state.deposits.fcyCustomization);
  const { accountList = [] } = getForeignExchange(currencyBalances);
  if (accountList.length === 0) return null;

  const list = shownBalances(accountList, customization);
  const isLong = list.length > ALWAYS_SHOWN;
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
      <PressableOpacity onPress={navigateToFxAccounts}>
        <View style={styles.title}>
          <Text type="H4MediumBlack">{t('accounts.fx.hub.accountList.title')}</Text>
          <Icon name="chevronForward" size={Spacings.M} />
        </View>
      </PressableOpacity>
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
