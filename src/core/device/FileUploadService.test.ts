/*
 * Takes the upload code through a whole round with the local bank. Each case asks for a form that
 * announces one fixed content, then uploads a content that may differ, and checks which error the
 * difference leads to. The mutations go through the Apollo client, the upload through a request
 * class built on `fetch`. The customer is bound once, before the first case.
 */
import { createHash } from 'node:crypto';
import {
  CreateSelfieRegistrationDocument,
  CreateSelfieUploadFormDocument,
} from '#/auth/selfie/setUp/selfieSetUp.generated';
import { apolloClient } from '#/core/graphql/apolloClient';
import { files } from '#/platform/files/files';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { FileUploadService } from './FileUploadService';

// The service and this test share the web version of the module, so the service finds what the
// test has written.
jest.mock('#/platform/files/files', () => jest.requireActual('#/platform/files/files.web'));

/** Jest has no XMLHttpRequest that reaches a network. */
class RequestOverFetch {
  status = 0;
  responseText = '';
  url = '';
  onloadend = () => {};

  /**
   * The method is ignored, since `send` posts in any case.
   */
  open(_method: string, url: string) {
    this.url = url;
  }

  async send(body: FormData) {
    const response = await fetch(this.url, { method: 'POST', body });
    // Status and text are set before the handler runs, because `postForm` resolves with this same
    // object and its caller reads both.
    Object.assign(this, { status: response.status, responseText: await response.text() }).onloadend();
  }
}

const ANNOUNCED = 'a picture';
const PATH = '/caches/upload';
const bank = withLocalBank();

beforeAll(async () => {
  Object.assign(globalThis, { XMLHttpRequest: RequestOverFetch });
  await bindAs(bank, 'ada');
});

async function askForForm() {
  const registration = await apolloClient.mutate({ mutation: CreateSelfieRegistrationDocument });
  const registrationChallengeId = registration.data?.createSelfieRegistration.fidoRegistrationChallengeId ?? '';
  // The digest is of the announced content, not of what is uploaded later, so the bank can tell
  // the two apart.
  const fileMd5 = createHash('md5').update(ANNOUNCED).digest('base64');
  const fileData = { fileName: 'me.jpg', fileType: 'image/jpeg', fileSize: ANNOUNCED.length, fileMd5 };
  const variables = { data: { registrationChallengeId, fileData } };
  const { data } = await apolloClient.mutate({ mutation: CreateSelfieUploadFormDocument, variables });
  if (!data) throw new Error('The bank gave no form.');
  return data.createSelfieUploadForm;
}

// The form announces 9 bytes. "a pic" has 5 and "a larger picture" 16, while "a mixture" also has
// 9, so that only its digest differs.
test.each([
  [ANNOUNCED, undefined],
  ['a pic', 'ERR_APP_FILE_UPLOAD_ENTITY_TOO_SMALL'],
  ['a larger picture', 'ERR_APP_FILE_UPLOAD_GENERIC: EntityTooLarge'],
  ['a mixture', 'ERR_APP_FILE_UPLOAD_GENERIC: BadDigest'],
])('the bank answers an upload of "%s" with the failure %s', async (content, failure) => {
  const { uploadLink, formData } = await askForForm();
  await files.write(PATH, new TextEncoder().encode(content), 'image/jpeg');
  const fields = Object.fromEntries(formData.map(({ key, value }) => [key, value]));

  const form = FileUploadService.prepareDataForS3Upload(fields, PATH, 'me.jpg', 'image/jpeg');
  const upload = FileUploadService.uploadDataToS3(form, uploadLink);
  // Where no failure is expected, awaiting is the check: a rejection fails the test.
  await (failure ? expect(upload).rejects.toThrow(failure) : upload);
});
