/*
 * Lets the customer look over the stocks of the chosen market before going on with the transfer.
 * The stocks and the market come from the transferOut state, the list shows them, and the button
 * hands control back through onPressNext. Nothing is written to the state here; each row leads to
 * a modal for its own stock.
 */
import '../texts';
import { StyleSheet } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { StockSelectionList } from './StockSelectionList';
import { isChosen } from './stocksToTransfer';

export function StockSelection({ onPressNext, isEditMode = false }: { onPressNext: () => void; isEditMode?: boolean }) {
  const t = useTranslation();
  // The button needs at least one stock with a quantity other than 0. With 0 and 500 it can be
  // pressed, with 0 and 0 or an empty list it can't. While no market is selected, the list is left
  // out altogether.
  const { stocksToTransferOut, selectedExchangeCountryCode } = useTypedSelector(
    (state) => state.investments.transferOut,
  );

  return (
    <UserInputTemplate
      subtitle={t('investments.stockTransferFlow.stockSelection.title')}
      subtitleFontType="H3LightGrey700"
      bottomComponent={
        <InsightsBox
          isVisible
          hasPointer={false}
          borderRadius={Theme.borderRadius.xl}
          description={t('investments.stockTransferFlow.stockSelection.deselectTip')}
          containerStyle={styles.tip}
        />
      }
      primaryBtn={{
        label: isEditMode ? t('investments.stockTransferFlow.update') : t('common.cta.next'),
        isDisabled: !stocksToTransferOut.some(isChosen),
        onPress: onPressNext,
      }}
    >
      {selectedExchangeCountryCode && (
        <StockSelectionList country={selectedExchangeCountryCode} stocksToTransferOut={stocksToTransferOut} />
      )}
      <Divider />
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ tip: { margin: Spacings.L } });
