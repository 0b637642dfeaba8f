import { Journey, Logger, Squad } from '#/core/log/Logger';
import { files } from '#/platform/files/files';
import { createFastStore } from '#/platform/storage/fastStore';

// The paths are stored, so that a statement is also deleted when the app was closed while it showed.
const registry = createFastStore('cachedPdfFiles');

/** Holds the documents that the app writes itself. */
export const getPdfFolder = () => `${files.cachesFolder}/pdf`;

const readPaths = (): string[] => JSON.parse(registry.get('paths') ?? '[]');
const writePaths = (paths: string[]) => registry.set('paths', JSON.stringify([...new Set(paths)]));

export const logCachedPdfFailure = (error: unknown) =>
  Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.CLEAR_CACHED_PDF });

export async function addCachedPdfFilepath(path: string): Promise<void> {
  writePaths([...readPaths(), path]);
}

/** Never fails. A file that could not be deleted stays registered for the next time. */
export async function cleanupCachedPdf(path: string): Promise<void> {
  try {
    await files.remove(path);
    writePaths(readPaths().filter((registered) => registered !== path));
  } catch (error) {
    logCachedPdfFailure(error);
  }
}

export async function cleanupAllCachedPdfs(): Promise<void> {
  await Promise.all(readPaths().map(cleanupCachedPdf));
  // An update of the app moves its folders on iOS, and the stored paths then lead nowhere.
  await files.remove(getPdfFolder());
}
