import '../texts';
import { use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useFirstValue } from '#/components/hooks/useFirstValue';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NameValidationResponseStatusEnum } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { setTermsAndConditionsAcceptance } from '#/domain/rewards/zephyr/cashbackSlice';
import { enrolInZephyrCampaign } from '../campaigns/enrolInZephyrCampaign';
import { useMoreMenu } from '../entry/useMoreMenu';
import { usePersonalZephyrInfo } from '../membership/usePersonalZephyrInfo';
import { saveZephyrMembership, validateZephyrMembership, ZephyrInputType } from '../membership/zephyrMembership';
import { AccountUpdateLimitInsightsBox } from './AccountUpdateLimitInsightsBox';
import { ConfirmationModal, type ConfirmationModalRef } from './ConfirmationModal';
import { ErrorContainer } from './ErrorContainer';
import { MembershipInfoInput } from './MembershipInfoInput';
import { SuccessModal, type SuccessModalRef } from './SuccessModal';
import { isSameMembership, type MembershipForm, useMembershipForm } from './useMembershipForm';

type Params = ScreenProps<'ZephyrAccountInputScreen'>['route']['params'];
type Linked = ReturnType<typeof usePersonalZephyrInfo>;

export function ZephyrAccountInputScreen({ route }: ScreenProps<'ZephyrAccountInputScreen'>) {
  // Another phone may have changed it, and confirming what it was before would change nothing.
  const info = usePersonalZephyrInfo({ fetchPolicy: 'network-only' });
  // The membership that was linked when the form opened: saving another one changes nothing here.
  const linked = useFirstValue(info.isLoading || info.hasMembershipError ? undefined : info);
  if (linked) return <LinkingForm linked={linked} params={route.params} />;
  if (info.hasMembershipError) return <FullscreenError withNavbar refetch={info.membershipRefetch} />;
  return <FullscreenLoadingWheel withNavbar />;
}

