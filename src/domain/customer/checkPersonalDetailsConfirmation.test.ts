import { checkPersonalDetailsConfirmation } from './checkPersonalDetailsConfirmation';

test('of several requests for the same details the latest that is open counts', () => {
  const request = (id: string, confirmedAt: string | null) => ({ id, source: 'RETAKE', confirmedAt }) as const;
  const requests = [request('first', null), request('second', null), request('third', '2027-01-01')];
  expect(checkPersonalDetailsConfirmation(requests)).toEqual({
    dormancy: null,
    retake: request('second', null),
    addressCleansing: null,
  });
});
