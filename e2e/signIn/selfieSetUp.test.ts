/*
 * Sets up a selfie from the settings under failures of the camera, the upload and the bank, and
 * checks what is left afterwards. The result is read in two places: the key the bank holds for the
 * customer's device, and the factors a later step-up offers. The first group goes through the
 * failures one after another on the same phone, so each must leave the next a fresh start. The
 * second group sets up a selfie and then fails at a second one.
 */
import assert from 'node:assert/strict';
import { CAST } from '../../bank/customer/cast.ts';
import { credentialsOf } from '../../bank/identity/credentials.ts';
import { Aaid } from '../../bank/identity/fido.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { press, see } from '../support/controls.ts';
import { openFromSettings } from '../support/drawer.ts';
import { BACK_ENDS } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import { askToChangeEmail, setUpSelfie, takeSelfie } from '../support/security.ts';
import { logIn } from '../support/signIn.ts';

const START = 'Set up selfie';

/**
 * Looks into the bank's own state, not the page. Without a device the answer is false.
 */
const hasSelfieKey = ({ bank }: Phone) => Boolean(credentialsOf(bank, CAST.ada.id).device?.keys[Aaid.selfie]);

const dismissAlert = ({ page }: Phone) =>
  page
    .getByRole('dialog')
    .getByRole('button', { name: /^(OK|Got it)$/ })
    .click();

/** Starts the app anew, and says whether a step-up would take a selfie. */
async function offersSelfie(phone: Phone) {
  const { page } = phone;
  await page.reload();
  await logIn(phone);
  await askToChangeEmail(phone, 'ada.new@example.com');
  await press(page, 'Continue');
  // The email change serves only to reach the list of factors. Since count() doesn't wait, the SMS
  // button is awaited first; otherwise a list not yet drawn would pass for one without a selfie.
  await page.getByRole('button', { name: /^SMS code/ }).waitFor();
  return (await page.getByRole('button', { name: /^Selfie/ }).count()) === 1;
}

for (const [backEnd, config] of BACK_ENDS) {
  journey(
    `${backEnd}: a cancel, a dark picture and a failed upload set nothing up, and a good selfie over lost answers does`,
    { customer: 'ada', config, expectedErrors: /ERR_APP_DAON|FILE_UPLOAD_FAILED|Selfie|NETWORK/ },
    async (phone) => {
      const { page, url } = phone;
      await openFromSettings(page, 'security', 'Selfie set-up');

      await press(page, START);
      await press(page, 'Cancel');

      await createPracticeClient(url).scenario('ada', 'selfie-dark');
      await press(page, START);
      await takeSelfie(page);
      await see(page, 'We can’t see you clearly');
      await dismissAlert(phone);

      // Only 204 says that the file is stored.
      const sent: string[] = [];
      page.on('request', (request) => sent.push(request.postData() ?? ''));
      // Just one upload is answered with 200, and it never reaches the bank. The next set-up
      // uploads as usual.
      await page.route('**/uploads*', (route) => route.fulfill({ status: 200 }), { times: 1 });
      await press(page, START);
      await takeSelfie(page);
      await dismissAlert(phone);
      // The app must stop at the upload's answer and not ask the bank about a file that wasn't
      // stored.
      assert.ok(!sent.some((body) => body.includes('GetSelfiesUploadStatus')));
      assert.equal(hasSelfieKey(phone), false);

      // One answer of each of these operations gets lost, and the set-up must still end well in a
      // single go.
      for (const operation of ['CreateSelfieUploadForm', 'GetSelfiesUploadStatus', 'CompleteSelfieRegistration'])
        await createPracticeClient(url).addFault({ kind: 'lost', operation });
      await press(page, START);
      await takeSelfie(page);
      await see(page, 'Your selfie is set up');
      assert.equal(hasSelfieKey(phone), true);
    },
  );
}

/**
 * Says what becomes of the first selfie: it outlives a failure before the new registration is
 * completed, but not one at completion.
 */
const SECOND_ATTEMPTS = [
  { fails: 'the camera', isSelfieKept: true },
  { fails: 'CreateSelfieRegistration', isSelfieKept: true },
  { fails: 'CompleteSelfieRegistration', isSelfieKept: false },
];

for (const { fails, isSelfieKept } of SECOND_ATTEMPTS) {
  journey(
    `after a second set-up fails at ${fails}, a step-up ${isSelfieKept ? 'still offers the' : 'offers no broken'} selfie`,
    { customer: 'ada', expectedErrors: /UNKNOWN_ERROR/ },
    async (phone) => {
      const { page, url } = phone;
      await setUpSelfie(page);
      await press(page, 'Done');

      const isCancelled = fails === 'the camera';
      if (!isCancelled)
        await createPracticeClient(url).addFault({
          kind: 'code',
          operation: fails,
          code: 'UNKNOWN_ERROR',
          times: 2,
        });
      await openFromSettings(page, 'security', 'Selfie set-up');
      await press(page, START);
      // The path depends on where it fails. For the camera, the customer cancels; for
      // CreateSelfieRegistration, the alert comes before any picture; for
      // CompleteSelfieRegistration, a selfie has to be taken first.
      if (isCancelled) await press(page, 'Cancel');
      else if (!isSelfieKept) await takeSelfie(page);
      if (!isCancelled) await dismissAlert(phone);
      assert.equal(await offersSelfie(phone), isSelfieKept);
    },
  );
}
