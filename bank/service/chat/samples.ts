import type { Attachment } from './threads.ts';

const sample = (uploadId: string, fileName: string, fileType: string): Attachment => ({
  uploadId,
  uploadStatus: 'FILE_READY',
  fileName,
  fileType,
});

/** The files that agents send. */
export const SAMPLE_PHOTO = sample('sample-photo', 'kiv.png', 'image/png');
export const SAMPLE_PDF = sample('sample-pdf', 'Using your card abroad.pdf', 'application/pdf');
