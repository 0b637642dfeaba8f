import { apolloClient } from '#/core/graphql/apolloClient';
import type { CardNamePreferences, MarketingConsentsInput } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import type { SupportedLanguages } from '#/core/texts/languages';
import { setLocale } from '#/domain/customer/setLocale';
import {
  SetOnboardingCardNameDocument,
  SetOnboardingMarketingPermissionsDocument,
} from '#/domain/onboarding/answers.generated';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setIsLoadingApi } from '#/domain/onboarding/onboardingSlice';
import { submitAnswer } from '../frame/submitAnswer';

export const submitCardNamePreference = (cardNamePreference: CardNamePreferences) =>
  submitAnswer(OnboardingStates.CARD_NAME_PREFERENCE, () =>
    apolloClient.mutate({
      mutation: SetOnboardingCardNameDocument,
      variables: { input: { preferences: { cardNamePreference } } },
    }),
  );

export const submitMarketingPermissions = (input: MarketingConsentsInput) =>
  submitAnswer(OnboardingStates.MARKETING_PERMISSIONS, () =>
    apolloClient.mutate({ mutation: SetOnboardingMarketingPermissionsDocument, variables: { input } }),
  );

export const submitLocale =
  (locale: SupportedLanguages): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const runInFront = startInFront();
    dispatch(setIsLoadingApi(true));
    try {
      await dispatch(setLocale(locale));
      runInFront(NavigationService.goBack);
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };
