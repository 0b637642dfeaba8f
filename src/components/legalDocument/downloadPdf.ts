import { createTempPdfFileFromBase64 } from '#/core/device/createTempPdfFileFromBase64';
import { failIfSilent } from '#/core/device/unlessSilent';
import { toBase64 } from '#/platform/crypto/encoding';

/** Fetches a published PDF into a temporary file, which the caller deletes. */
export async function downloadPdf(address: string, fileName: string) {
  const response = await failIfSilent(fetch(address), 30_000);
  if (!response.ok) throw new Error(`The document was answered with status ${response.status}`);
  return createTempPdfFileFromBase64(toBase64(new Uint8Array(await response.arrayBuffer())), fileName);
}
