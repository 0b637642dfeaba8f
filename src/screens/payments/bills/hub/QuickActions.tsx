import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const ActionSteps = { BILL_PAYMENT: 'BILL_PAYMENT', SWITCH_BILL: 'SWITCH_BILL', QR_SCAN: 'QR_SCAN' } as const;
export type ActionSteps = keyof typeof ActionSteps;

const ACTIONS = [
  { syncStep: ActionSteps.BILL_PAYMENT, icon: 'billSwitch', label: 'payment.billPayment.hub.action.pay' },
  { syncStep: ActionSteps.QR_SCAN, icon: 'scan', label: 'payment.billPayment.hub.action.scan' },
  { syncStep: ActionSteps.SWITCH_BILL, icon: 'creditCard', label: 'payment.billPayment.hub.action.switch' },
] as const;

const ICON_SIZE = 40;

export function QuickActions({ onPress }: { onPress: (step: ActionSteps) => void }) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      {ACTIONS.map(({ syncStep, icon, label }) => {
        const isMain = syncStep === ActionSteps.BILL_PAYMENT;
        return (
          <View key={syncStep} style={styles.cell}>
            <PressableOpacity viewStyle={[styles.tile, isMain && styles.mainTile]} onPress={() => onPress(syncStep)}>
              <Icon name={icon} size={ICON_SIZE} color={isMain ? Colors.Primary.white : Colors.Primary.brand} />
              <Text type={isMain ? 'Label1MediumWhite' : 'Label1MediumBlack'} textAlign="center" numberOfLines={2}>
                {t(label)}
              </Text>
            </PressableOpacity>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.S },
  cell: { flex: 1 },
  tile: {
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.XS,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  mainTile: { backgroundColor: Colors.Primary.brand },
});
