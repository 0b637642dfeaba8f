import '../texts';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { setShouldRedirectToZephyr } from '#/domain/rewards/zephyr/cashbackSlice';
import { usePersonalZephyrInfo } from '../membership/usePersonalZephyrInfo';
import { ZephyrInputType } from '../membership/zephyrMembership';

type Props = { description: string; onLink: () => void; secondaryBtn?: ButtonRecord };

function Invitation({ description, onLink, secondaryBtn }: Props) {
  const t = useTranslation();
  return (
    <UserInputTemplate
      centerVertically
      isFooterBlurred={false}
      imageComponent={<Illustration imageType="zephyrCampaignEnroll" imageSize="FULL_PAGE" />}
      title={t('cards.zephyr.invite.title')}
      description={description}
      primaryBtn={{ label: t('cards.zephyr.invite.link'), onPress: onLink }}
      secondaryBtn={secondaryBtn}
    />
  );
}

/** For a campaign, or for the membership alone. */
export function ZephyrAddAccountForCampaignEnrollScreen({
  route,
}: ScreenProps<'ZephyrAddAccountForCampaignEnrollScreen'>) {
  const t = useTranslation();
  const { campaignId, goBackOnSuccess } = route.params;
  const { accountExists, isLoading } = usePersonalZephyrInfo();
  const isMember = accountExists && !campaignId;
  const isFocused = useIsFocused();

  // A link can bring somebody here who has long been a member.
  useEffect(() => {
    if (isMember && isFocused) NavigationService.replace(Routes.ZephyrEntry);
  }, [isMember, isFocused]);
  if (isLoading || isMember) return <FullscreenLoadingWheel withNavbar />;

  // The form takes this page's place, so that nobody comes back to an invitation that they have accepted.
  const link = () =>
    NavigationService.replace(Routes.ZephyrAccountInputScreen, {
      inputType: ZephyrInputType.ADD,
      campaignId,
      goBackOnSuccess,
    });
  return (
    <View style={{ flex: 1 }}>
      <TopNavBar leftComponent={BackButtonProps} />
      <Invitation
        description={t(campaignId ? 'cards.zephyr.invite.campaign' : 'cards.zephyr.invite.description')}
        onLink={link}
      />
    </View>
  );
}

/** An offer after the opening of an account. */
export function ZephyrAddAccountForPostOnboardScreen() {
  const t = useTranslation();
  const { onNextPostOnboardingStep } = use(PostOnboardingContext);
  const dispatch = useTypedDispatch();
  const hasLeft = useRef(false);
  useEffect(() => void dispatch(setShouldRedirectToZephyr(false)), [dispatch]);

  // A second call would skip the next offer.
  function skip() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onNextPostOnboardingStep();
  }

  return (
    <Invitation
      description={t('cards.zephyr.invite.description')}
      onLink={() =>
        NavigationService.navigateWithParams(Routes.ZephyrAccountInputScreen, {
          inputType: ZephyrInputType.ADD,
          fromPostOnBoard: true,
        })
      }
      secondaryBtn={{ label: t('common.notNow'), onPress: skip }}
    />
  );
}
