/*
 * Tests the form state and the description of an occupation as hooks rendered with the app's
 * store. `openForm` starts the form from one saved occupation, checks that nothing can be sent
 * yet, and then dispatches the sectors and statuses. The tests after that change fields through
 * the returned handlers and look at what `toOccupationInput` makes of the result.
 */
import { act } from '@testing-library/react-native';
import { setOccupationSectors, setOccupationStatuses } from '#/core/referenceData/referenceDataSlice';
import { setAppLocale } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { renderHookWithApp } from '#testing/renderWithApp';
import type { StoredOccupation } from './occupationRules';
import { useCustomerOccupationDescription } from './useCustomerOccupationDescription';
import { toOccupationInput, useOccupationInputState } from './useOccupationInputState';

type Lists = Parameters<typeof setOccupationStatuses>[0]['occupationStatuses'];

/**
 * The one requirement is for HK, so a form opened for another country finds none.
 */
const status = (
  id: string,
  fieldsRequired: Lists[number]['requirements'][number]['fieldsRequired'],
): Lists[number] => ({
  __typename: 'OccupationStatus',
  id,
  occupationSectorRequired: false,
  avgMonthlyIncomeRequired: false,
  companyRequired: false,
  requirements: [
    {
      __typename: 'OccupationRequirement',
      idIssuingCountry: 'HK',
      fieldsRequired,
      sourceOfIncomeRequired: { __typename: 'Requirement', required: false },
    },
  ],
});

/**
 * The income of 0 has to count as given. CNY differs from the HKD that a form for HK falls back
 * to, so getting it back shows that the saved currency wins.
 */
const SAVED: StoredOccupation = {
  status: 'EMPLOYED',
  sector: 'FINANCE',
  subtype: 'BANKING',
  avgMonthlyIncome: 0,
  avgMonthlyIncomeCurrency: 'CNY',
  companyOrEmployer: 'Studio',
};

/** The form opens before the bank's lists arrive. */
async function openForm(idIssuingCountry = 'HK') {
  const { result, store } = await renderHookWithApp(() =>
    useOccupationInputState({ occupation: SAVED, idIssuingCountry }),
  );
  // No status is in the store yet, so the saved one has no match and the form is not valid, though
  // its values are kept.
  expect(toOccupationInput(result.current)).toBeUndefined();
  await act(() => {
    const subtypes = [{ __typename: 'OccupationSubtype' as const, key: 'BANKING' }];
    store.dispatch(
      setOccupationSectors({
        occupationSectors: [{ __typename: 'OccupationSector', sectorCode: 'FINANCE', subtypes }],
      }),
    );
    // RETIRED asks for no fields, which makes it the status that clears the others.
    const employed = status('EMPLOYED', ['OCCUPATION_SECTOR', 'AVG_MONTHLY_INCOME', 'COMPANY_OR_EMPLOYER']);
    store.dispatch(setOccupationStatuses({ occupationStatuses: [employed, status('RETIRED', [])] }));
  });
  return result;
}

test('a saved occupation outlasts late lists, and goes with a status that does not ask for it', async () => {
  const form = await openForm();
  expect(toOccupationInput(form.current)).toEqual(SAVED);

  await act(() => form.current.status.onChange('RETIRED'));
  // `toEqual` ignores keys that are undefined, so the cleared income, currency and company need no
  // mention. Sector and subtype are sent as null and do show up.
  expect(toOccupationInput(form.current)).toEqual({ status: 'RETIRED', sector: null, subtype: null });
  await act(() => form.current.status.onChange('EMPLOYED'));
  // Going back to EMPLOYED does not bring the saved company back, because the field was emptied
  // when RETIRED was chosen.
  expect(form.current.companyOrEmployer.value).toBeUndefined();
});

test('a status without a requirement for the country asks for nothing', async () => {
  expect(toOccupationInput((await openForm('CN')).current)).toEqual({
    status: 'EMPLOYED',
    sector: null,
    subtype: null,
  });
});

// These fields are required by EMPLOYED. The income cases fail on the value itself, the company
// cases on the validator's message.
test.each<[string, (form: ReturnType<typeof useOccupationInputState>) => void]>([
  ['a negative income', (form) => form.income.onChange(-1)],
  ['no income', (form) => form.income.onChange(undefined)],
  ['a company of blanks', (form) => form.companyOrEmployer.onChange('  ')],
  ['a company in Chinese', (form) => form.companyOrEmployer.onChange('工作室')],
])('%s cannot be sent', async (_, change) => {
  const form = await openForm();
  await act(() => change(form.current));
  expect(toOccupationInput(form.current)).toBeUndefined();
});

test('what is wrong with a field is said in the language that the customer changes to', async () => {
  const { result, store } = await renderHookWithApp(() => useOccupationInputState({ idIssuingCountry: 'HK' }));
  // The statuses are not loaded in this test, so the field keeps its text although no status asks
  // for it.
  await act(() => result.current.jobTitle.onChange('工程師'));
  expect(result.current.jobTitle.errorMessage).toBe('Please use English letters and numbers only');
  await act(() => store.dispatch(setAppLocale(SupportedLanguages.ZhHant)));
  expect(result.current.jobTitle.errorMessage).toBe('請只使用英文字母及數字');
});

test('a subtype goes with its sector, and only a sector that has subtypes needs one', async () => {
  const form = await openForm();
  // MEDIA is not among the loaded sectors, so it needs no subtype and the form is complete without
  // one.
  await act(() => form.current.sector.onChange('MEDIA'));
  expect(toOccupationInput(form.current)).toMatchObject({ sector: 'MEDIA', subtype: null });
  await act(() => form.current.sector.onChange('FINANCE'));
  // FINANCE needs a subtype again, and BANKING was dropped with the move to MEDIA.
  expect(toOccupationInput(form.current)).toBeUndefined();
});

test('the description shows an income of 0 in its own currency, and a code without a name as it is', async () => {
  const { result } = await renderHookWithApp(() =>
    useCustomerOccupationDescription({
      status: 'NEW',
      jobTitle: '',
      avgMonthlyIncome: 0,
      avgMonthlyIncomeCurrency: 'CNY',
    }),
  );
  // The empty job title gives no line, and a no-break space joins the amount to its currency.
  expect(result.current.getOccupationDescriptionLines()).toEqual(['NEW', '0.00\u00a0CNY']);
});
