import { files } from '#/platform/files/files';

/** A canvas knows no figures of equal width, and would leave gaps where the page had them. */
function placeForCanvas(page: Document) {
  const style = page.createElement('style');
  style.textContent = '* { font-variant-numeric: normal !important; }';
  page.head.append(style);
}

export async function captureView(view: HTMLElement): Promise<string> {
  const { default: draw } = await import('html2canvas-pro');
  await Promise.allSettled([...view.querySelectorAll('img')].map((image) => image.decode()));
  const canvas = await draw(view, {
    useCORS: true,
    logging: false,
    scale: Math.max(2, devicePixelRatio),
    onclone: placeForCanvas,
  });
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'));
  if (!blob) throw new Error('The view has no size.');

  const path = `${files.cachesFolder}/snapshot.png`;
  await files.write(path, new Uint8Array(await blob.arrayBuffer()), blob.type);
  return path;
}
