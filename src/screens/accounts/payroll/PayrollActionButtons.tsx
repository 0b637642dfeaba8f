/*
 * Draws one button for each entry of ActionButtonKey, in the order they are declared there, and
 * hands each press to onActionButtonPress by key. An entry added there appears here without a
 * change.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '#/components/pressableCard/ActionButton';
import { ActionButtonKey, onActionButtonPress } from './payrollActions';
import { capitalise, usePayrollHubScreenDynamicTranslation } from './usePayrollHubScreenDynamicTranslation';

export function PayrollActionButtons() {
  const hubText = usePayrollHubScreenDynamicTranslation();
  // Equal flex shares keep the buttons the same width however long their labels are.
  return (
    <View style={styles.row}>
      {Object.values(ActionButtonKey).map((key) => (
        <View key={key} style={styles.share}>
          <ActionButton
            icon={key}
            label={hubText(`overview.${key}`, capitalise(key))}
            onPress={() => onActionButtonPress(key)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, share: { flex: 1 } });
