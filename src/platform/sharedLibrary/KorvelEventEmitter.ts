import { AppState } from 'react-native';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { createFastStore } from '#/platform/storage/fastStore';

type EventName = 'showScreenProtectionScreen';
type Listener = (event: { showModal?: boolean }) => void;

/** Tells when an iPhone's screen is being recorded or mirrored. */
type ScreenRecordingEvents = {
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

/** The stand-in reports what the practice page says of this phone, and looks again at each return to the front. */
export const KorvelEventEmitter = chooseModule('screenRecording', () => {
  const listeners = new Set<Listener>();
  const isRecorded = () => createFastStore('phone').get('isScreenRecorded') === 'true';
  let showModal = false;

  function checkIsScreenRecording() {
    showModal = isRecorded();
    for (const listener of listeners) listener({ showModal });
  }

  AppState.addEventListener('change', () => {
    if (isRecorded() !== showModal) checkIsScreenRecording();
  });

  return {
    addListener: (_name, listener) => void listeners.add(listener),
    removeAllListeners: () => listeners.clear(),
    checkIsScreenRecording,
  };
});
