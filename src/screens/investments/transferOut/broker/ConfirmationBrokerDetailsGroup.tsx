import '../texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationItem } from '../confirmation/ConfirmationItem';
import { ConfirmationSection } from '../confirmation/ConfirmationSection';

export function ConfirmationBrokerDetailsGroup({ onPressEdit }: { onPressEdit: () => void }) {
  const t = useTranslation();
  const details = useTypedSelector((state) => state.investments.transferOut.brokerDetails);
  const contact = [details.contactPersonName, details.contactPersonPhone, details.contactPersonEmail];

  return (
    <ConfirmationSection
      title={t('investments.stockTransferFlow.confirmation.section.broker')}
      onPressEdit={onPressEdit}
    >
      <ConfirmationItem
        title={t('investments.stockTransferFlow.brokerInputDetails.broker')}
        values={[details.brokerName]}
      />
      <ConfirmationItem
        title={t('investments.stockTransferFlow.brokerInputDetails.accountName')}
        values={[details.accountName]}
      />
      <ConfirmationItem
        title={t('investments.stockTransferFlow.brokerInputDetails.accountNumber')}
        values={[details.accountNumber]}
      />
      {contact.some(Boolean) && (
        <ConfirmationItem title={t('investments.stockTransferFlow.brokerInputDetails.contact')} values={contact} />
      )}
    </ConfirmationSection>
  );
}
