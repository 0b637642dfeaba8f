/** Opens the share sheet where the browser has one, and downloads the file where it has none. */
export async function sharePdf(uri: string, fileName: string): Promise<void> {
  const blob = await (await fetch(uri)).blob();
  const files = [new File([blob], fileName, { type: 'application/pdf' })];

  if (!navigator.canShare?.({ files })) {
    Object.assign(document.createElement('a'), { href: uri, download: fileName }).click();
    return;
  }
  try {
    await navigator.share({ files });
  } catch (error) {
    const wasCancelled = error instanceof DOMException && error.name === 'AbortError';
    if (!wasCancelled) throw error;
  }
}
