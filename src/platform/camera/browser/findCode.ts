const LONGEST_SIDE = 1600;

/** One for all looks: Safari limits what all canvases hold together, and is slow to free one. */
const canvas = document.createElement('canvas');

/** The text of a QR code in the picture. The reader is bundled: the camera library's would come from another site. */
export async function findCode(picture: CanvasImageSource, width: number, height: number): Promise<string | undefined> {
  const { default: readQr } = await import('jsqr');
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  Object.assign(canvas, { width: Math.round(width * scale), height: Math.round(height * scale) });
  const context = canvas.getContext('2d');
  if (!context) return undefined;

  // A transparent ground would count as black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return readQr(context.getImageData(0, 0, canvas.width, canvas.height).data, canvas.width, canvas.height)?.data;
}
