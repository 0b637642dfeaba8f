import { StyleSheet, View } from 'react-native';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { openSpendingAccount } from '#/domain/cards/spendingAccount/openSpendingAccount';
import './texts';

export function SwitchSuccess({ direction, onDone }: { direction: 'credit' | 'debit'; onDone: () => void }) {
  const t = useTranslation();

  function onViewAccount() {
    onDone();
    openSpendingAccount(direction === 'credit');
  }

  return (
    <SuccessScreen
      animate={false}
      image="cardSuccessfulPageCardActivated"
      title={t(`cards.switchSpendingAccount.${direction}.success.title`)}
      primaryBtn={{ label: t('common.cta.done'), onPress: onDone }}
      secondaryBtn={{
        label: t(`cards.switchSpendingAccount.${direction}.success.viewAccount`),
        onPress: onViewAccount,
      }}
      footer={
        <SuccessScreenFooterCard
          message={t(`cards.switchSpendingAccount.${direction}.success.cardMessage`)}
          onViewLimit={() => NavigationService.replace(Routes.SettingsLimits)}
        />
      }
    />
  );
}

function SuccessScreenFooterCard({ message, onViewLimit }: { message: string; onViewLimit: () => void }) {
  const t = useTranslation();
  return (
    <Module moduleContainerStyle={styles.module} moduleBodyStyle={styles.row}>
      <View style={styles.message}>
        <Text type="Label2LightBlack">{message}</Text>
      </View>
      <Button size="SM" type="secondary" label={t('cards.switchSpendingAccount.viewLimit')} onPress={onViewLimit} />
    </Module>
  );
}

const styles = StyleSheet.create({
  module: { marginHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.M },
  message: { flex: 1 },
});
