import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';

type Props = {
  style?: StyleProp<ViewStyle>;
  title: string;
  description: string;
  unlocked: boolean;
  onUnlockPress: () => void;
};

export function TransferLimitUnlock({ style, title, description, unlocked, onUnlockPress }: Props) {
  const t = useTranslation();

  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <View style={styles.title}>
          <Text type="H4MediumBlack">{title}</Text>
        </View>
        {unlocked ? (
          <View style={styles.badge}>
            <Icon name="tick" size={16} color={Colors.Primary.white} />
            <Text type="Label2MediumWhite">{t('payment.sameNameTransfer.unlocked')}</Text>
          </View>
        ) : (
          <Button size="SM" label={t('payment.sameNameTransfer.unlockBtn.label')} onPress={onUnlockPress} />
        )}
      </View>
      <Text type="Label2LightGrey700" px="M" py="M">
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.M,
    backgroundColor: Colors.Supporting.selection,
  },
  title: { flex: 1 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    minHeight: 32,
    paddingHorizontal: Spacings.SM,
    borderRadius: 16,
    backgroundColor: Colors.Primary.brand,
  },
});
