import './voiceCallAppErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const VoiceCallErrorCodes = {
  NoMicrophonePermission: 'NO_MICROPHONE_PERMISSION',
  FailToInitTwilioVoice: 'FAIL_TO_INIT_TWILIO_VOICE',
  FailToConnectTwilioVoice: 'FAIL_TO_CONNECT_TWILIO_VOICE',
} as const;
export type VoiceCallErrorCodes = (typeof VoiceCallErrorCodes)[keyof typeof VoiceCallErrorCodes];

export const VoiceCallAppErrors: TErrorsMap<VoiceCallErrorCodes> = {
  [VoiceCallErrorCodes.NoMicrophonePermission]: {
    titleTransKey: 'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION.title',
    descriptionTransKey: 'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION.description',
  },
  [VoiceCallErrorCodes.FailToInitTwilioVoice]: {
    titleTransKey: 'contactService.voicecall.errors.GENERIC_ERROR.title',
    descriptionTransKey: 'contactService.voicecall.errors.GENERIC_ERROR.description',
  },
  [VoiceCallErrorCodes.FailToConnectTwilioVoice]: {
    titleTransKey: 'contactService.voicecall.errors.GENERIC_ERROR.title',
    descriptionTransKey: 'contactService.voicecall.errors.GENERIC_ERROR.description',
  },
};
