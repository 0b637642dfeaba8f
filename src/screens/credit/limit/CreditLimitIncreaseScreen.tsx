import './texts';
import '../apply/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { inHkd } from '#/components/numbers/inHkd';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import {
  CreditDocumentsUploadType,
  CreditAccountLimitIncreaseApplicationStatus as Status,
} from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LendingPage, LendingStep } from '#/domain/credit/LendingPage';
import { LocApplicationStatus } from '#/domain/credit/locApplication';
import { ReviewProgress } from '#/domain/loans/documents/ReviewProgress';
import { StepPicture } from '../account/StepPicture';
import { isCliApplicationStatusInVerify } from './isCliApplicationStatusInVerify';
import { LimitChanged } from './LimitChanged';
import { useLatestLimitApplication, useLimitAccount, useLimitIncreaseBar } from './limitHooks';
import { applyForLimitIncrease } from './limitOrders';

const POLL_INTERVAL = 5000;

function CreditLimitIncreaseIntroScreen() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [hasAllowedCreditCheck, setHasAllowedCreditCheck] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const bar = useLimitIncreaseBar();
  const submission = useSubmission(useRiskProfiled(applyForLimitIncrease), {
    onDone: () => setIsSent(true),
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });

  if (bar && !isSent && !submission.isSubmitting) {
    return (
      <LendingPage title={t('lending.creditLimit.increase.title')} backIcon="close">
        <LendingStep
          imageComponent={<StepPicture name="creditLimitIncrease" isAboveList />}
          subtitle={bar.title}
          description={bar.description}
          primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
        />
      </LendingPage>
    );
  }

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <LendingPage title={t('lending.creditLimit.increase.title')} backIcon="close">
        <LendingStep
          imageComponent={<StepPicture name="creditLimitIncrease" isAboveList />}
          subtitle={t('lending.creditLimit.increase.heading')}
          description={t('lending.creditLimit.increase.description')}
          primaryBtn={{
            label: t('lending.creditLimit.increase.submit'),
            isDisabled: !hasAllowedCreditCheck,
            isLoading: submission.isSubmitting || isSent,
            onPress: () => submission.submit({ hasAllowedCreditCheck }),
          }}
        >
          <View style={styles.terms}>
            <Checkbox
              checked={hasAllowedCreditCheck}
              onChange={setHasAllowedCreditCheck}
              text={t('lending.creditAccount.applyForCredit.creditCheck')}
            />
            <Text type="Label2LightGrey700" textAlign="center">
              {t('lending.credit.noAccount.bottomDescription')}
            </Text>
          </View>
        </LendingStep>
      </LendingPage>
      {errorAlert}
    </SubmissionFrame>
  );
}

/** Whoever keeps their limit low decides for themselves how far to raise it. */
function LimitToChoose({ highest }: { highest: number }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('lending.creditLimit.higher.offerTitle', { limit: inHkd(highest) }),
        description: t('lending.creditLimit.approved.description'),
      }}
      primaryBtn={{
        label: t('lending.creditLimit.manage.heading'),
        onPress: () => NavigationService.replace(Routes.CreditLimitManage),
      }}
      secondaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

function NewLimit() {
  const { data: account, hasError, refetch } = useLimitAccount();
  if (account && account.limitRange.max > account.creditLimit)
    return <LimitToChoose highest={account.limitRange.max} />;
  if (account) return <LimitChanged limit={account.creditLimit} />;
  return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
}

export function CreditLimitIncreaseScreen() {
  const t = useTranslation();
  const { data: application, isLoading, hasError, refetch } = useLatestLimitApplication();
  const isOpen = isCliApplicationStatusInVerify(application?.status ?? null);
  // An application that was under way during this visit is followed to its decision.
  const [isFollowed, setIsFollowed] = useState(false);
  if (isOpen && !isFollowed) setIsFollowed(true);
  const process = application?.documentsUploadProcess;
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: !isOpen || Boolean(process?.isWaitingForFiles) });

  if (!application && isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  if (!application && hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  if (!application || !isFollowed) return <CreditLimitIncreaseIntroScreen />;
  if (application.status === Status.Approved) return <NewLimit />;
  return (
    <LendingPage title={t('lending.creditLimit.increase.title')} backIcon="close">
      <ReviewProgress
        journey={CreditDocumentsUploadType.CreditLimitIncrease}
        status={isOpen ? LocApplicationStatus.VERIFY : LocApplicationStatus.REJECTED}
        createdAt={application.createdAt}
        process={process}
        onLater={NavigationService.goBack}
      />
    </LendingPage>
  );
}

const styles = StyleSheet.create({ terms: { gap: Spacings.L, padding: Spacings.L } });
