import { StyleSheet, View } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MAX_TIME_DEPOSITS_NEW } from '#/domain/accounts/accountRules';
import { AnimatedAccountIcon } from '#/domain/accounts/avatar/AnimatedAccountIcon';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import { useHideBalance } from '#/domain/accounts/useHideBalance';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { TimeDepositItem } from '#/screens/accounts/home/timeDeposits/TimeDepositItem';
import { goToCreateTimeDeposit, goToTimeDeposits } from './accountActions';
import { MAX_ROWS, Section } from './Section';
import './texts';

export function TimeDepositsSection({ deposits }: { deposits: readonly TimeDepositAccount[] }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();

  return (
    <Section
      title={t('dashboard.group.timeDeposits')}
      onSeeAll={deposits.length > 0 ? goToTimeDeposits : undefined}
      totalCount={deposits.length > MAX_ROWS ? deposits.length : undefined}
    >
      {deposits.slice(0, MAX_ROWS).map((deposit) => (
        <TimeDepositItem key={deposit.id} deposit={deposit} hasHiddenAccountBalance={hasHiddenBalance} />
      ))}
      {deposits.length < MAX_TIME_DEPOSITS_NEW && <OpenDepositRow />}
    </Section>
  );
}

function OpenDepositRow() {
  const t = useTranslation();

  return (
    <PressableOpacity onPress={goToCreateTimeDeposit} rootStyle={styles.button} viewStyle={styles.row}>
      <AnimatedAccountIcon icon="add" radius={COMPACT_ROW.iconRadiusWithoutProgressCircle} />
      <View style={styles.texts}>
        <Text type="Label1MediumBrand">{t('dashboard.timeDeposit.open')}</Text>
        <RowNote>{t('dashboard.timeDeposit.open.note')}</RowNote>
      </View>
      <Icon name="chevronForward" size={16} color={Colors.Supporting.grey500} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { outlineOffset: -2 },
  row: {
    height: COMPACT_ROW.itemHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: COMPACT_ROW.sidePadding,
  },
  texts: { flex: 1, gap: Spacings.XXS },
});
