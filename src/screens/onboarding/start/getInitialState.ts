/*
 * Picks the page a signup opens on: the journey's own start stands unless that is the account type
 * choice and the choice may be skipped.
 */
import { config } from '#/core/config/config';
import { IdDocumentType } from '#/core/graphql/schema.generated';
import type { OnboardingJourneyConfig } from '#/domain/onboarding/journeys';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';

export function getInitialState(
  maySkipProductChoice: boolean,
  idDocumentType: IdDocumentType,
  { initialState }: OnboardingJourneyConfig,
): OnboardingStates {
  if (!maySkipProductChoice || initialState !== OnboardingStates.ACCOUNT_TYPE) return initialState;
  // Comes before the design flag is read, so a Cnid holder skips the choice under either design.
  if (idDocumentType === IdDocumentType.Cnid) return OnboardingStates.NICKNAME_EMAIL_PHONE_CNID;
  return config.onboarding.refreshedDesign ? initialState : OnboardingStates.NICKNAME_EMAIL_PHONE;
}
