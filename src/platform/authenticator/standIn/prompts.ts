import type { SdkTexts } from '../types';

export type BiometricPrompt = {
  readonly kind: 'biometric';
  confirm(): void;
  cancel(): void;
};

export type SelfiePrompt = {
  readonly kind: 'selfie';
  readonly texts: SdkTexts;
  readonly offersOtherMethod: boolean;
  /** The picture is taken, and the server has it. */
  readonly isChecking: boolean;
  submit(picture: string): void;
  cancel(): void;
};

export type Prompt = BiometricPrompt | SelfiePrompt;

let current: Prompt | null = null;
const listeners = new Set<() => void>();

function show(prompt: Prompt | null) {
  current = prompt;
  for (const listener of listeners) listener();
}

/** What the stand-in wants of the person. It has no screens of its own: the app's root shows these. */
export const prompts = {
  getCurrent: () => current,

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  /** Whoever waits for the open prompt learns that it was cancelled. */
  close() {
    current?.cancel();
    show(null);
  },

  confirmBiometric(): Promise<boolean> {
    prompts.close();
    return new Promise((resolve) => {
      const answer = (isConfirmed: boolean) => {
        show(null);
        resolve(isConfirmed);
      };
      show({ kind: 'biometric', confirm: () => answer(true), cancel: () => answer(false) });
    });
  },

  /** Null when cancelled. The screen stays up until it is closed. */
  takeSelfie(texts: SdkTexts, offersOtherMethod: boolean): Promise<string | null> {
    prompts.close();
    return new Promise((resolve) => {
      const prompt: SelfiePrompt = {
        kind: 'selfie',
        texts,
        offersOtherMethod,
        isChecking: false,
        submit(picture) {
          // The camera may deliver after the person has left.
          if (current !== prompt) return;
          show({ ...prompt, isChecking: true });
          resolve(picture);
        },
        cancel: () => resolve(null),
      };
      show(prompt);
    });
  },
};
