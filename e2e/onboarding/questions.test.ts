/*
 * Drives the application form in the browser, with each journey resuming a customer at a chosen
 * step and walking on from there. The page is worked through labels and headings, while the object
 * returned by resumeAt is the customer's record on the bank's side and changes as steps are saved.
 * The closing checks therefore read what the bank holds, not what the screen says. Steps build on
 * one another: an answer given early decides which question comes next, so lines can't be
 * reordered freely.
 */
import { expect } from '@playwright/test';
import { missingAnswers } from '../../bank/onboarding/questions/missingAnswers.ts';
import { answerAllQuestions } from '../../bank/testing/sampleAnswers.ts';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';
import { choose, goOnTo, pickTravelRecord, tick } from './answerQuestions.ts';
import { resumeAt } from './applicant.ts';

journey(
  'an applicant from abroad answers every question, through a refusal, a lost answer and a restart',
  { customer: 'ben', loggedIn: false, expectedErrors: /SetOnboarding|ERR_CUST_052|NETWORK/i },
  async (phone) => {
    const { page, practice, bank } = phone;
    // Keep this reference: the bank goes on changing the same object, and the checks at the end
    // compare its fields after all the steps.
    const ben = await resumeAt(phone, 'ben', 'CARD_NAME_PREFERENCE');

    await page.getByRole('radio', { name: 'Given name first' }).click();
    await see(page, `${ben.firstName} ${ben.lastName}`.toUpperCase());
    await goOnTo(page, 'Where do you live?');
    await expect(button(page, 'Next')).toBeDisabled();
    // The last argument is what gets typed into the search, the one before it is the option to
    // pick. Here "harbour" leads to Block 2, which the bank stores split up, as block "2" and
    // estateName "Harbour Lights".
    await choose(page, 'Building, estate or street', /Block 2, Harbour Lights/, 'harbour');
    await page.getByLabel('Flat').fill('C');
    await page.getByLabel('Floor').fill('9');
    // This click makes the question about post follow. Without it there would be no separate
    // mailing address to check at the end.
    await tick(page, 'Send my card and letters to this address');

    await goOnTo(page, 'Where should we send your post?');
    // Choosing to enter the address by hand is what ends as sourceType MANUAL, with the text kept
    // whole in unstructuredAddress.
    await choose(page, 'Building, estate or street', 'Enter the address yourself', 'nowhere');
    await page.getByLabel('Building and street').fill('PO Box 12');
    await see(page, 'We can’t accept a PO box');
    // fill replaces the whole content of the field, so nothing of the refused PO box is left over.
    await page.getByLabel('Building and street').fill('Weavers Loft, 3 Mill Lane');
    await choose(page, 'District', /^Tsuen Wan/, 'tsuen wan');
    // A plain click instead of goOnTo, because a question about the empty flat and floor comes up
    // before the next step does.
    await button(page, 'Next').click();
    await see(page, 'No flat or floor?');
    await button(page, 'My address has none').click();

    // A new step has to move the focus to its heading, so that keyboard and screen reader users
    // start at the top of it.
    await expect(page.getByRole('heading', { name: 'Where are you from?' })).toBeFocused();
    await choose(page, 'Country or region of birth', 'United Kingdom', 'united k');
    await choose(page, 'Nationality', 'Hong Kong');
    await button(page, 'Add another nationality').click();
    // The country code works as a search word too. The order of adding is kept: Hong Kong first,
    // then this one, gives ['HK', 'GB'].
    await choose(page, 'Other nationality', 'United Kingdom', 'GB');
    await choose(page, 'Are you a US person', 'No');

    await goOnTo(page, 'Where are you a tax resident?');
    // The first residency needs no typing: Hong Kong ends up in taxInfo with the number of Ben's
    // identity card as its taxId.
    await button(page, 'Add another tax residency').click();
    await choose(page, 'Country or region of tax residence', 'United Kingdom', 'united k');
    // It is the missing city of birth that holds Next back here. The empty tax number doesn't
    // disable the button; it is only complained about after the click below.
    await expect(button(page, 'Next')).toBeDisabled();
    await choose(page, 'City or town of birth', /^London, United/, 'lond');
    await button(page, 'Next').click();
    await see(page, 'Please enter your tax number for this place');
    // last() aims at the residency added last, so the number lands on GB and not on HK.
    await page.getByLabel('Taxpayer identification number').last().fill('1234567890');

    await goOnTo(page, 'What do you do?');
    // A restart in the middle of the form. After logging in, the test answers the occupation
    // question without navigating, so the application has to reopen at that very step.
    await page.reload();
    await logIn(phone);
    await choose(page, 'Employment status', 'Employed full-time');
    // The search word is misspelt on purpose: the search has to forgive a missing letter.
    await choose(page, 'Industry', 'Banking, finance', 'bankng');
    await choose(page, 'Type of business', 'Insurance');
    await page.getByLabel('Company or employer').fill('Harbour Mutual');
    await page.getByLabel('Average monthly income').fill('32000');
    // Added just before Next so that it strikes this one save. With a lost answer the bank can
    // have made the change although the page only sees a network error.
    await practice.addFault({ kind: 'lost', operation: 'SetOnboardingOccupation' });
    await button(page, 'Next').click();
    // Closing the message leaves the form as it was filled. The goOnTo below presses Next again,
    // so saving the same occupation a second time must do no harm.
    await button(page, 'OK').click();

    await goOnTo(page, 'Where will your money come from?');
    await tick(page, 'Salary');
    await goOnTo(page, 'What will you use Kiv for?');
    await tick(page, 'Travel');
    await tick(page, 'Something else');
    // "Something else" counts as an answer only once it is described in words.
    await expect(button(page, 'Next')).toBeDisabled();
    await page.getByLabel('Tell us in a few words').fill('A wedding');
    await goOnTo(page, 'How busy will your account be?');
    await choose(page, 'Money in and out', '50,000 to');
    await choose(page, 'Transactions each month', '11 to 30');
    await goOnTo(page, 'Hear about offers?');

    // The run stops at the question about offers without answering it, and still nothing may be
    // missing.
    expect(missingAnswers(bank, ben)).toEqual([]);
    expect(ben).toMatchObject({
      preferences: { cardNamePreference: 'GIVEN_NAME_FIRST' },
      residentialAddress: { flat: 'C', floor: '9', block: '2', estateName: 'Harbour Lights' },
      mailingAddress: {
        sourceType: 'MANUAL',
        unstructuredAddress: 'Weavers Loft, 3 Mill Lane',
        subdistrict: 'TSUEN_WAN',
      },
      nationalities: ['HK', 'GB'],
      placeOfBirth: 'London, United Kingdom',
      taxInfo: [
        { country: 'HK', taxId: ben.idCardNumber },
        { country: 'GB', taxId: '1234567890' },
      ],
      occupation: { sector: 'FINANCE', subtype: 'INSURANCE', avgMonthlyIncome: '32000' },
    });
  },
);

