import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { renderWithApp } from '#testing/renderWithApp';
import { SelectContact } from './SelectContact';

const mockPhoneNumber = { countryCode: '+852', number: '55500102' };
jest.mock('#/domain/payments/payees/phoneBook/usePhoneBook', () => ({
  usePhoneBook: () => ({ status: 'read', contacts: [{ id: 'ben', name: 'Ben', phoneNumber: mockPhoneNumber }] }),
}));

test('whoever has a number now is invited only once the customer means them', async () => {
  const additionalData = { holder: 'CHAN A**', formerHolder: 'WONG B**' };
  let isMeant = false;
  jest.spyOn(apolloClient, 'query').mockImplementation(
    async () =>
      ({
        data: {
          cardholderEligibility: {
            eligibility: isMeant ? 'ELIGIBLE' : 'NEW_HOLDER',
            maskedName: 'CHAN A**',
            payeeKey: 'key',
          },
        },
      }) as never,
  );
  jest.spyOn(apolloClient, 'mutate').mockImplementation(async ({ variables }) => {
    isMeant = variables?.input.acceptsNewHolder === true;
    if (!isMeant) throw new AppError(TransferErrorCodes.NewHolder, { additionalData });
    return { data: { preparePayment: { proxyLookupId: 'found' } } } as never;
  });
  const onSelect = jest.fn();
  await renderWithApp(<SelectContact onSelect={onSelect} />);

  for (const [answer, calls] of [
    ['No, go back', []],
    ['Yes, continue', [[{ name: 'Ben', phoneNumber: mockPhoneNumber, maskedName: 'CHAN A**', payeeKey: 'key' }, true]]],
  ] as const) {
    await fireEvent.press(screen.getByText('Ben'));
    expect(await screen.findByText(/belongs to CHAN A\*\* now. It used to belong to WONG B\*\*/)).toBeOnTheScreen();
    await fireEvent.press(screen.getByText(answer));
    await waitFor(() => expect(screen.queryByText(answer)).toBeNull());
    await waitFor(() => expect(onSelect.mock.calls).toEqual(calls));
  }
}, 30_000);
