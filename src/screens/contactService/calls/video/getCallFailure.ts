import '../texts';
import type { ErrorDefinition } from '#/core/errors/ErrorDefinition';
import { VideoCallErrorCodes, VideoCallErrors } from '#/domain/service/videoCall/VideoCallErrors';
import { VideoCallScreenStatus, type VideoCallState } from '#/domain/service/videoCall/videoCallSlice';

type Failure = ErrorDefinition & { canCallAgain: boolean };

/** The words for a call that has failed. */
export function getCallFailure({ screenStatus, errorCode }: VideoCallState): Failure | undefined {
  if (screenStatus === VideoCallScreenStatus.Error) {
    return { ...VideoCallErrors[errorCode ?? VideoCallErrorCodes.Generic], canCallAgain: true };
  }
  if (screenStatus !== VideoCallScreenStatus.NotSupported) return undefined;
  return {
    titleTransKey: 'contactService.video.call.notSupported.title',
    descriptionTransKey: 'contactService.video.call.notSupported.description',
    canCallAgain: false,
  };
}