// The option clock is needed for passTimeUntil, which moves the time on until the awaited element
// shows.
journey(
  'a mainland applicant uploads a second travel record, and describes a business',
  { customer: 'henry', loggedIn: false, clock: true },
  async (phone) => {
    const { page, bank, passTimeUntil } = phone;
    const henry = await resumeAt(phone, 'henry', 'TRAVEL_RECORD');
    henry.phoneNumber = { countryCode: '+86', number: '13800000009' };

    await see(page, 'Upload your travel record');
    await pickTravelRecord(page);
    await passTimeUntil(button(page, 'Upload again'));
    // The first record isn't accepted, so the upload is done twice, and only the second one leads
    // on.
    await button(page, 'Upload again').click();
    await pickTravelRecord(page);
    await passTimeUntil(page.getByText('Travel record accepted'));
    await button(page, 'Next').click();

    await button(page, 'Continue').click();
    await see(page, 'Your name on the card');
    await goOnTo(page, 'Where do you live?');
    // The option is shown in English but searched for in Chinese, so both names have to be found.
    await choose(page, 'Province', 'Guangdong', '廣東');
    await choose(page, 'City', 'Shenzhen');
    // Labels match on a part of their text by default; exact keeps longer labels that contain
    // "Address" out.
    await page.getByLabel('Address', { exact: true }).fill('南山區科苑路66號1203室');
    await page.getByLabel('Postal code').fill('518057');
    await goOnTo(page, 'Where are you from?');
    await choose(page, 'Country or region of birth', /China/);
    await choose(page, 'Nationality', /China/);
    await choose(page, 'Are you a US person', 'No');
    await goOnTo(page, 'Where are you a tax resident?');
    await goOnTo(page, 'What do you do?');
    await choose(page, 'Employment status', 'Retired');
    await goOnTo(page, 'What do you live on?');
    // Each source ticked here brings a page of its own, the business first and the rent second,
    // before the common question about where the money will come from.
    await tick(page, 'A business that I own');
    await tick(page, 'Rent from property');

    await goOnTo(page, 'A business that I own');
    await page.getByLabel('Company name').fill('南山茶館');
    await choose(page, 'Nature of business', 'Hotels and catering');
    await choose(page, 'Legal structure', 'Partnership');
    await choose(page, 'Year established', '2015');
    // The three labels are given by their beginnings only, and each of these places is set to
    // China.
    for (const place of ['Where it was', 'Where it is', 'Where it mainly']) await choose(page, place, /China/);
    await choose(page, 'Your share', 'More than 75%');
    for (const amount of ['Capital', 'Yearly income']) await choose(page, amount, '200,000 to');
    await goOnTo(page, 'Rent from property');
    await choose(page, 'Where the property is', /China/);
    await choose(page, 'Yearly rent', 'Under 50,000');
    await goOnTo(page, 'Where will your money come from?');

    // The stored details fill the form again, and go back to the bank as they came.
    await button(page, 'Back').click();
    await see(page, 'Under 50,000 HKD');
    // Nothing is changed before going on, so this sends the restored details back just as the form
    // read them.
    await goOnTo(page, 'Where will your money come from?');

    expect(henry.residentialAddress).toMatchObject({
      district: 'SHENZHEN',
      unstructuredAddress: '南山區科苑路66號1203室',
    });
    // Exactly the questions after the point where this run stops. A detail lost on the way through
    // Back would add another name to the list.
    expect(missingAnswers(bank, henry)).toEqual(['sourcesOfFund', 'accountPurpose', 'anticipatedLevelOfTransaction']);
  },
);

