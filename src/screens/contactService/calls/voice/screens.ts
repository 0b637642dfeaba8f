import { VoiceCallScreen } from './screen/VoiceCallScreen';
import { VoiceCallEndToSurveyOverlayScreen } from './survey/VoiceCallEndToSurveyOverlayScreen';

export const screens = { VoiceCall: VoiceCallScreen, VoiceCallEndToSurveyOverlay: VoiceCallEndToSurveyOverlayScreen };
