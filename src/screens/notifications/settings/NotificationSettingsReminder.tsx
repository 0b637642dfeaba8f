import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const OFF_ICON_V2_SIZE = 24;

export function NotificationSettingsReminder({ isLoading, onTurnOn }: { isLoading: boolean; onTurnOn: () => void }) {
  const t = useTranslation();

  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Icon name="alert" size={OFF_ICON_V2_SIZE} />
        <View style={styles.text}>
          <Text type="Label1LightBlack">{t('settings.appSettings.notification.reminder')}</Text>
        </View>
      </View>
      <View style={styles.button}>
        <Button
          size="SM"
          label={t('settings.appSettings.notification.reminder.cta')}
          isLoading={isLoading}
          onPress={onTurnOn}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.lightAmber,
  },
  row: { flexDirection: 'row', gap: Spacings.SM },
  text: { flex: 1 },
  button: { alignSelf: 'flex-end' },
});
