import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useLeaveWithFlow } from '#/core/state/flow/useOwnFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { BrokerInputDetails } from './BrokerInputDetails';

/** Without a way to close it: what is typed is kept at once, so it has to be checked on the way out. */
export function InvestmentsStockTransferOutBrokerInputDetailsModalScreen() {
  const t = useTranslation();
  useLeaveWithFlow('investments.transferOut');

  return (
    <>
      <TopNavBar centerComponent={t('investments.stockTransferFlow.brokerageDetailsModal.title')} />
      <BrokerInputDetails isEditMode onPressNext={() => NavigationService.goBack()} />
    </>
  );
}
