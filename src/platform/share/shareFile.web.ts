import type { SharedFile } from './types';

/** Opens the share sheet, and downloads the file where the browser has none or refuses it, as after a long wait. */
export async function shareFile({ uri, name, type }: SharedFile): Promise<void> {
  const blob = await (await fetch(uri)).blob();
  const files = [new File([blob], name, { type })];

  try {
    if (navigator.canShare?.({ files })) return await navigator.share({ files });
  } catch (error) {
    const wasCancelled = error instanceof DOMException && error.name === 'AbortError';
    if (wasCancelled) return;
  }
  Object.assign(document.createElement('a'), { href: uri, download: name }).click();
}
