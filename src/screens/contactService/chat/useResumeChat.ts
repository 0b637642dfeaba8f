import { Logger } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { refreshContactCentre } from './service/contactCentreActions';
import { useUserLogined } from './service/useUserLogined';
import { CHAT_LOGGER_TAG } from './state/chatConstants';
import { useIsChatV3 } from './useIsChatV3';
import { resumeChatAfterLogin } from './v2/actions/resume';
import { useStartUpChat } from './v3/useStartUpChat';

/** After a login, reads what is unread and takes up the conversation that is still open. */
export function useResumeChat(): void {
  const dispatch = useTypedDispatch();
  const isChatV3 = useIsChatV3();
  const startUpChat = useStartUpChat();

  const resumeV3 = () =>
    dispatch(refreshContactCentre()).then(
      (open) => (open ? startUpChat() : undefined),
      (error: unknown) => Logger.warn(error, {}, CHAT_LOGGER_TAG),
    );

  useUserLogined({ action: () => (isChatV3 ? resumeV3() : dispatch(resumeChatAfterLogin())) });
}
