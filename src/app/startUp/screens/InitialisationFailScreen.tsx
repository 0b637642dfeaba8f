import './texts';
import { useHotline } from '#/core/device/useHotline';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { InitialisationFailReasons } from '#/core/state/InitialisationFailReasons';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { restart } from '#/platform/restart/restart';
import { NoticePage } from '../../alerts/NoticePage';
import { backToActiveState, continueToApp } from '../resume';
import { startUp } from '../startUp';
import { useRecheck } from './useRecheck';

type Failure = Exclude<InitialisationFailReasons, typeof InitialisationFailReasons.Maintenance>;

export function InitialisationFailScreen({ reason }: { reason: InitialisationFailReasons }) {
  return reason === InitialisationFailReasons.Maintenance ? <MaintenancePage /> : <FailurePage reason={reason} />;
}

function FailurePage({ reason }: { reason: Failure }) {
  const t = useTranslation();
  const hotline = useHotline();
  const retry = useRecheck({
    run: startUp,
    isStillBarred: (state) => !state.app.isAppInitialized,
    message: t('startUp.failure.stillFailing'),
  });

  return (
    <NoticePage
      image={reason === InitialisationFailReasons.Generic ? 'error' : 'offline'}
      title={t(`startUp.failure.${reason}.title`)}
      description={t(`startUp.failure.${reason}.description`)}
      primaryButton={{ label: t('common.tryAgain'), ...retry }}
      secondaryButton={{ label: t('startUp.failure.restart'), onPress: restart }}
    >
      {hotline && <Button type="tertiary" mt="M" {...hotline.button} />}
    </NoticePage>
  );
}

function MaintenancePage() {
  const t = useTranslation();
  const hotline = useHotline();
  const dispatch = useTypedDispatch();
  const { title, description, canContinueToApp } = useTypedSelector((state) => state.app.maintenanceScreenProps);
  const recheck = useRecheck({
    run: backToActiveState,
    isStillBarred: (state) => state.app.initialisationFailReason !== null,
    message: t('startUp.maintenance.notOver'),
  });

  const checkButton = { label: t('startUp.checkAgain'), ...recheck };
  const continueButton = { label: t('common.cta.continue'), onPress: () => dispatch(continueToApp()) };

  return (
    <NoticePage
      image="maintenance"
      title={title || t('startUp.maintenance.title')}
      description={description || t('startUp.maintenance.description')}
      primaryButton={canContinueToApp ? continueButton : checkButton}
      // Whoever has lost their card can’t lock it themselves now.
      secondaryButton={canContinueToApp ? checkButton : hotline?.button}
    />
  );
}
