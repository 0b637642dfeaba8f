import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { setInvitationOnDoneRouteTo } from './invitationCodeSlice';
import './texts';

export function RegistrationSuccessScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const route = useTypedSelector(({ invitationCode }) => invitationCode.routeAfterSuccessRegistration);

  function leave() {
    if (!route) return NavigationService.goBack();
    NavigationService.popTo(route);
    dispatch(setInvitationOnDoneRouteTo());
  }
  useBackHandler({ backHandler: leave });

  return (
    <SuccessScreen
      image="zephyrRegisterSuccess"
      title={t('discover.rewards.campaigns.registration.success.title')}
      subtitle={t('discover.rewards.campaigns.registration.success.subtitle')}
      primaryBtn={{ label: t('discover.rewards.campaigns.registration.success.cta'), onPress: leave }}
    />
  );
}
