/*
 * Posts a file as a form and turns the storage service's answer into plain success or an error.
 * The caller first builds the form with `prepareDataForS3Upload`, then hands it to
 * `uploadDataToS3`, which sends it through `postForm` and judges the status.
 */
import { AppError } from '#/core/errors/AppError';
import { mapDocumentUploadErrorCode } from '#/core/errors/codes/FileUploadErrors';
import { noteReach } from '#/core/graphql/reach';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { files } from '#/platform/files/files';

/**
 * Three minutes, in milliseconds.
 */
const UPLOAD_TIMEOUT = 180_000;

/** A request that gets no answer ends with status 0. */
export function postForm(url: string, form: FormData): Promise<XMLHttpRequest> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.timeout = UPLOAD_TIMEOUT;
    // This event follows success, error, abort and timeout alike, so one handler settles the
    // promise in each case.
    request.onloadend = () => {
      // A status such as 500 still counts as reached, since a server answered.
      noteReach(request.status !== 0);
      resolve(request);
    };
    request.send(form);
  });
}

/** Uploads to a pre-signed form of the storage service. */
export const FileUploadService = {
  // The path must come bare, or Android would get the prefix twice.
  preparePlatformFileUriPath: (path: string): string => (IS_ANDROID ? `file://${path}` : path),

  /** The service reads the fields in their order, and nothing after the file. */
  prepareDataForS3Upload(fields: Readonly<Record<string, string>>, path: string, name: string, type: string): FormData {
    const form = new FormData();
    for (const [key, value] of Object.entries(fields)) form.append(key, value);
    files.appendToForm(form, 'file', { uri: FileUploadService.preparePlatformFileUriPath(path), name, type });
    return form;
  },

  async uploadDataToS3(form: FormData, url: string): Promise<void> {
    const { status, responseText } = await postForm(url, form);
    // Redirects count as success, so 302 passes while 0 and 400 go on to the errors.
    if (status >= 200 && status < 400) return;

    // An answer without a code, such as the empty one after status 0, falls through to the general
    // error.
    const storageCode = /<Code>([^<]+)<\/Code>/.exec(responseText)?.[1];
    if (storageCode) throw new AppError(mapDocumentUploadErrorCode(storageCode), { debugMessage: storageCode });
    throw new Error(`XHR request failed with status: ${status}, responseText: ${responseText}`);
  },
};