journey(
  'edits on the review ask for what they leave open, with structured addresses switched off',
  {
    customer: 'henry',
    loggedIn: false,
    // Sets this one flag and leaves the other global flags as they are.
    prepare: ({ bank }) => Object.assign(bank.state.flags.global, { customer_structured_address: false }),
  },
  async (phone) => {
    const { page, bank } = phone;
    // Every answer is filled in beforehand, so whatever is open later on the review was opened by
    // an edit.
    const henry = await resumeAt(phone, 'henry', 'CONFIRMATION_SCREEN', answerAllQuestions);
    const edit = (section: string) => page.getByRole('button', { name: new RegExp(`Edit.*${section}`) }).click();
    const submit = page.getByRole('button', { name: /^Submit/ });

    await edit('Home address');
    await tick(page, 'Send my card and letters to this address');
    await goOnTo(page, 'Where should we send your post?');
    // The home address is already saved at this point. Leaving without a mailing address must not
    // undo that, but shows as "Still to answer" and blocks the submission.
    await button(page, 'Back').last().click();
    await button(page, 'Close').last().click();
    await see(page, 'Still to answer');
    await expect(submit).toBeDisabled();

    await edit('Mailing address');
    await choose(page, 'Country or region', 'Hong Kong');
    await choose(page, 'Building and street', /^Lotus Building/, 'lotus');
    await page.getByLabel('Flat').fill('C');
    // Picking another building drops the flat typed for the first one: Update then asks about the
    // missing flat, and the address on the review has no "C" in it.
    await choose(page, 'Building and street', /^Compass Tower/, 'compass');
    await choose(page, 'District', /^Central/, 'central');
    await button(page, 'Update').click();
    await button(page, 'My address has none').click();
    await see(page, 'Compass Tower, 100 Des Voeux Road Central, Central, Hong Kong Island');

    // An address abroad asks for the tax residency there.
    await edit('Mailing address');
    await choose(page, 'Country or region', 'Japan', 'japan');
    await page.getByLabel('Address', { exact: true }).fill('3-5 Kaede Lane, Osaka');
    await button(page, 'Update').click();
    await see(page, 'Nationality and tax');
    await page.getByLabel('Taxpayer identification number').fill('123456789012');
    // The typed city isn't picked from the list but kept as it was typed, and the review shows it
    // after the country, as "China / Chaozhou".
    await choose(page, 'City or town of birth', 'Use what I typed', 'Chaozhou');
    await button(page, 'Update').click();
    await see(page, 'China / Chaozhou');
    await expect(submit).toBeEnabled();
    expect(missingAnswers(bank, henry)).toEqual([]);

    await edit('Language');
    await page.getByText('繁體中文').click();
    await button(page, 'Update').click();
    // The heading in Chinese shows that the review itself changes language as soon as the edit is
    // saved.
    await see(page, '通訊地址');
  },
);
