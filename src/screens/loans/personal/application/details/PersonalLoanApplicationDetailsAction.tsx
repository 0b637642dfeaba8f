import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { PersonalLoanApplicationProgress } from '#/domain/credit/lendingTypes';
import { navigateToCreditDocumentsUploadJourney } from '#/domain/credit/navigation/applicationNavigation';
import { LendingEventNames } from '#/domain/credit/navigation/lendingTaggings';
import type { ReuploadMessage } from '../../../hub/mapDocumentReuploadReasonMessages';
import { navigateToPersonalLoanOfferReviewScreen } from '../../common/personalLoanNavigation';
import { PersonalLoanApplicationDetailsActionCard } from './PersonalLoanApplicationDetailsActionCard';

type DocumentsProps = { applicationId: string; reuploadMessages: readonly ReuploadMessage[] };

function PersonalLoanApplicationDetailsSupportingDocumentsAction({ applicationId, reuploadMessages }: DocumentsProps) {
  const t = useTranslation();
  const isAgain = reuploadMessages.length > 0;
  const reasons = reuploadMessages.map(({ documentType, reuploadReasons }) => (
    <View key={documentType}>
      <Text type="Label1BoldBlack">{t(documentType)}</Text>
      {reuploadReasons.map((reason) => (
        <Text key={reason} type="Label1LightGrey700" ml="SM">{`• ${t(reason)}`}</Text>
      ))}
    </View>
  ));
  return (
    <PersonalLoanApplicationDetailsActionCard
      iconView={
        <View style={styles.circle}>
          <Icon name="file" size={22} />
        </View>
      }
      actionText={t(`personalLoan.balcon.applicationDetails.actions.documents.${isAgain ? 'again' : 'label'}`)}
      additionalView={isAgain ? reasons : undefined}
      ctaButton={{
        label: t('personalLoan.balcon.applicationDetails.actions.documents.cta'),
        onPress: () => navigateToCreditDocumentsUploadJourney({ type: 'PERSONAL_LOAN', applicationId }),
      }}
    />
  );
}

function PersonalLoanApplicationDetailsAcceptOfferAction({ applicationId }: { applicationId: string }) {
  const t = useTranslation();
  return (
    <PersonalLoanApplicationDetailsActionCard
      iconView={<Illustration imageType="ploanApplicationApproved" style={styles.picture} />}
      actionText={t('personalLoan.balcon.applicationDetails.actions.acceptLoanOffer.label')}
      ctaButton={{
        label: t('personalLoan.balcon.applicationDetails.actions.acceptLoanOffer.cta'),
        onPress: () =>
          navigateToPersonalLoanOfferReviewScreen(applicationId, LendingEventNames.BALCON_VIEW_OFFER_APPLICATION_HUB),
      }}
    />
  );
}

type Props = DocumentsProps & { currentProgress: PersonalLoanApplicationProgress; isDocumentUploadCaseActive: boolean };

export function PersonalLoanApplicationDetailsAction({
  currentProgress,
  isDocumentUploadCaseActive,
  ...application
}: Props) {
  switch (currentProgress) {
    case PersonalLoanApplicationProgress.DOCUMENT_UPLOAD:
    case PersonalLoanApplicationProgress.REVIEW:
      return isDocumentUploadCaseActive ? (
        <PersonalLoanApplicationDetailsSupportingDocumentsAction {...application} />
      ) : null;
    case PersonalLoanApplicationProgress.APPROVE:
      return <PersonalLoanApplicationDetailsAcceptOfferAction applicationId={application.applicationId} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  picture: { width: 60, height: 60 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: Colors.Supporting.grey100,
  },
});
