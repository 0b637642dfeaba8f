/*
 * Tells the customer that documents are needed for a cash loan and offers to upload them now or
 * later. Uploading is handled by another screen, while putting it off is left to the caller.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanPicture } from '../common/steps/LoanPicture';
import { LoanStepPage } from '../common/steps/LoanStepPage';

export function CashLocDocumentsInfo({ locId, onLater }: { locId: string; onLater: () => void }) {
  const t = useTranslation();
  // This replaces the current screen, so going back from the upload doesn't lead to this step
  // again.
  const upload = () => NavigationService.replace(Routes.CreditDocumentsUploadInfoScreen, { locId });
  return (
    <LoanStepPage
      imageComponent={<LoanPicture image={ImageType.noticeLoan} />}
      title={t('loanOnCard.cashLoc.documents.title')}
      description={t('loanOnCard.cashLoc.documents.description')}
      primaryBtn={{ label: t('loanOnCard.cashLoc.documents.upload'), onPress: upload }}
      tertiaryBtn={{ label: t('common.notNow'), onPress: onLater }}
    />
  );
}
