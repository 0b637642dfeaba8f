import { RNDaon } from './RNDaon';

type Handler = (data: string) => void;

/** A listener to one event of the SDK. It holds one handler at most. */
export function createEventListener(eventName: string) {
  let remove: (() => void) | undefined;

  function releaseEventListener() {
    remove?.();
    remove = undefined;
  }

  function resetEventListener(handler: Handler) {
    releaseEventListener();
    remove = RNDaon.addListener(eventName, handler);
  }

  return { setupEventListener: resetEventListener, resetEventListener, releaseEventListener };
}
