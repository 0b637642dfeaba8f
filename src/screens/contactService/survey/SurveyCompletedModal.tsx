/*
 * Thanks the user after the survey is sent, filling the shared success modal with the survey's
 * texts.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import './texts';

type Props = { isVisible: boolean; onClickDone: () => void; onClose: () => void; afterClose: () => void };

/**
 * Only onClickDone is taken out, to become the button's action; visibility and both closing
 * callbacks pass through unchanged.
 */
export function SurveyCompletedModal({ onClickDone, ...modal }: Props) {
  const t = useTranslation();

  return (
    <SuccessMenuModal
      {...modal}
      menuTitle={t('contactService.appSurvey.successModal.title')}
      menuDescription={t('contactService.appSurvey.successModal.description')}
      primaryButton={{ label: t('common.cta.done'), onPress: onClickDone }}
    />
  );
}
