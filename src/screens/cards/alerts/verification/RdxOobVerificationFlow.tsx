import '../texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatSeconds } from '#/components/dates/formatSeconds';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { RdxOobStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { TransactionReview } from '../TransactionReview';
import { CircleIcon, TransactionReviewTemplate } from '../TransactionReviewTemplate';
import { answerVerification } from './answerVerification';
import { getInitialScreen } from './getInitialScreen';
import { type RdxOutcomeFragment, type RdxRequestQuery, useRdxRequestQuery } from './verification.generated';

const RED_FROM = 10_999;
const TICK = 250;

const ENDINGS = {
  APPROVED: { icon: 'tick', topic: 'approved' },
  DECLINED: { icon: 'exclamation', topic: 'declined' },
  REJECTED: { icon: 'close', topic: 'rejected' },
  EXPIRED: { icon: 'exclamation', topic: 'expired' },
} as const;

function Countdown({ value }: { value: number }) {
  const t = useTranslation();
  return (
    <View role="timer" style={styles.timer}>
      <Text type="Label2LightGrey700">{t('cards.rdx.oobVerification.prompt.expiringIn')}</Text>
      <Text type={value > RED_FROM ? 'H3MediumBlack' : 'H3MediumNegative'} hasTabularFigures>
        {formatSeconds(value, 'LONG')}
      </Text>
    </View>
  );
}

/** Counts down from what the bank said was left, since the phone's clock may be wrong. */
function useTimeLeft(atFirst: number): number {
  const [left, setLeft] = useState(atFirst);
  useEffect(() => {
    const end = Date.now() + atFirst;
    const timer = setInterval(() => setLeft(Math.max(0, end - Date.now())), TICK);
    return () => clearInterval(timer);
  }, [atFirst]);
  return left;
}

function Ending({ screen, merchantName }: { screen: keyof typeof ENDINGS; merchantName: string }) {
  const t = useTranslation();
  const { icon, topic } = ENDINGS[screen];
  const title = t(`cards.rdx.oobVerification.${topic}.title`);
  const page = useStepFocus(title, true);
  return (
    <View ref={page} style={styles.page}>
      <TransactionReviewTemplate
        backgroundColor={screen === 'APPROVED' ? undefined : Colors.Supporting.background}
        imageComponent={<CircleIcon icon={icon} />}
        title={title}
        description={t(`cards.rdx.oobVerification.${topic}.description`, { merchantName })}
        primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
      />
    </View>
  );
}

type VerificationProps = { request: RdxRequestQuery['rdxRequest']; askAgain: () => Promise<void> };

function Verification({ request, askAgain }: VerificationProps) {
  const { stepUpRequestId, merchantName } = request;
  const t = useTranslation();
  const left = useTimeLeft(request.millisecondsLeft);
  const [outcome, setOutcome] = useState<RdxOutcomeFragment>();
  const { status, isDeclined } = outcome ?? request;
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const submission = useSubmission(answerVerification, {
    onDone: (answered) => setOutcome(answered),
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });

  // An answer that is under way may still have reached the bank in time.
  const isOpen = submission.isSubmitting || submission.page !== undefined;
  const screen = getInitialScreen(isOpen ? Number.POSITIVE_INFINITY : left, status);
  // The customer may have answered in another window, and must not be told then that nothing was paid.
  const hasRunOut = screen === 'EXPIRED' && status === RdxOobStatus.Pending;
  const askForOutcome = useEffectEvent(() => void askAgain());
  useEffect(() => {
    if (hasRunOut) askForOutcome();
  }, [hasRunOut]);
  if (hasRunOut) return <FullscreenLoadingWheel withNavbar />;
  if (screen !== 'PROMPT') return <Ending screen={isDeclined ? 'DECLINED' : screen} merchantName={merchantName} />;

  const footer = (
    <View style={styles.buttons}>
      <Button
        label={t('cards.rdx.oobVerification.prompt.approve')}
        isDisabled={isOpen}
        onPress={() => submission.submit({ stepUpRequestId, approve: true })}
      />
      <Button
        type="secondary"
        label={t('cards.rdx.oobVerification.prompt.reject')}
        isDisabled={isOpen}
        onPress={() => submission.submit({ stepUpRequestId, approve: false })}
      />
    </View>
  );

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <TransactionReview
        title={t('cards.rdx.oobVerification.prompt.title')}
        amount={Number(request.parsedTransactionAmount)}
        currency={request.transactionCurrency}
        merchant={merchantName}
        last4={request.panLast4}
        date={request.transactionTimestamp}
        footer={footer}
      >
        <Text type="BodyLightBlack" textAlign="center">
          {t('cards.rdx.oobVerification.prompt.description')}
        </Text>
        <Countdown value={left} />
      </TransactionReview>
      <FullScreenLoadingOverlay isVisible={submission.isSubmitting && !submission.page} />
      {errorAlert}
    </SubmissionFrame>
  );
}

function LoadedVerification({ stepUpRequestId }: { stepUpRequestId: string }) {
  const { data, isLoading, hasError, refetch } = useQueryState(
    useRdxRequestQuery({ variables: { stepUpRequestId }, fetchPolicy: 'no-cache' }),
    ({ rdxRequest }) => rdxRequest,
  );
  // What was read before a failure would start the countdown anew.
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !data) return <FullscreenError withNavbar refetch={refetch} />;
  return <Verification request={data} askAgain={refetch} />;
}

/** What is approved is what the bank holds under the id, and only the card's owner can read that. */
export function RdxOobVerificationFlow({ route }: ScreenProps<'RdxOobVerification'>) {
  const { stepUpRequestId } = route.params;
  return <LoadedVerification key={stepUpRequestId} stepUpRequestId={stepUpRequestId} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  timer: { alignItems: 'center', gap: Spacings.XXS },
  buttons: { alignSelf: 'stretch', gap: Spacings.SM },
});
