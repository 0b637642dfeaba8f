import { chooseModule } from '#/platform/standIns/chooseModule';
import { createVoiceStandIn } from './standIn/createVoiceStandIn';
import type { VoiceCallsModule } from './voiceTypes';

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    voiceCalls: VoiceCallsModule;
  }
}

export const TwilioVoiceService = chooseModule('voiceCalls', createVoiceStandIn);
