import { act } from '@testing-library/react-native';
import type { VersionedDocumentScreenProps } from '#/components/legalDocument/VersionedDocumentScreen';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { setOnboardingState } from '#/domain/onboarding/onboardingSlice';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { CreditTermsAndKeyFactsScreen } from './CreditTermsAndKeyFactsScreen';
import { useSubmitApplication } from './useSubmitApplication';

const mockSubmit = jest.fn();
const mockUseSubmission = jest.fn(
  (_order: unknown, _outcomes: { onRefused(refusal: { errorCode: string }): void }) => ({
    submit: mockSubmit,
  }),
);
const mockDocument = jest.fn<null, [VersionedDocumentScreenProps]>(() => null);
jest.mock('#/core/submission/useSubmission', () => ({
  useSubmission: (...given: Parameters<typeof mockUseSubmission>) => mockUseSubmission(...given),
}));
jest.mock('#/components/legalDocument/VersionedDocumentScreen', () => ({
  VersionedDocumentScreen: (props: VersionedDocumentScreenProps) => mockDocument(props),
}));

test('an application names the credit terms that were agreed to, and asks again when newer ones are out', async () => {
  jest.spyOn(NavigationService, 'goBack').mockImplementation(() => undefined);
  jest.spyOn(apolloClient, 'query').mockResolvedValue({
    data: { onboardingAdditionalQuestions: [], contentfulVersionedDocumentWithSections: { version: '2.1' } },
  });
  const { store } = await renderWithApp(<CreditTermsAndKeyFactsScreen />);
  await act(() => mockDocument.mock.lastCall?.[0].onNextPress?.('2.0'));

  store.dispatch(setOnboardingState('CONFIRMATION_SCREEN', []));
  const { result } = await renderHookWithApp(
    () => useSubmitApplication({ version: 'shown', hasCredit: true, refetch: jest.fn() }),
    { store },
  );
  await act(() => result.current.onPress());
  expect(mockSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ reviewedVersion: 'shown', creditTermsVersion: '2.0' }),
  );

  await act(() => mockUseSubmission.mock.lastCall?.[1].onRefused({ errorCode: 'ERR_ONB_107' }));
  expect(store.getState().credit).toMatchObject({
    areCreditTermsAndKeyFactsAgreed: false,
    wereCreditTermsAndKeyFactsAgreedAtLeastOnce: false,
  });
});
