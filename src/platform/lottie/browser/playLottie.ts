import type { LottiePlayerProps } from '../types';

type Options = Omit<LottiePlayerProps, 'onStart' | 'onError'>;

/** Fetches the player only when an animation is shown. The answer ends the animation. */
export async function playLottie(container: Element, { document, isLooping, stillFrame, resizeMode }: Options) {
  // The smallest of its builds draws with SVG alone, and has nothing that runs code from a document.
  const { default: lottie } = await import('lottie-web/build/player/lottie_light');
  const { body } = window.document;
  const last = body.lastElementChild;
  const animation = lottie.loadAnimation({
    container,
    renderer: 'svg',
    loop: isLooping,
    autoplay: false,
    // The player writes into what it plays.
    animationData: structuredClone(document),
    rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
  });
  // It has measured the fonts there, and would leave its samples.
  while (body.lastElementChild && body.lastElementChild !== last) body.lastElementChild.remove();

  await new Promise<void>((resolve, reject) => {
    animation.addEventListener('DOMLoaded', () => resolve());
    // It says so in the next moment, or has failed before anybody could listen.
    setTimeout(() => reject(new Error('The animation cannot be drawn.')));
  }).catch((error: unknown) => {
    animation.destroy();
    throw error;
  });

  if (stillFrame !== undefined) {
    animation.goToAndStop(stillFrame - document.ip, true);
    return () => animation.destroy();
  }
  // It waits while it is out of sight, also below another screen.
  const watch = new IntersectionObserver(([entry]) => (entry?.isIntersecting ? animation.play() : animation.pause()));
  watch.observe(container);
  return () => {
    watch.disconnect();
    animation.destroy();
  };
}
