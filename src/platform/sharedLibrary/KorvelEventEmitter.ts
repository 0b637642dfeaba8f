import { chooseModule } from '#/platform/standIns/chooseModule';
import { createFastStore } from '#/platform/storage/fastStore';

type EventName = 'showScreenProtectionScreen';
type Listener = (event: { showModal?: boolean }) => void;

/** Tells when an iPhone's screen is being recorded or mirrored. */
export type ScreenRecordingEvents = {
  addListener(name: EventName, listener: Listener): void;
  removeAllListeners(name: EventName): void;
  /** Makes the present state arrive as an event. */
  checkIsScreenRecording(): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    screenRecording: ScreenRecordingEvents;
  }
}

export const KorvelEventEmitter = chooseModule('screenRecording', () => {
  const listeners = new Set<Listener>();
  return {
    addListener: (_name, listener) => void listeners.add(listener),
    removeAllListeners: () => listeners.clear(),
    checkIsScreenRecording() {
      const showModal = createFastStore('phone').get('isScreenRecorded') === 'true';
      for (const listener of listeners) listener({ showModal });
    },
  };
});
