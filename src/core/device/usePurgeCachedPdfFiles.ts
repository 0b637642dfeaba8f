import { useEffect, useRef } from 'react';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { files } from '#/platform/files/files';
import { addCachedPdfFilepath, cleanupCachedPdf, logCachedPdfFailure } from './cachedPdfFiles';
import { findFilepath } from './findFilepath';

/** Deletes the PDF files that a screen has cached when that screen closes. */
export function usePurgeCachedPdfFiles() {
  const paths = useRef(new Set<string>());

  useEffect(() => {
    const cached = paths.current;
    return () => {
      for (const path of cached) void cleanupCachedPdf(path);
    };
  }, []);

  async function addCachedPdf(path: string): Promise<void> {
    paths.current.add(path);
    await addCachedPdfFilepath(path);
  }

  async function addCachedPdfOnLoadComplete(_pageCount: number, path?: string): Promise<void> {
    if (path) await addCachedPdf(path);
  }

  /** Android's share sheet keeps a copy of its own, which is known only by its name. */
  async function addSharedPdf(isPathKnown: boolean, path: string, fileName: string): Promise<void> {
    if (isPathKnown) return addCachedPdf(path);
    if (!IS_ANDROID) return;
    const copy = await findFilepath(files.cachesFolder, `${fileName}.pdf`).catch(logCachedPdfFailure);
    if (copy) await addCachedPdf(copy);
  }

  return { addCachedPdf, addSharedPdf, addCachedPdfOnLoadComplete };
}
