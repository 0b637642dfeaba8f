import '../apply/errorTexts';
import './texts';
import { Decimal } from 'decimal.js';
import { useEffect, useState } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { checkDPDBlocked } from '#/domain/credit/account/checkDPDBlocked';
import { getUnusedCredit } from '#/domain/credit/account/getUnusedCredit';
import { LendingPage, LendingStep } from '#/domain/credit/LendingPage';
import { HigherCreditLimitBox } from './HigherCreditLimitBox';
import { LimitChanged } from './LimitChanged';
import { isInLimitRange, LimitFigures, LimitPicker } from './LimitPicker';
import { type LimitAccount, useLimitAccount } from './limitHooks';
import { changeCreditLimit } from './limitOrders';

const POLL_INTERVAL = 1000;
const PATIENCE = 15_000;

function CreditLimitManageComponent({
  account,
  onRequested,
}: {
  account: LimitAccount;
  onRequested(limit: number): void;
}) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [entry, setEntry] = useState<{ limit: number | undefined }>();
  const submission = useSubmission(useRiskProfiled(changeCreditLimit), {
    onDone: (_, { creditLimit }) => onRequested(creditLimit),
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });

  const { id: accountId, creditLimit, limitRange, balances, creditAccountDpd } = account;
  const entered = entry ? entry.limit : creditLimit;
  const limit = isInLimitRange(entered, limitRange) ? entered : undefined;
  const unused =
    limit && Decimal.add(getUnusedCredit({ creditLimit: limit, balances }), balances.positiveBalance.amount);
  // A higher limit ends no hold.
  const available = unused && (checkDPDBlocked(creditAccountDpd) ? 0 : Decimal.max(0, unused).toNumber());

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <LendingPage title={t('lending.creditLimit.title')}>
        <LendingStep
          subtitle={t('lending.creditLimit.manage.heading')}
          description={t('lending.creditLimit.manage.description')}
          primaryBtn={{
            label: t('lending.creditLimit.manage.confirm'),
            isDisabled: !limit || limit === creditLimit,
            isLoading: submission.isSubmitting,
            onPress: () => limit && submission.submit({ accountId, creditLimit: limit }),
          }}
        >
          <LimitPicker range={limitRange} value={entered} onChange={(value) => setEntry({ limit: value })} />
          <LimitFigures
            rows={[
              [t('lending.creditLimit.current'), creditLimit],
              [t('lending.creditLimit.highest'), limitRange.max],
              [t('lending.creditLimit.available'), available],
            ]}
          />
          <HigherCreditLimitBox />
        </LendingStep>
      </LendingPage>
      {errorAlert}
    </SubmissionFrame>
  );
}

/** What the account owes, or may have, has changed since the bank took the request on. */
function LimitRefused({ onChooseAgain }: { onChooseAgain(): void }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'close',
        title: t('lending.application.errors.limitRefused.title'),
        description: t('lending.application.errors.limitRefused.description'),
      }}
      primaryBtn={{ label: t('lending.creditLimit.manage.heading'), onPress: onChooseAgain }}
    />
  );
}

function AwaitingLimit({ refetch }: { refetch: () => unknown }) {
  const t = useTranslation();
  const [isLate, setIsLate] = useState(false);
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: isLate });
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  if (!isLate) return <FullscreenLoadingWheel withNavbar />;
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'timer',
        title: t('lending.creditLimit.slow.title'),
        description: t('lending.creditLimit.slow.description'),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

export function CreditLimitManageScreen() {
  const { data: account, isLoading, refetch } = useLimitAccount();
  const [requested, setRequested] = useState<number>();

  if (requested !== undefined) {
    if (account?.creditLimit === requested)
      return <LimitChanged limit={requested} isOnHold={checkDPDBlocked(account.creditAccountDpd)} />;
    return account && !isInLimitRange(requested, account.limitRange) ? (
      <LimitRefused onChooseAgain={() => setRequested(undefined)} />
    ) : (
      <AwaitingLimit refetch={refetch} />
    );
  }
  if (account) return <CreditLimitManageComponent account={account} onRequested={setRequested} />;
  return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}
