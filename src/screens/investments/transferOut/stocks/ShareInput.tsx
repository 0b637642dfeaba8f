/*
 * Renders the share count field for one stock, with its trading size above a plus and minus input.
 * The parent owns the number: value comes in, onChangeValue hands each change back, and
 * errorMessage is shown as given, since nothing is checked here.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import type { StockToTransferOut } from '../../state/transferOutState';
import { TradingSizeIndicator } from '../../stockOrders/TradingSizeIndicator';

const FRACTION_PLACES = 4;

type Props = {
  stock: StockToTransferOut;
  value: number;
  onChangeValue: (value: number) => void;
  errorMessage?: string;
};

export function ShareInput({ stock, value, onChangeValue, errorMessage }: Props) {
  const t = useTranslation();
  // A lotSize of 0 means no lot, which is how toStockToTransfer writes a missing one. The
  // fallbacks below therefore use ||, as ?? would let 0 through as the step. A lot of 500 steps by
  // 500, none steps by 1.
  const { lotSize, supportFractionalTrading } = stock;

  return (
    <View style={styles.input}>
      <TradingSizeIndicator lotSize={lotSize || undefined} supportFractionalTrading={supportFractionalTrading} />
      <PlusMinusNumericInput
        placeholder={t('investments.stockTransferFlow.stockEdit.quantityInput.label')}
        value={value}
        onChangeValue={onChangeValue}
        interval={lotSize || 1}
        decimalPlace={supportFractionalTrading ? FRACTION_PLACES : 0}
        errorMessage={errorMessage}
      />
    </View>
  );
}

const styles = StyleSheet.create({ input: { gap: Spacings.M, marginHorizontal: Spacings.L } });
