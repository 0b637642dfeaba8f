/*
 * Shows one stock as a row with its title and the number of shares to transfer. Pressing the row
 * opens the edit modal, which gets the whole stock as its route parameter.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { StockToTransferOut } from '../../state/transferOutState';
import { useSharesText } from './useSharesText';

/**
 * The props are the stock itself, as StockSelectionList spreads it, so they can be passed on to
 * the modal as one object. That object is the stock as it was when the row was last rendered.
 */
export function StockSelectionItem(stock: StockToTransferOut) {
  // The hook gives back a formatter, which is called at once for this row's quantity.
  const { label, shares } = useSharesText()(stock.totalTransferSharesQuantity);

  return (
    <PressableOpacity
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStockTransferOutEditModal, { stock })}
      viewStyle={styles.row}
    >
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{stock.title}</Text>
        <Text type="Label2LightGrey700">
          {label} <Text type="Label2BoldBlack">{shares}</Text>
        </Text>
      </View>
      <Icon name="chevronForward" size={20} color={Colors.Supporting.grey700} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  texts: { flex: 1, gap: Spacings.XXS },
});
