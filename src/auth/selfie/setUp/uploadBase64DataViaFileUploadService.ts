import { FileUploadService, postForm } from '#/core/device/FileUploadService';
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import { fromBase64 } from '#/platform/crypto/encoding';
import { files } from '#/platform/files/files';

const FILE_TYPE = 'text/plain';
const STORED = 204;

export async function uploadBase64DataViaFileUploadService(
  url: string,
  fields: readonly { key: string; value: string }[],
  base64Content: string,
  fileName: string,
): Promise<XMLHttpRequest> {
  Logger.addBreadcrumb({ category: 'COMMON', message: 'Uploading file via file-upload-service' });

  // On a phone a form takes its file from the disk, where a face must not stay.
  const path = `${files.cachesFolder}/${fileName}`;
  await files.write(path, fromBase64(base64Content), FILE_TYPE);
  try {
    const record = Object.fromEntries(fields.map(({ key, value }) => [key, value]));
    const response = await postForm(url, FileUploadService.prepareDataForS3Upload(record, path, fileName, FILE_TYPE));
    if (response.status === STORED) return response;
    throw new AppError('FILE_UPLOAD_FAILED', {
      debugMessage: `Faile upload failed with status code ${response.status}`,
      additionalData: { body: response.responseText },
    });
  } finally {
    await files.remove(path);
  }
}
