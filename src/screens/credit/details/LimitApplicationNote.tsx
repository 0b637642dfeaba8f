import '#/domain/loans/documents/texts';
import '../limit/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { navigateToCreditLimitIncrease } from '#/domain/credit/navigation/accountNavigation';
import { type DocumentReason, generateReasons, groupByDocumentType } from '../apply/useCreditApplicationHistory';
import { isCliApplicationStatusInVerify } from '../limit/isCliApplicationStatusInVerify';
import { useToldLimitApplication } from '../limit/limitHooks';

/** Where an application for a higher limit stands, and why a document is wanted again. */
export function LimitApplicationNote() {
  const t = useTranslation();
  const { application } = useToldLimitApplication();
  if (!isCliApplicationStatusInVerify(application?.status ?? null)) return null;

  const process = application?.documentsUploadProcess;
  const request = process?.isWaitingForFiles ? process.history.at(-1) : undefined;
  // A first request gives no reasons, and still names its documents.
  const documents = request?.documents.flatMap(({ reuploadReasons, ...document }) =>
    (reuploadReasons.length > 0 ? reuploadReasons : [null]).map((reuploadReason) => ({
      ...document,
      reuploadReason,
      comments: null,
    })),
  );
  const reasons =
    request && documents ? groupByDocumentType(generateReasons({ type: request.type, documents }, t)) : [];

  function describe({ documentType, reason }: DocumentReason) {
    const why = reason.filter(Boolean).map(spaceAfter).join('').trim();
    return why ? t('loanOnCard.applicationHistory.reason', { document: documentType, reason: why }) : documentType;
  }

  return (
    <View style={styles.note}>
      <InsightsBox
        isVisible
        type={request ? 'yellow' : 'blue'}
        hasPointer={false}
        borderRadius={Theme.borderRadius.l}
        title={t(`lending.creditAccountDetailsV2.increase.${request ? 'documents' : 'review'}`)}
        description={reasons.map(describe).join('\n')}
        primaryBtn={{ label: t('lending.creditLimit.higher.openButton'), onPress: navigateToCreditLimitIncrease }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: Spacings.M, paddingBottom: Spacings.M } });
