/*
 * Turns an animation source into a parsed document that a component can draw. A ready document is
 * passed straight through, while an import function or an address is loaded in an effect and
 * stored in state together with its source. A failure on the way is logged and leaves the result
 * undefined.
 */
import { useEffect, useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { type LottieDocument, readLottieDocument } from '#/platform/lottie/readLottieDocument';

const MAX_LENGTH = 1_000_000;

/** One of the app's own, from `assets/animations`, or the address of another. */
type File = (() => Promise<{ default: unknown }>) | string;
export type LottieSource = File | LottieDocument;

async function download(url: string): Promise<unknown> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The animation’s server answered with status ${response.status}.`);
  const text = await response.text();
  if (text.length > MAX_LENGTH) throw new Error('The animation is too large.');
  return JSON.parse(text);
}

async function load(file: File): Promise<LottieDocument> {
  const document = readLottieDocument(typeof file === 'string' ? await download(file) : (await file()).default);
  if (!document) throw new Error('The animation is none that the app plays.');
  return document;
}

/** Nothing until it has arrived, and nothing at all when it can't be played. */
export function useLottieDocument(source: LottieSource | undefined): LottieDocument | undefined {
  const [loaded, setLoaded] = useState<{ source: File; document: LottieDocument }>();

  useEffect(() => {
    if (source === undefined || typeof source === 'object') return;
    // The cleanup clears this flag, so a load that ends after a change of source or an unmount
    // can't overwrite newer state.
    let isWanted = true;
    load(source).then(
      (document) => isWanted && setLoaded({ source, document }),
      (error: unknown) =>
        Logger.warn(
          error,
          { debugMessage: 'An animation could not be loaded' },
          { squad: Squad.FEAS, journey: Journey.SHARED },
        ),
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  if (typeof source === 'object') return source;
  // After a change of source the state still holds the old document, and this comparison hides it.
  // Functions compare by identity, so a caller must keep the same one between renders or the load
  // starts anew.
  return loaded?.source === source ? loaded?.document : undefined;
}
