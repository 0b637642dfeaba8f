import '../texts';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AccountPage } from '#/components/cardPage/AccountPage';
import type { Fact } from '#/components/cardPage/FactRows';
import { FactCard } from '#/components/cardPage/FactRows';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { StakeholderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Text } from '#/designKit/text/Text';
import { AccountPreviewIcon } from '../AccountPreviewIcon';
import type { SharedAccountWithRoles } from '../model/roles';
import { refreshSharedAccounts } from '../model/useSharedAccounts';
import { SharedAccountErrorCodes } from '../SharedAccountErrors';

type Props = {
  kind: 'invitation' | 'approval';
  /** Whether it still waits for an answer. */
  isOpen: boolean;
  sharedAccount: SharedAccountWithRoles;
  /** Of the person who asks. */
  name: string;
  description: string;
  facts: readonly Fact[];
  /** The code of what speaks against accepting. */
  obstacle?: string;
  send: (accept: boolean) => Promise<{ status: StakeholderStatus } | undefined>;
};

/** A request, with its two answers. Each is confirmed first. */
export function SharedAccountInvitationPage({
  kind,
  isOpen,
  sharedAccount,
  name,
  description,
  facts,
  obstacle,
  send,
}: Props) {
  const t = useTranslation();
  const [answer, setAnswer] = useState<'accept' | 'decline'>('accept');
  const [step, setStep] = useState<'confirming' | 'answered'>();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { submit, isSubmitting } = useSubmitOnce((accept: boolean) => repeatIfUnanswered(() => send(accept)));
  const values = { name, account: sharedAccount.name };
  const [hasAnswered, setHasAnswered] = useState(false);
  const [isAwaited, setIsAwaited] = useState(false);
  const [isAnsweredElsewhere, setIsAnsweredElsewhere] = useState(false);
  const isFocused = useIsFocused();
  const [wasCovered, setWasCovered] = useState(false);
  if (!isFocused && !wasCovered) setWasCovered(true);

  // Another member's answer takes no question away, nor the page from whoever is reading it.
  const isSettled = !isOpen && !hasAnswered && !step;
  const isClosed = isSettled || isAnsweredElsewhere;
  // Whoever has just declined somebody must not take it that they stay out.
  const closed =
    kind === 'approval' ? 'accounts.sharedAccount.approval.closed' : 'errors.sharedAccount.requestClosed.description';
  // A message may have led to the same request on a page above.
  useLeaveWhenSuperseded(useRoute().key, isSettled && wasCovered);
  // As in `leave`, the list is read once this screen is gone.
  useEffect(() => (isAnsweredElsewhere ? () => void refreshSharedAccounts() : undefined), [isAnsweredElsewhere]);

  function ask(given: typeof answer) {
    if (given === 'accept' && obstacle) return openErrorAlert({ errorCodeToTranslate: obstacle });
    setAnswer(given);
    setStep('confirming');
  }

  function fail(error?: unknown) {
    const errorCode = errorCodeOf(error);
    setStep(undefined);
    if (errorCode === SharedAccountErrorCodes.requestClosed) setIsAnsweredElsewhere(true);
    else openErrorAlert({ errorCodeToTranslate: errorCode });
  }

  function confirm() {
    setHasAnswered(true);
    submit(answer === 'accept').then((result) => {
      if (!result) return fail();
      setIsAwaited(result.status === StakeholderStatus.Onboarded);
      setStep('answered');
    }, fail);
  }

  // The list is read only now: without the request in it, this screen would close before it has said anything.
  function leave() {
    setStep(undefined);
    NavigationService.goBack();
    refreshSharedAccounts();
  }

  return (
    <AccountPage
      title={t(`accounts.sharedAccount.${kind}.title`)}
      {...(isClosed
        ? { primaryBtn: { label: t('common.cta.gotIt'), onPress: NavigationService.goBack } }
        : {
            primaryBtn: { label: t(`accounts.sharedAccount.${kind}.accept`), onPress: () => ask('accept') },
            secondaryBtn: { label: t('accounts.sharedAccount.decline'), onPress: () => ask('decline') },
          })}
    >
      <View>
        <AccountPreviewIcon name={sharedAccount.name} backgroundPattern={sharedAccount.backgroundPattern} />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {isClosed
            ? t('errors.sharedAccount.requestClosed.title')
            : t(`accounts.sharedAccount.${kind}.status`, values)}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center" mt="S">
          {isClosed ? t(closed, values) : description}
        </Text>
      </View>
      <FactCard facts={facts} />
      <KeyValueMenuModal
        cancelLabel={t('common.notNow')}
        isVisible={step === 'confirming'}
        isLoading={isSubmitting}
        onClose={() => isSubmitting || setStep(undefined)}
        menuTitle={t(`accounts.sharedAccount.${kind}.${answer}.question`, values)}
        keyValues={facts.map(([keyTitle, value]) => ({ keyTitle, value }))}
        primaryButton={{ label: t('common.cta.confirm'), isLoading: isSubmitting, onPress: confirm }}
      />
      <SuccessMenuModal
        isVisible={step === 'answered'}
        menuTitle={
          isAwaited
            ? t('accounts.sharedAccount.invitation.accept.awaited', values)
            : t(`accounts.sharedAccount.${kind}.${answer}.done`, values)
        }
        primaryButton={{ label: t('common.cta.done'), onPress: leave }}
        onClose={leave}
        onBackButtonPress={leave}
      />
      {errorAlert}
    </AccountPage>
  );
}
