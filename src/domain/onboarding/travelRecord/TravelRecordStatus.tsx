import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { CustomerDocumentUploadStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { onboardingTaggings } from '../onboardingTaggings';
import { useCustomerDocumentUploadQuery } from './travelRecord.generated';
import type { StatusContent } from './travelRecordContent';

export const TRAVEL_RECORD_STATUS_POLL_INTERVAL = 2000;
const STATUS_ICON_SIZE = 36;
const BADGE_SIZE = 56;

type ResultProps = {
  mark: ReactNode;
  content: { title: string; description: string };
  primaryBtn?: ButtonRecord;
  children?: ReactNode;
};

function Result({ mark, content, primaryBtn, children }: ResultProps) {
  return (
    <UserInputTemplate centerVertically imageComponent={mark} primaryBtn={primaryBtn}>
      <View style={styles.texts}>
        <Text type="H3MediumBlack" role="alert" textAlign="center">
          {content.title}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center">
          {content.description}
        </Text>
        {children}
      </View>
    </UserInputTemplate>
  );
}

function Badge({ icon }: { icon: KivIconName }) {
  const padding = (BADGE_SIZE - STATUS_ICON_SIZE) / 2;
  return <IconCircle icon={icon} size={STATUS_ICON_SIZE} padding={padding} backgroundColor={Colors.Primary.black} />;
}

function TravelRecordUploadPending({ content }: { content: StatusContent['pending'] }) {
  return (
    <Result mark={<LoadingWheel size={48} />} content={content}>
      <InsightsBubble isVisible isFullWidth hasPointer={false} marginTop={Spacings.M} bubbleStyle={styles.hint}>
        <Text type="Label2MediumBlack">{content.contactCustomerService}</Text>
      </InsightsBubble>
    </Result>
  );
}

type Success = { isCTALoading: boolean; onSuccess: (customerDocumentId: string) => unknown };

function TravelRecordUploadSuccess({
  content,
  customerDocumentId,
  isCTALoading,
  onSuccess,
}: Success & { content: StatusContent['success']; customerDocumentId: string }) {
  function onPress() {
    Tagger.track(onboardingTaggings.CN_CONFIRM_SUCCESS_TRAVEL_RECORD, {});
    return onSuccess(customerDocumentId);
  }
  const button = { label: content.buttonLabel, onPress, isLoading: isCTALoading, isDisabled: isCTALoading };
  return <Result mark={<Badge icon="tick" />} content={content} primaryBtn={button} />;
}

function TravelRecordUploadFailed({ content, onRetry }: { content: StatusContent['failed']; onRetry: () => void }) {
  function onPress() {
    Tagger.track(onboardingTaggings.CN_CONFIRM_UNSUCCESSFUL_TRAVEL_RECORD, {});
    onRetry();
  }
  return (
    <Result
      mark={<Badge icon="exclamation" />}
      content={content}
      primaryBtn={{ label: content.buttonLabel, onPress }}
    />
  );
}

type Props = Success & { documentUploadId: string | null; content: StatusContent; onRetry: () => void };

/** Follows an upload to its verdict. A reading that fails is simply repeated. */
export function TravelRecordStatus({ documentUploadId, content, onRetry, ...success }: Props) {
  const { data: upload, refetch } = useQueryState(
    useCustomerDocumentUploadQuery({
      variables: { documentUploadId: documentUploadId ?? '' },
      skip: !documentUploadId,
      fetchPolicy: 'no-cache',
    }),
    ({ customer }) => customer.documentUpload,
  );
  const { Completed, Failed, Created } = CustomerDocumentUploadStatus;
  const acceptedId = upload?.status === Completed ? upload.customerDocumentId : null;
  // Without a file there is nothing to wait for.
  const hasFailed = !documentUploadId || upload?.status === Failed || upload?.status === Created;
  usePollWhileShown(refetch, TRAVEL_RECORD_STATUS_POLL_INTERVAL, { skip: hasFailed || Boolean(acceptedId) });

  if (acceptedId)
    return <TravelRecordUploadSuccess {...success} content={content.success} customerDocumentId={acceptedId} />;
  if (hasFailed) return <TravelRecordUploadFailed content={content.failed} onRetry={onRetry} />;
  return <TravelRecordUploadPending content={content.pending} />;
}

const styles = StyleSheet.create({
  hint: { backgroundColor: Colors.Supporting.selection },
  texts: { gap: Spacings.S, marginHorizontal: Spacings.L, marginTop: Spacings.L },
});
