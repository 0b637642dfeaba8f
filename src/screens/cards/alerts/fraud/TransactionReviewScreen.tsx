import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatActivityDetailDate } from '#/components/dates/screenFormatters';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TransactionReview } from '../TransactionReview';
import { submitTransactionApproved } from './answers';
import { useGetTransactionReviewStatusQuery } from './fraud.generated';
import { RiskLevel } from './RiskLevel';
import { useAnswer } from './useAnswer';
import { useIsEarlierCard } from './useIsEarlierCard';

function Subtitle({ riskLevel, last4 }: { riskLevel?: RiskLevel; last4?: string | null }) {
  const t = useTranslation();
  const hasLocked = !useIsEarlierCard(last4);
  const isSevere = hasLocked && riskLevel === RiskLevel.VeryHighRisk;
  return (
    <Text type="BodyLightBlack" textAlign="center">
      {isSevere && <Text type="BodyBoldBlack">{spaceAfter(t('fraud.transactionReview.vhr.boldText'))}</Text>}
      {t(isSevere ? 'fraud.transactionReview.vhr.description' : 'fraud.transactionReview.description')}
    </Text>
  );
}

type FooterProps = {
  isFraud?: boolean | null;
  respondedAt?: string | null;
  isSending: boolean;
  onPressYes: () => void;
  onPressNo: () => void;
};

function CardFooter({ isFraud, respondedAt, isSending, onPressYes, onPressNo }: FooterProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const answer = isFraud
    ? 'fraud.transactionReview.footerTitle.isFraud'
    : 'fraud.transactionReview.footerTitle.isNotFraud';
  return (
    <View style={styles.footer}>
      <Divider />
      <Text type="BodyMediumBlack" textAlign="center">
        {respondedAt
          ? t(answer, { respondedAt: formatActivityDetailDate(respondedAt, dates) })
          : t('fraud.transactionReview.ctaHeading')}
      </Text>
      {!respondedAt && (
        <View style={styles.buttons}>
          <View style={styles.half}>
            <Button type="secondary" label={t('common.cta.yes')} isLoading={isSending} onPress={onPressYes} />
          </View>
          <View style={styles.half}>
            <Button type="secondary" label={t('common.cta.no')} isDisabled={isSending} onPress={onPressNo} />
          </View>
        </View>
      )}
    </View>
  );
}

/** Shows the bank's own record of the case, whatever the message that opened it said. */
export function TransactionReviewScreen({ route }: ScreenProps<'TransactionReviewDetails'>) {
  const { caseId = '', transactionId = '', riskLevel } = route.params;
  const t = useTranslation();
  const { answer, isSending, errorAlert } = useAnswer();
  const { data, isLoading, refetch } = useQueryState(
    useGetTransactionReviewStatusQuery({
      variables: { input: { caseId, transactionId } },
      fetchPolicy: 'network-only',
    }),
    (result) => result.getTransactionReviewStatus,
  );
  if (!data)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  const footer = (
    <CardFooter
      isFraud={data.isFraud}
      respondedAt={data.respondedAt}
      isSending={isSending}
      onPressYes={() => answer(submitTransactionApproved(caseId, transactionId, riskLevel))}
      onPressNo={() =>
        NavigationService.navigateWithParams(Routes.TransactionReviewRejected, { caseId, transactionId })
      }
    />
  );

  return (
    <TransactionReview
      title={t('fraud.transactionReview.title')}
      amount={data.tranAmount}
      currency={data.currency}
      merchant={data.tranMerchantName}
      last4={data.last4Acct}
      date={data.transactionDate}
      footer={footer}
    >
      {!data.respondedAt && <Subtitle riskLevel={riskLevel} last4={data.last4Acct} />}
      {errorAlert}
    </TransactionReview>
  );
}

const styles = StyleSheet.create({
  footer: { alignSelf: 'stretch', gap: Spacings.M },
  buttons: { flexDirection: 'row', gap: Spacings.SM },
  half: { flex: 1 },
});
