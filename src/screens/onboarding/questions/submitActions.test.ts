import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppThunk } from '#/core/state/types';
import type { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setIsInConfirmation, setOnboardingState } from '#/domain/onboarding/onboardingSlice';
import { setPreviousState } from '#/domain/onboarding/stateMachine';
import { createTestStore } from '#testing/createTestStore';
import { submitAccountType } from './accountType/submitAccountType';
import { submitAccountPurpose, submitSourceOfFund } from './accountUse/accountUseActions';
import { submitAddress } from './address/submitAddress';
import { submitOccupationInfo, submitSourceOfIncome } from './income/incomeActions';
import { businessOwnershipSchema, isComplete } from './income/incomeSchemas';
import { submitCountryOfBirthNationalitiesUsPerson, submitNationalitiesTaxInfo } from './tax/taxActions';

const REVIEW = 'CONFIRMATION_SCREEN';
const address = { sourceType: 'RAW', countryCodeISO2: 'GB' } as const;
const purpose = () => submitAccountPurpose({ savings: true });
const tax = () =>
  submitNationalitiesTaxInfo({
    countryOfBirth: 'HK',
    nationalities: ['HK'],
    isUsPerson: false,
    taxInfo: [{ country: 'HK', taxId: '  ' }],
  });

function standAt(step: OnboardingStates, history: OnboardingStates[] = []) {
  const { dispatch, getState } = createTestStore();
  dispatch(setOnboardingState(step, history));
  dispatch(setIsInConfirmation(step === REVIEW));

  const data = { setOnboardingAddress: { mailingAddress: null }, setOnboardingOccupation: { onboardingAnswers: {} } };
  const mutate = jest.spyOn(apolloClient, 'mutate').mockResolvedValue({ data });
  const moves: string[] = [];
  jest.spyOn(NavigationService, 'goBack').mockImplementation(() => void moves.push('back'));
  jest.spyOn(NavigationService, 'popTo').mockImplementation((route) => void moves.push(route));
  jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation((...[route]) => void moves.push(route));
  return { dispatch, mutate, moves, state: () => getState().onboarding };
}

afterEach(() => jest.restoreAllMocks());

test.each<[OnboardingStates, string, string[], AppThunk<Promise<unknown>>]>([
  ['ACCOUNT_PURPOSE', 'ANTICIPATED_LEVEL_OF_TRANSACTION', [], purpose()],
  [REVIEW, REVIEW, ['back'], purpose()],
  [REVIEW, REVIEW, ['SignupFlowScreen'], submitSourceOfFund({ sources: ['SALARY'] })],
  ['NICKNAME_EMAIL_PHONE', 'NICKNAME_EMAIL_PHONE', ['SignupFlowScreen'], submitAccountType(true, true)],
  ['RESIDENTIAL_ADDRESS', 'MAILING_ADDRESS', [], submitAddress({ addressType: 'RESIDENTIAL', address })],
  [
    'RESIDENTIAL_ADDRESS',
    'BIRTHPLACE_NATIONALITIES',
    [],
    submitAddress({ addressType: 'RESIDENTIAL_AND_MAILING', address }),
  ],
  [REVIEW, REVIEW, ['UpdateMailingAddress'], submitAddress({ addressType: 'RESIDENTIAL', address })],
  ['OCCUPATION', 'SOURCE_OF_FUND', [], submitOccupationInfo({ status: 'RETIRED' }, false)],
  [REVIEW, REVIEW, ['UpdateSourceOfIncome'], submitOccupationInfo({ status: 'RETIRED' }, true)],
  ['SOURCE_OF_INCOME', 'SOURCE_OF_INCOME_PROPERTY', [], submitSourceOfIncome({ sources: ['PENSION', 'PROPERTY'] })],
  [REVIEW, REVIEW, ['UpdateSourceOfIncomeOther'], submitSourceOfIncome({ sources: ['PROPERTY', 'OTHER'] }, 'property')],
  [REVIEW, REVIEW, ['SignupFlowScreen'], submitSourceOfIncome({ sources: ['PROPERTY', 'OTHER'] }, 'other')],
])('an answer at %s, pressed twice, is sent once and leads to %s by %j', async (from, to, expectedMoves, action) => {
  const { dispatch, mutate, moves, state } = standAt(from);
  await Promise.all([dispatch(action), dispatch(action)]);

  expect(mutate).toHaveBeenCalledTimes(1);
  expect([state().currentState, moves, state().isLoadingApi]).toEqual([to, expectedMoves, false]);
});

test.each<[OnboardingStates, AppThunk<Promise<unknown>>]>([
  ['OCCUPATION', purpose()],
  ['ACCOUNT_TYPE', submitAccountType(true, true)],
  [REVIEW, submitCountryOfBirthNationalitiesUsPerson('HK', ['HK'], false)],
])('the answer of another step sends nothing at %s', async (step, action) => {
  const { dispatch, mutate, moves } = standAt(step);
  await dispatch(action);
  expect([mutate.mock.calls, moves]).toEqual([[], []]);
});

test.each<[OnboardingStates, string[], AppThunk<Promise<unknown>>]>([
  ['ACCOUNT_PURPOSE', [], purpose()],
  [REVIEW, [], tax()],
  ['NICKNAME_EMAIL_PHONE', ['SignupFlowScreen'], submitAccountType(true, true)],
])('a failure at %s rejects and frees the step', async (step, expectedMoves, action) => {
  const { dispatch, mutate, moves, state } = standAt(step);
  mutate.mockRejectedValue(new Error('down'));

  await expect(dispatch(action)).rejects.toThrow('down');
  expect(mutate).toHaveBeenCalledTimes(1);
  expect([state().currentState, moves, state().isLoadingApi]).toEqual([step, expectedMoves, false]);
});

test('going back passes over a step that an edit on the review has dropped', async () => {
  const { dispatch, state } = standAt(REVIEW, ['OCCUPATION', 'SOURCE_OF_INCOME', 'SOURCE_OF_INCOME_OTHER']);
  await dispatch(submitOccupationInfo({ status: 'EMPLOYED' }, false));
  dispatch(setPreviousState());
  expect(state().currentState).toBe('OCCUPATION');
});

test.each([
  [{}, true],
  [{ businessEstablishmentDateIsBefore1981: false }, false],
  [{ businessEstablishmentDateIsBefore1981: false, businessEstablishmentDateYear: 1981 }, true],
  [{ businessEstablishmentDateIsBefore1981: undefined }, false],
  [{ businessStructureType: 'OTHER', otherBusinessStructure: ' ' }, false],
  [{ companyName: '' }, false],
] as const)('a business with %j is complete: %s', (changes, expected) => {
  const business = {
    companyName: 'Tea House',
    countryOfIncorporation: 'CN',
    countryOfRegistration: 'CN',
    countryOfMajorBusinessOperations: 'CN',
    businessEstablishmentDateIsBefore1981: true,
    natureOfBusiness: 'CATERING',
    ownershipPercentage: 'UP_TO_100',
    capitalPaidToAcquireOrEstablish: 'UNDER_1M',
    totalAnnualBusinessIncome: 'UNDER_1M',
    businessStructureType: 'PARTNERSHIP',
  } as const;
  expect(isComplete(businessOwnershipSchema, { ...business, ...changes })).toBe(expected);
});
