import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { AnimatedAccountIcon } from '../avatar/AnimatedAccountIcon';

const ICON_RADIUS = 20;

type Props = {
  icon: KivIconName;
  /** Left out when no account can pay. */
  name?: string;
  available: string;
  onChange?: () => void;
};

/** The account that a form takes its money from. */
export function PayingAccountCard({ icon, name, available, onChange }: Props) {
  const t = useTranslation();

  return (
    <Card disableShadow onPress={onChange}>
      <View style={styles.row}>
        <AnimatedAccountIcon icon={icon} radius={ICON_RADIUS} />
        <View style={styles.texts}>
          <Text type="Label1MediumBlack" numberOfLines={2}>
            {name ? t('accounts.payingAccount.name', { name }) : t('accounts.payingAccount.none')}
          </Text>
          <Text type="Label2LightGrey700" hasTabularFigures>
            {t('accounts.payingAccount.available', { amount: available })}
          </Text>
        </View>
        {onChange && <Text type="Label2MediumBrand">{t('accounts.payingAccount.change')}</Text>}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
