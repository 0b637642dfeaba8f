import '#/core/errors/codes/texts';
import './texts';
import type { ErrorDefinition } from '#/core/errors/ErrorDefinition';

export const VideoCallErrorCodes = { Generic: 'ERR_GENERIC', OutOfServiceHour: 'ERR_OUT_OF_SERVICE_HOUR' } as const;
export type VideoCallErrorCodes = (typeof VideoCallErrorCodes)[keyof typeof VideoCallErrorCodes];

export const VideoCallErrors: Record<VideoCallErrorCodes, ErrorDefinition> = {
  [VideoCallErrorCodes.Generic]: {
    titleTransKey: 'errors.ERR_APP_AUTH_GENERIC.title',
    descriptionTransKey: 'contactService.video.call.errors.GENERIC_ERROR.description',
  },
  [VideoCallErrorCodes.OutOfServiceHour]: {
    titleTransKey: 'contactService.video.call.errors.OUT_OF_SERVICE.title',
    descriptionTransKey: 'contactService.video.call.errors.OUT_OF_SERVICE.description',
    offersHotline: true,
  },
};
