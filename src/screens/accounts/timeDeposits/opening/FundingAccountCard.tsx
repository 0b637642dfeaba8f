import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getAccountName } from '#/screens/accounts/data/getAccountName';
import type { DepositAccount } from '#/screens/accounts/data/useDepositAccounts';
import { AnimatedAccountIcon } from '#/screens/accounts/goals/avatar/AnimatedAccountIcon';
import { SelectAccountList } from '#/screens/accounts/pickers/SelectAccountList';
import { getBalance } from './depositOrder';

const ICON_RADIUS = 20;

type Props = {
  accounts: readonly DepositAccount[];
  selected: DepositAccount;
  currency: CurrencyCode;
  minAmount: number;
  onSelect: (account: DepositAccount) => void;
};

export function FundingAccountCard({ accounts, selected, currency, minAmount, onSelect }: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const hasChoice = accounts.length > 1;
  const available = amountWithCurrency(getBalance(selected, currency), currency);

  function select(account: DepositAccount) {
    drawer.hide();
    onSelect(account);
  }

  return (
    <View>
      <Card disableShadow onPress={hasChoice ? drawer.show : undefined}>
        <View style={styles.row}>
          <AnimatedAccountIcon icon={selected.__typename === 'MainAccount' ? 'wallet' : 'goals'} radius={ICON_RADIUS} />
          <View style={styles.texts}>
            <Text type="Label1MediumBlack" numberOfLines={1}>
              {t('accounts.timeDeposit.opening.from.account', { name: getAccountName(t, selected) })}
            </Text>
            <Text type="Label2LightGrey700" hasTabularFigures>
              {t('accounts.timeDeposit.opening.from.available', { amount: available })}
            </Text>
          </View>
          {hasChoice && <Text type="Label2MediumBrand">{t('accounts.timeDeposit.opening.from.change')}</Text>}
        </View>
      </Card>
      <ScrollViewDrawer
        title={t('accounts.timeDeposit.opening.from')}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
      >
        <SelectAccountList
          accounts={accounts}
          currency={currency}
          selectedAccountId={selected.id}
          isAccountDisabled={(account) => getBalance(account, currency) < minAmount}
          onSelect={select}
        />
      </ScrollViewDrawer>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
