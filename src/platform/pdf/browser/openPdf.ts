import type { PDFDocumentLoadingTask } from 'pdfjs-dist';

/** Fetches the reader, which is large, only when a document is opened. Destroy the task when done. */
export async function openPdf(uri: string): Promise<PDFDocumentLoadingTask> {
  const [{ getDocument }, data] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    fetch(uri).then((response) => response.arrayBuffer()),
    // Registers itself, so that the reader needs no worker script at an address of its own.
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  return getDocument({ data, isEvalSupported: false, verbosity: 0 });
}
