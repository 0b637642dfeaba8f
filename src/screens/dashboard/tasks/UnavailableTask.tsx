import { useTranslation } from '#/core/texts/useTranslation';
import { ForceUpdateTemplate } from './ForceUpdateTemplate';
import { useLogOutButton } from './useLogOutButton';
import './texts';

/** A task that the bank requires and that the app cannot do yet. It still keeps the accounts shut. */
export function UnavailableTask({ task }: { task: 'retake' }) {
  const t = useTranslation();
  const logOut = useLogOutButton();

  return (
    <ForceUpdateTemplate
      image="security"
      title={t(`dashboard.task.${task}.title`)}
      description={t('dashboard.task.unavailable.description')}
      primaryBtn={logOut}
    />
  );
}
