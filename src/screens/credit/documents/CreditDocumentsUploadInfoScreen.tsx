import '#/domain/loans/documents/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LendingPage } from '#/domain/credit/LendingPage';
import { DocumentUploadInfo } from '#/domain/loans/documents/DocumentUploadInfo';
import { getLoanProductNameKey } from '#/domain/loans/documents/getLoanProductNameKey';

export function CreditDocumentsUploadInfoScreen({ route }: ScreenProps<'CreditDocumentsUploadInfoScreen'>) {
  const { applicationId, loanProductType, onDismiss = NavigationService.goBack } = route.params;
  const t = useTranslation();
  const title = t(getLoanProductNameKey(loanProductType) ?? 'loanOnCard.documentUploadInfo.navTitle');
  return (
    <LendingPage title={title} onBack={onDismiss}>
      <DocumentUploadInfo locId={applicationId} onLater={onDismiss} />
    </LendingPage>
  );
}
