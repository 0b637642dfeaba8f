import { IdDocumentType } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { type OnboardingEventNames, onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';

type WithoutPrefix<Name, Prefix extends string> = Name extends `${Prefix}_${infer Rest}` ? Rest : never;
type PairedEvent = WithoutPrefix<OnboardingEventNames, 'HK'> & WithoutPrefix<OnboardingEventNames, 'CN'>;

/** Picks, of an event that both journeys have, the one for the applicant's identity document. */
export function useJourneyEvent() {
  const isHkid = useTypedSelector(({ onboarding }) => onboarding.idDocumentType === IdDocumentType.Hkid);
  return <Name extends PairedEvent>(name: Name) => onboardingTaggings[`${isHkid ? 'HK' : 'CN'}_${name}` as const];
}
