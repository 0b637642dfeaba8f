/*
 * Provides the answers of the investment application to the pages that ask for them or display
 * them. Saved values come either from data kept with an account or from the onboarding form on the
 * server, and what the customer chooses on the page takes precedence over both. The choices are
 * local to each hook call and are not written back here; callers take the returned values and save
 * them. Personal details come from the customer query instead and are read-only.
 */
import '#/domain/investments/texts';
import { useState } from 'react';
import {
  InvestmentAccountOnboardingAnswer,
  type InvestmentEducationBackground,
  type InvestmentExperienceInSecuritiesTrading,
  InvestmentFinancialSituationCashNeeds,
  type InvestmentObjective,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { useCountryName } from '#/domain/customer/profile/useCountryName';
import {
  type QuestionOption,
  useInvestmentEducationBackgroundVersionedTranslation,
  useInvestmentExperienceInSecuritiesVersionedTranslation,
  useInvestmentObjectiveVersionedTranslation,
  useLiquidityVersionedTranslation,
} from '../../profile/questions/useQuestionOptions';
import { type InvestmentFormFragment, useGetInvestmentOnboardingFormQuery } from '../flow/signup.generated';
import '../texts';

/** What an account keeps of its application. It is read in place of the form. */
export type OnboardedData = Pick<InvestmentFormFragment, 'investmentBackground' | 'personalFinancialInformation'> & {
  /**
   * Null means that no answer is known, which differs from an answered `false`.
   */
  isSfcRegisteredEmployerOrLicensedInstitution: boolean | null;
};

/**
 * Keys handed on to the hooks that build the matching option lists. Objectives have no counterpart
 * here.
 */
type DisabledOptions = {
  investmentExperienceInSecuritiesTrading?: readonly InvestmentExperienceInSecuritiesTrading[];
  educationBackground?: readonly InvestmentEducationBackground[];
};

/**
 * With account data at hand the query is skipped and this returns undefined, so callers fall back
 * to that data. The hook itself must still be called on each render, which is why the condition
 * sits in `skip`.
 */
function useSavedForm(onboardedData: OnboardedData | undefined) {
  const { data } = useGetInvestmentOnboardingFormQuery({ skip: Boolean(onboardedData) });
  return data?.getInvestmentOnboardingForm;
}

/** What the customer has just chosen, or else what was saved. */
function useSelection<Key extends string>(options: readonly QuestionOption<Key>[], savedKey: Key | null | undefined) {
  // Stays undefined until the customer picks something, so a saved answer that loads after the
  // first render still shows. With 'B' saved, B is selected; after picking 'A', A remains selected
  // even if the saved value is fetched again.
  const [chosen, choose] = useState<Key>();
  // Looking the key up in the current options returns a freshly translated option. A key that none
  // of them has selects nothing.
  const selected = options.find(({ key }) => key === (chosen ?? savedKey));
  return [selected, (option: { key: Key }) => choose(option.key)] as const;
}

/**
 * Usable without any saved form, for callers that need just the lists. The disabled keys are the
 * third argument of their hooks, hence the two undefined ones before them.
 */
export function useInvestmentBackgroundOptions(disabledOptions?: DisabledOptions) {
  return {
    objectiveOptions: useInvestmentObjectiveVersionedTranslation().options,
    experienceOptions: useInvestmentExperienceInSecuritiesVersionedTranslation(
      undefined,
      undefined,
      disabledOptions?.investmentExperienceInSecuritiesTrading,
    ).options,
    educationOptions: useInvestmentEducationBackgroundVersionedTranslation(
      undefined,
      undefined,
      disabledOptions?.educationBackground,
    ).options,
  };
}

export function useInvestmentBackground(onboardedData?: OnboardedData, disabledOptions?: DisabledOptions) {
  const form = useSavedForm(onboardedData);
  // Account data wins over the form. Both may be missing while loading, and then nothing is
  // preselected.
  const saved = (onboardedData ?? form)?.investmentBackground;
  const { objectiveOptions, experienceOptions, educationOptions } = useInvestmentBackgroundOptions(disabledOptions);
  const [investmentObjective, setInvestmentObjective] = useSelection<InvestmentObjective>(
    objectiveOptions,
    saved?.investmentObjective,
  );
  const [investmentExperience, setInvestmentExperience] = useSelection<InvestmentExperienceInSecuritiesTrading>(
    experienceOptions,
    saved?.investmentExperienceInSecuritiesTrading,
  );
  const [educationBackground, setEducationBackground] = useSelection<InvestmentEducationBackground>(
    educationOptions,
    saved?.educationBackground,
  );
  return {
    investmentObjective,
    setInvestmentObjective,
    investmentExperience,
    setInvestmentExperience,
    educationBackground,
    setEducationBackground,
  };
}

const { Yes, No } = InvestmentAccountOnboardingAnswer;
const { InvestmentAsAdditionalSource, InvestmentAsMainSource } = InvestmentFinancialSituationCashNeeds;

/**
 * Translates the stored need into the Yes or No shown to the customer. The Record type makes the
 * compiler demand an entry for each enum member. The answers must stay distinct, since
 * useFinancialSituation also reads the map backwards and would take the first match.
 */
export const financialSituationToLiquidityMap: Record<
  InvestmentFinancialSituationCashNeeds,
  InvestmentAccountOnboardingAnswer
> = { [InvestmentAsAdditionalSource]: Yes, [InvestmentAsMainSource]: No };

export function useFinancialSituation(onboardedData?: OnboardedData) {
  const t = useTranslation();
  const form = useSavedForm(onboardedData);
  const saved = (onboardedData ?? form)?.personalFinancialInformation?.financialSituationCashNeeds;
  const [chosen, setAnswer] = useState<InvestmentAccountOnboardingAnswer>();
  // The customer's choice comes before the saved need, which is first translated to Yes or No.
  // With nothing saved and nothing chosen there is no answer.
  const answer = chosen ?? (saved && financialSituationToLiquidityMap[saved]);
  const { selectedOption } = useLiquidityVersionedTranslation(answer);
  // Turns the answer back into the enum value. A saved InvestmentAsMainSource gives No and comes
  // back as itself; choosing Yes then gives InvestmentAsAdditionalSource. Without an answer no
  // entry matches and the result is undefined.
  const cashNeeds = Object.values(InvestmentFinancialSituationCashNeeds).find(
    (needs) => financialSituationToLiquidityMap[needs] === answer,
  );
  // The display text is empty without an answer. An answer for which no option is found shows the
  // text for unknown instead.
  return {
    answer,
    setAnswer,
    answerDisplay: answer ? (selectedOption?.title ?? t('investments.unknown')) : '',
    cashNeeds,
  };
}

/**
 * Option keys are strings, so the boolean is carried as text. Callers must compare with 'true',
 * because 'false' is truthy as well.
 */
type YesOrNo = 'true' | 'false';

export function useEmploymentDetails(onboardedData?: OnboardedData) {
  const t = useTranslation();
  const form = useSavedForm(onboardedData);
  const isSFCRegisteredInstitutionOptions: QuestionOption<YesOrNo>[] = [
    { title: t('common.cta.yes'), key: 'true' },
    { title: t('common.cta.no'), key: 'false' },
  ];
  // `??` lets a saved `false` stand, where `||` would pass over it. The form is undefined when
  // account data was given, so that data is then used.
  const saved =
    form?.sfcRegisteredEmployerOrLicensedInstitution ?? onboardedData?.isSfcRegisteredEmployerOrLicensedInstitution;
  // `== null` covers both null and undefined, which preselect nothing. A saved `false` becomes the
  // key 'false' and selects No.
  const [isSFCRegisteredInstitution, setIsSFCRegisteredInstitution] = useSelection<YesOrNo>(
    isSFCRegisteredInstitutionOptions,
    saved == null ? undefined : saved ? 'true' : 'false',
  );
  return { isSFCRegisteredInstitution, setIsSFCRegisteredInstitution, isSFCRegisteredInstitutionOptions };
}

export function useCustomerPersonalDetails() {
  const t = useTranslation();
  const { data } = useGetCustomerQuery();
  const customer = data?.customer;
  const nameOf = useCountryName();

  const nationalites = customer?.nationalities ?? [];
  // Entries lacking a tax id or a country are dropped, as flatMap adds nothing for an empty list.
  // Of two entries, one without a tax id, a single one remains. The display list below is built
  // from this result and keeps its order.
  const taxJurisdictions = (customer?.taxInfo ?? []).flatMap(({ taxId, country }) =>
    taxId && country ? [{ tin: taxId, countryCode: country }] : [],
  );
  const usStatus = customer?.usCitizenOrGreenCardHolder;
  // A missing status also picks the second key, but the text is not used then: the null check
  // below yields an empty string.
  const usStatusKey = usStatus
    ? 'investments.onboarding.confirmation.nationalitiesAndTaxInfo.isUsCitizen'
    : 'investments.onboarding.confirmation.nationalitiesAndTaxInfo.isNotUsCitizen';

  return {
    personalInformation: {
      mailingAddress: customer?.mailingAddress?.fullAddress ?? '',
      residentialAddress: customer?.residentialAddress?.fullAddress ?? '',
      nationalites,
      isUsCitizen: usStatus == null ? '' : t(usStatusKey),
    },
    taxJurisdictions,
    nationalitiesDisplay: nationalites.map(nameOf),
    taxJurisdictionsDisplay: taxJurisdictions.map(({ countryCode, tin }) => `${nameOf(countryCode)} / ${tin}`),
  };
}
