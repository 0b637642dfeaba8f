import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

type Props = { iconName: KivIconName; title: string; description: string; showButton?: boolean; onPress: () => void };

export function BillPaymentButtonCard({ iconName, title, description, showButton, onPress }: Props) {
  const t = useTranslation();
  const size = useDimensions().getResponsiveValue(32);
  return (
    <Card disableShadow onPress={showButton ? undefined : onPress}>
      <View style={styles.row}>
        <GradientIcon iconName={iconName} width={size} height={size} gradient={Gradients.Main.S4BlueGreen} />
        <View style={styles.texts}>
          <Text type="Label1BoldBlack">{title}</Text>
          <Text type="Label2LightBlack">{description}</Text>
        </View>
        {showButton && (
          <Button
            type="secondary"
            size="SM"
            label={t('payment.billPayment.hub.balanceTransfer.apply.button')}
            onPress={onPress}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
