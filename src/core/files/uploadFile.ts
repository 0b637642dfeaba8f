import { FileUploadService } from '#/core/device/FileUploadService';
import { isRecord } from '#/core/errors/isRecord';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import type { PickedFile } from './PickedFile';

type UploadRequest = { fileName: string; fileType: string; fileSize: number; fileMd5: string };

/** A pre-signed form, with its fields in either of the two shapes in which the bank gives them. */
type UploadForm = {
  uploadLink?: string | null;
  uploadFormParameters?: unknown;
  formData?: readonly { key: string; value: string }[] | null;
};

/** What the bank wants to know of a file before it gives a form for it. */
async function getUploadRequest({ uri, fileName, fileSize, type }: PickedFile): Promise<UploadRequest> {
  return { fileName, fileSize, fileType: type, fileMd5: await pickedFiles.md5Of(uri) };
}

function fieldsOf({ formData, uploadFormParameters }: UploadForm): [string, unknown][] {
  if (formData) return formData.map(({ key, value }) => [key, value]);
  return isRecord(uploadFormParameters) ? Object.entries(uploadFormParameters) : [];
}

/** Asks the bank for a form and posts the file to it. Resolves, with that form, only when the file has arrived. */
export async function uploadFile<Form extends UploadForm>(
  file: PickedFile,
  requestForm: (request: UploadRequest) => Promise<Form | null | undefined>,
): Promise<Form> {
  const form = await requestForm(await getUploadRequest(file));
  if (!form?.uploadLink) throw new Error('The bank gave no address to upload to.');

  // The storage service reads the fields in their order, and nothing after the file.
  const body = new FormData();
  for (const [key, value] of fieldsOf(form)) body.append(key, String(value));
  await pickedFiles.appendToForm(body, 'file', { uri: file.uri, name: file.fileName, type: file.type });
  await FileUploadService.uploadDataToS3(body, form.uploadLink);
  return form;
}
