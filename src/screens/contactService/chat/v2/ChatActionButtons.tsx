import { useTranslation } from '#/core/texts/useTranslation';
import { BottomButton } from './BottomButton';
import '../texts';

type Props = { onPressResumeConversation: () => void; onPressSurvey: () => void; hasSurveyButton?: boolean };

export function ChatActionButtons({ onPressResumeConversation, onPressSurvey, hasSurveyButton = false }: Props) {
  const t = useTranslation();

  return (
    <>
      <BottomButton
        title={t('contactService.helpCentre.chat.cta.resumeConversation')}
        onPress={onPressResumeConversation}
      />
      {hasSurveyButton && (
        <BottomButton
          type="secondary"
          title={t('contactService.appSurvey.cta.rateOurService')}
          onPress={onPressSurvey}
        />
      )}
    </>
  );
}
