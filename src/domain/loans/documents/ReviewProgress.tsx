import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AcceptedDocumentsDrawer } from './AcceptedDocumentsDrawer';
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { DocumentUploadProcessFragment } from '#/domain/credit/documents/documents.generated';
import { getCreditUploadRequiredDocuments } from '#/domain/credit/documents/requiredDocuments';
import { LendingStep } from '#/domain/credit/LendingPage';
import { LocApplicationStatus } from '#/domain/credit/locApplication';
import { navigateToCreditDocumentUploadScreen } from '#/domain/credit/navigation/applicationNavigation';
import { ApplicationTimeline } from './ApplicationTimeline';
import { getFinalLoanApplicationHistory, getLocApplicationHistory, isUndecided } from './applicationHistory';

const PICTURES = { needed: 'creditApplyUnknown', review: 'waiting2', accepted: 'success', ended: 'sorry' } as const;

type Props = {
  journey: CreditDocumentsUploadType;
  status: LocApplicationStatus;
  createdAt: string;
  process: DocumentUploadProcessFragment | null | undefined;
  onLater: () => void;
};

function stageOf({ status, process }: Props): keyof typeof PICTURES {
  if (isUndecided(status)) return process?.isWaitingForFiles ? 'needed' : 'review';
  return status === LocApplicationStatus.ACCEPTED ? 'accepted' : 'ended';
}

/** Where an application that a person looks at stands, with the way to the documents that it needs. */
export function ReviewProgress(props: Props) {
  const { journey, status, createdAt, process, onLater } = props;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const side = useDimensions().getResponsiveValue(190, 'width');
  const stage = stageOf(props);
  const history = getLocApplicationHistory(process?.history ?? []);

  const papers = useIsVisible();
  const requiredDocuments = getCreditUploadRequiredDocuments(process?.requiredDocuments ?? []);

  const upload = () =>
    process &&
    navigateToCreditDocumentUploadScreen({
      journey,
      customerDocumentsUploadId: process.id,
      requiredDocuments,
    });

  return (
    <LendingStep
      imageComponent={
        <Image aria-hidden source={getImage(PICTURES[stage])} style={[styles.picture, { width: side, height: side }]} />
      }
      subtitle={t(`loanOnCard.documentUploadInfo.${stage}.title`)}
      description={t(`loanOnCard.documentUploadInfo.${stage}.description`, {
        date: process?.dueAt && formatStatementDate(process.dueAt, dates),
      })}
      primaryBtn={
        stage === 'needed'
          ? { label: t('loanOnCard.documentUploadInfo.upload'), onPress: upload }
          : { label: t('common.cta.done'), onPress: onLater }
      }
      tertiaryBtn={stage === 'needed' ? { label: t('common.notNow'), onPress: onLater } : undefined}
    >
      <View style={styles.timeline}>
        {stage === 'needed' && (
          <Button
            size="SM"
            type="secondary"
            mb="M"
            label={t('loanOnCard.documentUploadInfo.papers')}
            onPress={papers.show}
          />
        )}
        <ApplicationTimeline entries={getFinalLoanApplicationHistory({ status, createdAt, history }, t)} />
      </View>
      <AcceptedDocumentsDrawer
        documents={requiredDocuments.filter(({ active }) => active)}
        isVisible={papers.isVisible}
        onDismiss={papers.hide}
      />
    </LendingStep>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: Spacings.S },
  timeline: { padding: Spacings.L },
});
