import { useEffect } from 'react';
import { useCustomerOccupationDescription } from '#/components/occupation/useCustomerOccupationDescription';
import { useOccupationCheckHelpers } from '#/components/occupation/useOccupationCheckHelpers';
import { CardNamePreferences, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { useCountryCodeToCountryMap } from '#/core/referenceData/countries';
import { languageMap } from '#/core/referenceData/languageOptions';
import { useTypedSelector } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts/defineTexts';
import { useLocale } from '#/core/texts/useLocale';
import { useLocaleForCountryList } from '#/core/texts/useLocaleForCountryList';
import { useTranslation } from '#/core/texts/useTranslation';
import { chosenPurposes } from '../accountUse/purposes';
import { type Applicant, useApplicant } from '../frame/withAnswers';
import { isDescribed } from '../income/incomeSources';
import { allowedChannels } from '../preferences/marketingChannels';
import { nameOnCard } from '../preferences/nameOnCard';
import { lacksTaxResidency } from '../tax/countriesToDeclare';
import type { updateScreens } from '../updateScreens';
import { useParseCustomerPlaceOfBirth } from './useParseCustomerPlaceOfBirth';
import '../accountType/texts';
import '../accountUse/texts';
import '../income/texts';
import '../preferences/texts';
import '../tax/texts';
import './texts';

type AnswerSection = {
  id: string;
  title: string;
  /** A value may have several lines. */
  rows: { label: string; value: string }[];
  editRoute: keyof typeof updateScreens;
  /** An edit that was left half-way can leave a question open, and the bank then refuses the application. */
  isAnswered: boolean;
};

type Row = [label: TextKey, value: string | readonly string[] | null | undefined];

/** The applicant's answers as the review shows them, each section with the screen that changes it. */
export function useAnswerSections() {
  const { applicant, ...status } = useApplicant();
  const t = useTranslation();
  const locale = useLocale();
  const countryNames = useCountryCodeToCountryMap(useLocaleForCountryList(true));
  const isLoan = useTypedSelector((state) => state.onboarding.journeyType === OnboardingJourneyType.Loan);
  const birthplace = useParseCustomerPlaceOfBirth(applicant?.countryOfBirth, applicant?.placeOfBirth);
  const { getOccupationDescription } = useCustomerOccupationDescription(applicant?.occupation);
  const { checkIfSourceOfIncomeIsRequired } = useOccupationCheckHelpers(applicant?.idIssuingCountry ?? '');

  useEffect(() => {
    // So that no edit waits for its code. If this fails, the route loads it as any other.
    import('../updateScreens').catch(() => undefined);
  }, []);

  function section(editRoute: AnswerSection['editRoute'], title: TextKey, ...given: Row[]): AnswerSection {
    const values = given.map(([, value]) => [value].flat().join('\n'));
    return {
      id: editRoute,
      title: t(title),
      rows: given.map(([label], index) => ({
        label: t(label),
        value: values[index] || t('onboarding.review.unanswered'),
      })),
      editRoute,
      isAnswered: values.every(Boolean),
    };
  }

  function personalSections(customer: Applicant) {
    const { preferences, onboardingAnswers, usCitizenOrGreenCardHolder: isUsPerson } = customer;
    const nameOf = (code: string) => countryNames[code] ?? code;
    const order = preferences.cardNamePreference ?? CardNamePreferences.SurnameFirst;
    const mailing = onboardingAnswers.isMailingSameAsResidential
      ? t('onboarding.review.mailingAddress.same')
      : customer.mailingAddress?.fullAddress;

    return [
      section('UpdateCardNamePreference', 'onboarding.review.card', [
        'onboarding.review.card.name',
        nameOnCard(customer, order),
      ]),
      section('UpdateResidentialAddress', 'onboarding.review.residentialAddress', [
        'onboarding.review.address',
        customer.residentialAddress?.fullAddress,
      ]),
      section('UpdateMailingAddress', 'onboarding.review.mailingAddress', ['onboarding.review.address', mailing]),
      section(
        'UpdateNationalitiesTaxInfo',
        'onboarding.nationalitiesTax.title',
        ['onboarding.review.birthplace', birthplace],
        ['onboarding.review.nationalities', customer.nationalities.map(nameOf)],
        ['onboarding.review.usPerson', isUsPerson === null ? null : t(isUsPerson ? 'common.cta.yes' : 'common.cta.no')],
        [
          'onboarding.review.taxResidency',
          lacksTaxResidency(customer)
            ? null
            : customer.taxInfo.map(({ country, taxId }) => [nameOf(country), taxId].filter(Boolean).join(' · ')),
        ],
      ),
      section('UpdateOccupation', 'onboarding.review.occupation', [
        'onboarding.review.occupation.label',
        getOccupationDescription(),
      ]),
    ];
  }

  function moneySections({ onboardingAnswers: answers, occupation }: Applicant) {
    const { accountPurpose, anticipatedLevelOfTransaction: level, sourcesOfFund, sourcesOfIncome } = answers;
    const income = sourcesOfIncome?.every((source) => isDescribed(source, answers)) ? sourcesOfIncome : [];
    const purposes = chosenPurposes(accountPurpose).map((key) =>
      key === 'others' ? (accountPurpose?.others ?? '') : t(`onboarding.accountPurpose.${key}`),
    );

    return [
      checkIfSourceOfIncomeIsRequired(occupation?.status) &&
        section('UpdateSourceOfIncome', 'onboarding.review.sourceOfIncome', [
          'onboarding.review.sources',
          income.map((source) => t(`onboarding.sourceOfIncome.${source}`)),
        ]),
      section('UpdateSourceOfFund', 'onboarding.review.sourceOfFund', [
        'onboarding.review.sources',
        sourcesOfFund?.map((source) => t(`onboarding.sourceOfFund.${source}`)),
      ]),
      section('UpdateAccountPurpose', 'onboarding.review.purpose', ['onboarding.review.purpose.label', purposes]),
      section(
        'UpdateAnticipatedTransaction',
        'onboarding.review.transactions',
        ['onboarding.anticipatedTransaction.amount', level && t(`onboarding.amountRange.${level.amountRange}`)],
        ['onboarding.anticipatedTransaction.volume', level && t(`onboarding.volumeRange.${level.volumeRange}`)],
      ),
    ];
  }

  function sectionsOf(customer: Applicant): AnswerSection[] {
    const product = t(`onboarding.selectProduct.${customer.creditConsent ? 'credit' : 'bank'}.title`);
    const channels = allowedChannels(customer.preferences.marketingConsents).map((channel) =>
      t(`onboarding.marketingUpdate.${channel}`),
    );

    return [
      // A loan is drawn on the credit line, so its applicant has no choice of product.
      !isLoan &&
        section('UpdateAccountType', 'onboarding.review.product', ['onboarding.review.product.label', product]),
      ...personalSections(customer),
      ...moneySections(customer),
      section('UpdateMarketingConsent', 'onboarding.review.marketing', [
        'onboarding.review.marketing.label',
        channels.length > 0 ? channels : t('onboarding.review.none'),
      ]),
      section('UpdateAppSettings', 'onboarding.appSettings.title', [
        'onboarding.review.language.label',
        languageMap[locale],
      ]),
    ].filter((listed) => listed !== false);
  }

  const sections = applicant ? sectionsOf(applicant) : [];
  return { ...status, sections, isComplete: applicant !== undefined && sections.every(({ isAnswered }) => isAnswered) };
}
