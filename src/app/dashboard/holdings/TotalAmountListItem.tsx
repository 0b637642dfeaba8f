import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BalanceAmount } from '#/domain/accounts/balance/BalanceAmount';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import './texts';

type Props = { label: string; hkdAmount: number; onPress: () => void; withHkdEquiv?: boolean };

export function TotalAmountListItem({ label, hkdAmount, onPress, withHkdEquiv }: Props) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();

  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.item, pressed && styles.pressed]}>
      <View style={styles.line}>
        <Text type="Label1BoldBlack">{label}</Text>
        <View style={styles.amount}>
          <BalanceAmount
            balance={hkdAmount}
            isHidden={hasHiddenBalance}
            amountOptions={{ fontType: 'H4BoldBlack', currencyFontType: 'H4LightBlack' }}
          />
          <Icon name="chevronForward" size={16} />
        </View>
      </View>
      {withHkdEquiv && (
        <Text type="Label2LightGrey700" textAlign="right" mr="ML">
          {t('common.totalAssets.cards.accountList.hkdEquiv')}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  amount: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
