import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ChatNotice } from '../input/ChatNotice';
import { Composer } from '../input/Composer';
import { useChatSurveyEntry } from '../input/useChatSurveyEntry';
import type { MessageDraft } from '../service/chatMessages';
import { useChatConnection } from '../service/useChatConnection';
import type { ChatState } from '../state/ChatState';
import { checkAndResumeInactiveChat } from './actions/resume';
import { connectForSending } from './actions/starting';
import { ChatActionButtons } from './ChatActionButtons';
import '../texts';

export const isShownAsEnded = ({ chatStatus, isResumeChat, chatThreadId }: ChatState) =>
  chatStatus === ChatLifecycleStatus.Dead && !isResumeChat && chatThreadId !== null;

export function ChatV2Toolbar({ onSend }: { onSend: (draft: MessageDraft) => void }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const chat = useTypedSelector((state) => state.chat);
  const isChatAvailable = useTypedSelector((state) => state.contactCentreConfig.isChatAvailable);
  const isChannelReady = useChatConnection(({ channel }) => channel !== undefined);
  const survey = useChatSurveyEntry();
  const isActive = chat.chatStatus === ChatLifecycleStatus.Active;

  if (isShownAsEnded(chat)) {
    return (
      <ChatActionButtons
        onPressResumeConversation={() => void dispatch(checkAndResumeInactiveChat())}
        onPressSurvey={survey.openSurvey}
        hasSurveyButton={survey.hasSurveyButton}
      />
    );
  }
  if (!isActive && !isChatAvailable) return <ChatNotice text={t('contactService.chat.unavailable')} />;

  return (
    <>
      {isActive && !isChannelReady && !chat.isConnecting && !chat.isChatLoading && (
        <ChatNotice text={t('contactService.chat.notConnected')} onRetry={() => void dispatch(connectForSending())} />
      )}
      {chat.canUserType && <Composer onSend={onSend} />}
    </>
  );
}
