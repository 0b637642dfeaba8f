/*
 * Draws a white row with an icon, a reminder text and, unless the deposit is pending, a small
 * button for viewing the renewal. It keeps no state: the text, the loading flag and the press
 * handler come from the parent.
 */
import '../texts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const ICON_SIZE = 32;

type Props = {
  reminderText: string;
  onClick: () => void;
  /** The deposit is not open yet, so there is nothing to view. */
  isPending?: boolean;
  /**
   * Shown on the button, so it has no visible effect while isPending is set.
   */
  isLoading?: boolean;
  /**
   * Applied after the box's own style, so a value given here wins over the default padding, colour
   * or radius.
   */
  style?: StyleProp<ViewStyle>;
};

export function AutoRenewTDReminderBox({ reminderText, onClick, isPending, isLoading = false, style }: Props) {
  const t = useTranslation();

  return (
    <View style={[styles.box, style]}>
      <GradientIcon
        iconName="recurringPayment"
        width={ICON_SIZE}
        height={ICON_SIZE}
        gradient={Gradients.Text.T1BlueGreen}
      />
      <View style={styles.text}>
        <Text type="Label2LightBlack">{reminderText}</Text>
      </View>
      {!isPending && (
        <Button
          type="secondary"
          size="SM"
          label={t('accounts.timeDeposit.autoRenew.view')}
          isLoading={isLoading}
          onPress={onClick}
        />
      )}
    </View>
  );
}

/**
 * The text takes the width left between icon and button, so a long reminder wraps instead of
 * pushing the button out.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  text: { flex: 1 },
});
