import type { ScannedDocument } from '../types';

export const SAMPLES = ['adult', 'longName', 'minor', 'unreadable'] as const;

/** The local bank cannot read a photo, so the person also says which sample card it is to stand for. */
export type Capture = { sample: (typeof SAMPLES)[number]; documentPicture: string; selfiePicture?: string };

export type CapturePrompt = {
  readonly document: ScannedDocument;
  readonly needsSelfie: boolean;
  /** With null for a cancel. */
  answer(capture: Capture | null): void;
};

let current: CapturePrompt | null = null;
const listeners = new Set<() => void>();

function show(prompt: CapturePrompt | null) {
  current = prompt;
  for (const listener of listeners) listener();
}

/** The stand-in has no screens of its own: the page that starts a scan shows this. */
export const capturePrompt = {
  getCurrent: () => current,

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  cancel: () => current?.answer(null),

  ask(document: ScannedDocument): Promise<Capture | null> {
    capturePrompt.cancel();
    return new Promise((resolve) => {
      const prompt: CapturePrompt = {
        document,
        needsSelfie: document !== 'EEP',
        answer(capture) {
          if (current === prompt) show(null);
          resolve(capture);
        },
      };
      show(prompt);
    });
  },
};
