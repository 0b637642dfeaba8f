import { act } from '@testing-library/react-native';
import { renderHookWithApp } from '#testing/renderWithApp';
import type { Companion } from '../companions/Companion';
import type { Traveler } from './Traveler';
import { useSubmitTraveler } from './useSubmitTraveler';

const mockSave = jest.fn();
const mockAdd = jest.fn();
let mockOnTrip: Traveler[] = [];
jest.mock('../companions/useCompanions', () => ({ useSaveTravelerDetails: () => mockSave }));
jest.mock('../journey/NumberOfTravelersProvider', () => ({
  useTravelers: () => ({ travelerDetails: mockOnTrip, addTraveler: mockAdd }),
}));

const saved: Companion = {
  id: 'saved',
  name: 'Marcus Lam',
  dateOfBirth: '1988-04-19',
  ageGroup: 'ADULT',
  personalId: { idType: 'HKID', idNumber: 'Z683365(A)' },
};
const typed: Traveler = {
  id: 'new',
  fullName: 'Marcus Y Lam',
  dateOfBirth: '1989-04-19',
  personalId: { idType: 'HKID', idNumber: 'Z683365A' },
};

async function submit(traveler: Traveler, shouldSave: boolean, isEditingCompanion = false) {
  const { result } = await renderHookWithApp(() => useSubmitTraveler([saved], isEditingCompanion));
  await act(() => result.current(traveler, shouldSave).catch(() => undefined));
  return mockAdd.mock.calls.map(([added]) => added);
}

beforeEach(() => {
  mockOnTrip = [];
  mockAdd.mockReset();
  mockSave.mockReset().mockResolvedValue('saved');
});

test('a saved document brings its saved details', async () => {
  expect(await submit(typed, false)).toMatchObject([{ id: 'new', fullName: 'Marcus Lam', dateOfBirth: '1988-04-19' }]);
  expect(mockSave).not.toHaveBeenCalled();
});

test('what is corrected on the trip stays as it was typed', async () => {
  mockOnTrip = [{ ...typed, fullName: 'Marcus Lam' }];
  expect(await submit(typed, false)).toEqual([{ ...typed, companionId: 'saved' }]);
});

test('a correction that is saved reaches the trip', async () => {
  expect(await submit(typed, true)).toEqual([{ ...typed, companionId: 'saved' }]);
});

test('somebody else typed over a saved traveller’s row does not overwrite that person', async () => {
  await submit({ ...typed, companionId: 'saved', personalId: { idType: 'PASSPORT', idNumber: 'K1234567' } }, true);
  expect(mockSave.mock.calls[0][0].companionId).toBeUndefined();
});

test('a saved traveller’s new document is saved under the same person', async () => {
  const personalId = { idType: 'PASSPORT', idNumber: 'K1234567' } as const;
  await submit({ ...typed, fullName: 'MARCUS LAM', dateOfBirth: '1988-04-19', companionId: 'saved', personalId }, true);
  expect(mockSave.mock.calls[0][0].companionId).toBe('saved');
});

test('the trip stays as it was after a failed save, and after editing somebody who is not on it', async () => {
  expect(await submit(typed, false, true)).toEqual([]);
  mockSave.mockRejectedValue(new Error('offline'));
  expect(await submit(typed, true)).toEqual([]);
});
