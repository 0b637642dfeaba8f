/*
 * Changes how many shares of one stock are to be transferred. The number typed is local state,
 * checked on each render, and an error disables the button. Only saving writes it to the store, so
 * closing the modal drops it.
 */
import '../texts';
import { useState } from 'react';
import { formatDecimal } from '#/components/numbers/decimalText';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveWithFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { setStocksToTransferOut } from '../../state/transferOutState';
import { ShareInput } from './ShareInput';
import { getTransferableQuantity } from './stocksToTransfer';
import { useShareInputError } from './useShareInputError';

export function InvestmentsStockTransferOutEditModalScreen({
  route,
}: ScreenProps<'InvestmentsStockTransferOutEditModal'>) {
  // Title, held amount and limits come from this param, whereas `save` works on the list now in
  // the store.
  const { stock } = route.params;
  const t = useTranslation();
  useLeaveWithFlow('investments.transferOut');
  const dispatch = useTypedDispatch();
  const stocks = useTypedSelector((state) => state.investments.transferOut.stocksToTransferOut);
  // The param only sets the starting number; after the first render the state goes its own way.
  const [quantity, setQuantity] = useState(stock.totalTransferSharesQuantity);
  const errorMessage = useShareInputError({ ...stock, editedTransferSharesQuantity: quantity });

  function save() {
    // Builds a new list in which only the stock with the same `ric` differs. With 100 shares of
    // one stock and 200 of another, saving 300 for the second gives 100 and 300.
    dispatch(
      setStocksToTransferOut(
        stocks.map((one) => (one.ric === stock.ric ? { ...one, totalTransferSharesQuantity: quantity } : one)),
      ),
    );
    // Comes after the dispatch, so the page below already has the new number when it shows again.
    NavigationService.goBack();
  }

  return (
    <>
      <TopNavBar
        leftComponent={CloseButtonProps}
        centerComponent={t('investments.stockTransferFlow.stockEdit.title')}
      />
      <UserInputTemplate
        title={stock.title}
        titleFontType="H3BoldBlack"
        description={t('investments.stockTransferFlow.stockEdit.held', {
          amount: formatDecimal(getTransferableQuantity(stock)),
        })}
        keyboardAwareScrollViewEnabled
        primaryBtn={{
          label: t('investments.stockTransferFlow.update'),
          isDisabled: Boolean(errorMessage),
          onPress: save,
        }}
      >
        <ShareInput stock={stock} value={quantity} onChangeValue={setQuantity} errorMessage={errorMessage} />
      </UserInputTemplate>
    </>
  );
}
