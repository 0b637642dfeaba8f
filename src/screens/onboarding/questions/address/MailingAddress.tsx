/*
 * Asks where post should go and stores the answer as the applicant's mailing address. The address
 * state feeds the input group, the unit question and the submit button, so they work from the same
 * values. Pressing the button runs submitOrAsk, which calls submit at once or after the popup is
 * confirmed. submit then tags the event and dispatches submitAddress.
 */
import { OnboardingAddressGroup } from '#/components/address/AddressGroup';
import { toAddressInput } from '#/components/address/addressForm';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { mapAddressStateToAddressGroupProps } from '#/components/address/mapAddressStateToAddressGroupProps';
import { useUnitQuestion } from '#/components/address/useUnitQuestion';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { AddressType } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitAddress } from './submitAddress';
import { useOnboardingMailingAddress } from './useOnboardingAddress';
import './texts';

const { HONG_KONG } = CountryIsoAlpha2Codes;

export const MailingAddress = withAnswers(function MailingAddressForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  const address = useOnboardingMailingAddress({ defaultCountryCodeISO2: applicant.idIssuingCountry });
  useOnboardingScreenStartView(OnboardingScreens.OnboardingMailingAddress);

  function submit() {
    // The event goes out before the request, so another try after a failed one sends it again.
    // Applicants with an ID from elsewhere send none.
    if (applicant.idIssuingCountry === HONG_KONG) {
      // This reads the stored home, not the address typed here. With no stored home the left side
      // is undefined, which also counts as living outside Hong Kong.
      const liveOutsideHK = applicant.residentialAddress?.countryCodeISO2 !== HONG_KONG;
      Tagger.track(onboardingTaggings.HK_SUBMIT_MAILING_ADDRESS, { liveOutsideHK });
    }
    // The promise is returned so that a rejection reaches the caller of onSubmit.
    return dispatch(submitAddress({ addressType: AddressType.Mailing, address: toAddressInput(address) }));
  }

  const { submitOrAsk, unitQuestion } = useUnitQuestion(address, submit);

  return (
    <QuestionStep
      picture="questionMail"
      title={t('onboarding.mailingAddress.title')}
      description={t('onboarding.mailingAddress.description')}
      isValid={address.areInputsValid}
      onSubmit={submitOrAsk}
    >
      <OnboardingAddressGroup {...mapAddressStateToAddressGroupProps(address)} isDisabled={isDisabled} />
      {unitQuestion}
    </QuestionStep>
  );
});
