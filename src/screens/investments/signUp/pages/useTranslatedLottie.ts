import type { LottieDocument } from '#/platform/lottie/readLottieDocument';

/** The animation with each placeholder, wherever it stands, replaced by its text. */
export function translateLottie(animation: LottieDocument, texts: Record<string, string>): LottieDocument {
  const translated = Object.entries(texts).reduce(
    // As it stands within quotation marks: a text may hold some of its own, and line breaks.
    (json, [placeholder, text]) => json.replaceAll(placeholder, () => JSON.stringify(text).slice(1, -1)),
    JSON.stringify(animation),
  );
  return JSON.parse(translated);
}

/** Stays the same while the animation and the texts do, so that it plays on. */
export function useTranslatedLottie(animation: LottieDocument | undefined, texts: Record<string, string>) {
  return { translatedLottieJSON: animation && translateLottie(animation, texts) };
}
