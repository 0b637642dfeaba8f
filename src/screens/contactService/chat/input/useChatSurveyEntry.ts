/*
 * Works out from the store whether the chat that ended can be rated, and hands the button and
 * tooltip flags to its caller together with two actions. The actions change nothing locally: they
 * dispatch or navigate, and the flags follow at the next render.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { setShowChatSurveyTooltip } from '../../survey/conversationSurveySlice';

/** The offer to rate the chat that has ended. */
export function useChatSurveyEntry() {
  const dispatch = useTypedDispatch();
  const isSurveyAvailable = useTypedSelector((state) => state.contactCentreConfig.isSurveyAvailable);
  const entry = useTypedSelector((state) => state.conversationSurvey.chatSurveyEntry);
  const conversationSid = useTypedSelector((state) => state.conversationSurvey.latestChatInactiveChannelSid);
  // The sid is tested here as well, since openSurvey does nothing without one and the button would
  // be dead.
  const hasSurveyButton = isSurveyAvailable && entry.shouldShowRateButton && conversationSid !== null;

  const dismissTooltip = () => void dispatch(setShowChatSurveyTooltip(false));

  function openSurvey() {
    if (!conversationSid) return;
    dismissTooltip();
    NavigationService.navigateWithParams(Routes.ConversationSurveyOverlay, { method: 'Chat', conversationSid });
  }

  return { hasSurveyButton, hasTooltip: hasSurveyButton && entry.shouldShowToolTip, dismissTooltip, openSurvey };
}
