/*
 * Asks for the home address and whether post should go there too. The checkbox decides the address
 * type, which goes both into the address state and into the submitted input. The country that
 * issued the ID picks the input group and the analytics event. As on the mailing step, the button
 * goes through the unit question before submit runs.
 */
import { useState } from 'react';
import { OnboardingAddressGroup } from '#/components/address/AddressGroup';
import { toAddressInput } from '#/components/address/addressForm';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { ChinaAddressGroup } from '#/components/address/china/ChinaAddressGroup';
import { mapAddressStateToAddressGroupProps } from '#/components/address/mapAddressStateToAddressGroupProps';
import { useUnitQuestion } from '#/components/address/useUnitQuestion';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { AddressType } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { CheckboxCard } from '../frame/CheckboxCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { submitAddress } from './submitAddress';
import { useOnboardingResidentialAddress } from './useOnboardingAddress';
import './texts';

export const ResidentialAddress = withAnswers(function ResidentialAddressForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  // With ?? a stored false stays false; null or undefined, when the question has no answer yet,
  // ticks the box.
  const [isMailingToo, setIsMailingToo] = useState(applicant.onboardingAnswers.isMailingSameAsResidential ?? true);
  // Ticked gives ResidentialAndMailing, and submitAddress then marks the mailing step as skipped.
  // Unticked gives Residential, which clears that mark, so the mailing step comes back.
  const addressType = isMailingToo ? AddressType.ResidentialAndMailing : AddressType.Residential;
  const address = useOnboardingResidentialAddress({ addressType, defaultCountryCodeISO2: applicant.idIssuingCountry });
  useOnboardingScreenStartView(OnboardingScreens.OnboardingResidentialAddress);

  // The ID decides this, not the address: an applicant with a Chinese ID who lives in Hong Kong
  // still gets ChinaAddressGroup.
  const isMainland = applicant.idIssuingCountry === CountryIsoAlpha2Codes.CHINA;
  // Both groups take the same mapped props, so a change to those props has to suit both.
  const AddressGroup = isMainland ? ChinaAddressGroup : OnboardingAddressGroup;

  function submit() {
    // The country comes from the form as it stands now, since the stored home may be missing or
    // about to be replaced.
    const liveOutsideHK = address.countryCodeISO2 !== CountryIsoAlpha2Codes.HONG_KONG;
    if (isMainland)
      Tagger.track(onboardingTaggings.CN_SUBMIT_RESIDENTIAL_ADDRESS, { sameAsMailingAddress: isMailingToo });
    else Tagger.track(onboardingTaggings.HK_SUBMIT_RESIDENTIAL_ADDRESS, { liveOutsideHK });
    // The input is built at the press, from the values of the latest render.
    return dispatch(submitAddress({ addressType, address: toAddressInput(address) }));
  }

  const { submitOrAsk, unitQuestion } = useUnitQuestion(address, submit);

  return (
    <QuestionStep
      picture="questionHome"
      title={t('onboarding.residentialAddress.title')}
      description={t('onboarding.residentialAddress.description')}
      isValid={address.areInputsValid}
      onSubmit={submitOrAsk}
    >
      <AddressGroup {...mapAddressStateToAddressGroupProps(address)} isDisabled={isDisabled} />
      <CheckboxCard
        isDisabled={isDisabled}
        checkboxes={[
          {
            key: 'mailing',
            text: t('onboarding.residentialAddress.sameAsMailing'),
            checked: isMailingToo,
            onChange: setIsMailingToo,
          },
        ]}
      />
      {unitQuestion}
    </QuestionStep>
  );
});
