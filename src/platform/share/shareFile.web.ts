import type { SharedFile } from './types';

/** Opens the share sheet where the browser has one, and downloads the file where it has none. */
export async function shareFile({ uri, name, type }: SharedFile): Promise<void> {
  const blob = await (await fetch(uri)).blob();
  const files = [new File([blob], name, { type })];

  if (!navigator.canShare?.({ files })) {
    Object.assign(document.createElement('a'), { href: uri, download: name }).click();
    return;
  }
  try {
    await navigator.share({ files });
  } catch (error) {
    const wasCancelled = error instanceof DOMException && error.name === 'AbortError';
    if (!wasCancelled) throw error;
  }
}
