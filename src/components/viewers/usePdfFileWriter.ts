/*
 * Writes base64 data to a temporary file, reports its address, and removes the file when the data
 * or name changes or the caller unmounts.
 */
import { useEffect, useState } from 'react';
import { cleanupCachedPdf } from '#/core/device/cachedPdfFiles';
import { createTempPdfFileFromBase64 } from '#/core/device/createTempPdfFileFromBase64';

type Source = { pdfBase64?: string | null; fileName: string };
/**
 * Carries its source along, so a result can be matched to the data it came from.
 */
type Outcome = Source & { fileUri?: string; error?: Error };

/** Keeps a document in a temporary file for exactly as long as the caller shows it. */
export function usePdfFileWriter({ pdfBase64, fileName }: Source) {
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    if (!pdfBase64) return;
    let isWanted = true;
    const report = (result: Pick<Outcome, 'fileUri' | 'error'>) => {
      if (isWanted) setOutcome({ pdfBase64, fileName, ...result });
    };

    const writing = createTempPdfFileFromBase64(pdfBase64, fileName).then(
      ({ filepath, url }) => {
        report({ fileUri: url });
        return filepath;
      },
      (failure: unknown) =>
        report({ error: failure instanceof Error ? failure : new Error('Unknown error writing PDF') }),
    );

    return () => {
      isWanted = false;
      setOutcome(undefined);
      // Waits for the write, so a file that is finished too late is removed as well. A failed
      // write yields no path.
      writing.then((filepath) => filepath && cleanupCachedPdf(filepath));
    };
  }, [pdfBase64, fileName]);

  // On the render that brings new data, the effect has not yet cleared the old outcome. Comparing
  // sources hides it at once.
  const current = outcome?.pdfBase64 === pdfBase64 && outcome?.fileName === fileName ? outcome : undefined;

  return { fileUri: current?.fileUri, error: current?.error, isWriting: Boolean(pdfBase64) && !current };
}
