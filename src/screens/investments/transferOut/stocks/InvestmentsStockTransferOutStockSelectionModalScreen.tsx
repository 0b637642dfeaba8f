/*
 * Puts `StockSelection` into a modal, so that the choice can be changed from the confirmation
 * page. It runs in edit mode, and its next button goes back to the page below instead of on to
 * another step.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useLeaveWithFlow } from '#/core/state/flow/useOwnFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { StockSelection } from './StockSelection';

export function InvestmentsStockTransferOutStockSelectionModalScreen() {
  const t = useTranslation();
  useLeaveWithFlow('investments.transferOut');

  return (
    <>
      <TopNavBar
        leftComponent={CloseButtonProps}
        centerComponent={t('investments.stockTransferFlow.transferOutDetailsModal.title')}
      />
      <StockSelection isEditMode onPressNext={() => NavigationService.goBack()} />
    </>
  );
}
