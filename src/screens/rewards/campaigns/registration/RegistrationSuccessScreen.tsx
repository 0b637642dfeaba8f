import { useEffect } from 'react';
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

  // However the customer leaves, the next registration has a way back of its own.
  useEffect(() => () => void dispatch(setInvitationOnDoneRouteTo()), [dispatch]);

  const leave = () => (route ? NavigationService.popTo(route) : NavigationService.goBack());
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
