/*
 * Maps the route names of both chat generations and of the survey to their screen components.
 */
import { ConversationSurveyOverlayScreen } from '../survey/ConversationSurveyOverlayScreen';
import { ChatV2Screen } from './v2/ChatV2Screen';
import { ChatV3Screen } from './v3/ChatV3Screen';

export const screens = {
  ChatV2: ChatV2Screen,
  ChatV3: ChatV3Screen,
  ConversationSurveyOverlay: ConversationSurveyOverlayScreen,
};
