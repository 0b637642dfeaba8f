import { lazy, Suspense, useEffect, useState, useSyncExternalStore } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { prompts } from '#/platform/authenticator/standIn/prompts';
import { DaonService } from '../DaonService';
import { BiometricSheet } from './BiometricSheet';

const SelfieCapture = lazy(async () => ({ default: (await import('./SelfieCapture')).SelfieCapture }));

function StandInPrompts() {
  const prompt = useSyncExternalStore(prompts.subscribe, prompts.getCurrent);
  const selfiePrompt = prompt?.kind === 'selfie' ? prompt : null;

  // The camera's code is loaded with the first selfie, and stays so that the page can slide away.
  const [needsCamera, setNeedsCamera] = useState(false);
  if (selfiePrompt && !needsCamera) setNeedsCamera(true);

  return (
    <>
      <BiometricSheet prompt={prompt?.kind === 'biometric' ? prompt : null} />
      <Suspense>{needsCamera && <SelfieCapture prompt={selfiePrompt} />}</Suspense>
    </>
  );
}

/** Keeps the authenticator in the app's language, and shows what its stand-in asks of the person. */
export function AuthenticatorPrompts() {
  const t = useTranslation();
  useEffect(() => DaonService.loadTranslations(t), [t]);

  // A production build is bundled without the stand-in.
  return prompts ? <StandInPrompts /> : null;
}