function LinkingForm({ linked, params = {} }: { linked: Linked; params: Params }) {
  const { campaignId, goBackOnSuccess, fromPostOnBoard, fromCVPSelection } = params;
  const inputType = params.inputType ?? (linked.accountExists ? ZephyrInputType.EDIT : ZephyrInputType.ADD);
  const isEdit = inputType === ZephyrInputType.EDIT;
  const t = useTranslation();
  const isTermsAndConditionsAccepted = useTypedSelector(({ cashback }) => cashback.isTermsAndConditionsAccepted);
  const { onNextPostOnboardingStep } = use(PostOnboardingContext);
  const { menuItems, moreMenuIsVisible, closeMoreMenu, onMoreMenuPress } = useMoreMenu();
  const form = useMembershipForm(linked);
  const runInFront = useRunInFront();
  const [errorCode, setErrorCode] = useState<string>();
  const [isChecking, setIsChecking] = useState(false);
  const [hasFailedToJoin, setHasFailedToJoin] = useState(false);
  const confirmation = useRef<ConfirmationModalRef>(null);
  const success = useRef<SuccessModalRef>(null);
  /** Checked, and waiting for the terms. */
  const checked = useRef<MembershipForm>(undefined);
  useHoldWayBack(isChecking);

  // Whoever leaves without linking is asked for the terms again.
  const dispatch = useTypedDispatch();
  useEffect(() => () => void dispatch(setTermsAndConditionsAcceptance(false)), [dispatch]);

  const saving = useSubmission(saveZephyrMembership, {
    onDone() {
      confirmation.current?.close();
      success.current?.isOpen();
    },
    onRefused(error) {
      confirmation.current?.close();
      setErrorCode(error.errorCode);
    },
  });
  const joining = useSubmission(enrolInZephyrCampaign, {
    onDone: (enrolment) => NavigationService.replace(Routes.ZephyrCampaignEnrolledScreen, enrolment),
    onRefused: () => setHasFailedToJoin(true),
  });

  useRefetchOnReturn(() => {
    const accepted = isTermsAndConditionsAccepted && checked.current;
    checked.current = undefined;
    if (accepted) confirmation.current?.isOpen(accepted);
  });

  async function onConfirmAccountPress() {
    const entries = form.check();
    if (!entries) return;
    setErrorCode(undefined);
    // Saving the same membership would use up one of the year's changes.
    if (isEdit && isSameMembership(entries, linked)) return onSuccessPress();
    setIsChecking(true);
    try {
      const result = await validateZephyrMembership(entries);
      if (result.errorCode) setErrorCode(result.errorCode);
      if (result.status !== NameValidationResponseStatusEnum.Ok) return;
      if (isTermsAndConditionsAccepted) {
        confirmation.current?.isOpen(entries);
      } else {
        checked.current = entries;
        runInFront(() => NavigationService.navigateWithParams(Routes.ZephyrTnCScreen, { inputType }));
      }
    } finally {
      setIsChecking(false);
    }
  }

  const leave = () =>
    fromCVPSelection
      ? NavigationService.popTo(Routes.CVP3Selection, { fromZephyrRegistration: true })
      : NavigationService.popTo(Routes.ZephyrEntry);

  function onSuccessPress() {
    if (campaignId) joining.submit({ campaignId });
    else if (goBackOnSuccess) NavigationService.goBack();
    else if (fromPostOnBoard) onNextPostOnboardingStep();
    else leave();
  }

  if (hasFailedToJoin && campaignId) {
    return (
      <NotJoinedPage isJoining={joining.isSubmitting} onRetry={() => joining.submit({ campaignId })} onLeave={leave} />
    );
  }

  const hasNoChangeLeft = isEdit && linked.remainingMembershipChanges === 0;
  return (
    <SubmissionFrame submission={saving} onLeave={NavigationService.goBack}>
      <SubmissionFrame submission={joining} onLeave={leave}>
        <GroundPage
          title={t(isEdit ? 'cards.zephyr.input.editTitle' : 'cards.zephyr.input.addTitle')}
          rightComponent={{ icon: 'moreHz', onPress: onMoreMenuPress }}
        >
          <UserInputTemplate
            keyboardAwareScrollViewEnabled
            keyboardShouldPersistTaps="handled"
            disableEnteringAnimation
            isFooterBlurred={false}
            description={t('cards.zephyr.input.description')}
            primaryBtn={{
              label: t('common.cta.next'),
              isLoading: isChecking || joining.isSubmitting,
              isDisabled: hasNoChangeLeft,
              onPress: onConfirmAccountPress,
            }}
          >
            <View style={styles.fields}>
              <MembershipInfoInput form={form} isDisabled={hasNoChangeLeft} onChange={() => setErrorCode(undefined)} />
              {errorCode && <ErrorContainer errorCode={errorCode} />}
              {isEdit && <AccountUpdateLimitInsightsBox {...linked} />}
            </View>
          </UserInputTemplate>
        </GroundPage>
        <ConfirmationModal
          ref={confirmation}
          isLoading={saving.isSubmitting}
          isHidden={saving.page !== undefined}
          onConfirm={(entries) => saving.submit({ ...entries, inputType })}
        />
        <SuccessModal ref={success} inputType={inputType} onConfirm={onSuccessPress} />
        <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      </SubmissionFrame>
    </SubmissionFrame>
  );
}

type NotJoinedProps = { isJoining: boolean; onRetry: () => void; onLeave: () => void };

/** In place of the form, which would link the membership a second time. */
function NotJoinedPage({ isJoining, onRetry, onLeave }: NotJoinedProps) {
  const t = useTranslation();
  useBackHandler({ backHandler: onLeave, isDisabled: isJoining });
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'Zephyr',
        title: t('cards.zephyr.campaign.notEnrolled.title'),
        description: t('cards.zephyr.campaign.notEnrolled.description'),
      }}
      primaryBtn={{ label: t('common.tryAgain'), isLoading: isJoining, onPress: onRetry }}
      secondaryBtn={{ label: t('common.notNow'), isDisabled: isJoining, onPress: onLeave }}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.M, paddingHorizontal: Spacings.L } });
