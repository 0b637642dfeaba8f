import { fromBase64 } from '#/platform/crypto/encoding';
import { uuid } from '#/platform/crypto/random';
import { files } from '#/platform/files/files';
import { cleanupCachedPdf, getPdfFolder } from './cachedPdfFiles';
import { safeFileName } from './safeFileName';

/** Writes a document for a PDF view to open. The caller deletes it with `cleanupCachedPdf(filepath)`. */
export async function createTempPdfFileFromBase64(base64: string, fileName: string) {
  // A folder of its own, since two documents may have one name.
  const filepath = `${getPdfFolder()}/${uuid()}/${safeFileName(`${fileName.replace(/\.pdf$/i, '')}.pdf`)}`;
  try {
    return { filepath, url: await files.write(filepath, fromBase64(base64), 'application/pdf') };
  } catch (error) {
    // A full disk leaves half a document.
    await cleanupCachedPdf(filepath);
    throw error;
  }
}
