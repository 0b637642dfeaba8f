/*
 * Builds the rows of the travel confirmation: the policy, the contact details and the insured
 * people, each from its own hook because the texts and dates depend on the language. The hooks
 * return row data, and ConfirmTravelPolicyDrawer decides where each section appears. A heading is
 * not a row of its own but the topComponent of a row in its section.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDateRange } from '#/components/dates/formatDateRange';
import type { DateValue } from '#/components/dates/hongKongTime';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { KeyItemHeader } from '../../common/KeyItemHeader';
import { givenRows } from '../../common/purchase/givenRows';
import { formatIdNumber, type Traveler } from '../travelers/Traveler';
import { getAgeGroupDisplayName, TravelIdType } from '../travelers/TravelerAgeGroup';
import './texts';

/**
 * Only the handler is required: the account holder may not be loaded yet, and a trip can lose its
 * dates.
 */
type PolicyInfo = {
  planName?: string;
  startDate?: DateValue;
  endDate?: DateValue;
  policyHolderName?: string;
  onPressPlanName: () => void;
};

export function usePolicyInfoKeyValueItems({
  planName,
  startDate,
  endDate,
  policyHolderName,
  onPressPlanName,
}: PolicyInfo) {
  const t = useTranslation();
  const locale = useLocale();
  // The period needs both dates; with either one missing its value is undefined. Missing values
  // are handed to givenRows as they are.
  return givenRows(
    {
      keyTitle: t('insurance.travel.confirmPolicyDrawer.key.plan'),
      value: planName,
      hasLabelIcon: true,
      labelIconName: 'moreInfo',
      onLabelIconPress: onPressPlanName,
    },
    {
      keyTitle: t('insurance.travel.confirmPolicyDrawer.key.coveragePeriod'),
      value: startDate && endDate && formatDateRange(startDate, endDate, locale),
    },
    { keyTitle: t('insurance.travel.confirmPolicyDrawer.key.policyHolderName'), value: policyHolderName },
  );
}

/**
 * null and undefined both mean that there is no phone number.
 */
type PersonalDetails = { emailAddress?: string; phoneNumber?: { countryCode: string; number: string } | null };

export function usePersonalDetailsSection({ emailAddress, phoneNumber }: PersonalDetails) {
  const t = useTranslation();
  return givenRows(
    {
      topComponent: <KeyItemHeader title={t('insurance.travel.confirmPolicyDrawer.personalDetails.header')} />,
      keyTitle: t('insurance.travel.confirmPolicyDrawer.key.email'),
      value: emailAddress,
    },
    {
      keyTitle: t('insurance.travel.confirmPolicyDrawer.key.phoneNumber'),
      value: phoneNumber && formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number),
    },
  );
}

/**
 * Gives three rows for each traveller, so two travellers make six. Unlike the other sections it
 * doesn't use givenRows but puts an empty text for a missing name, document or date of birth. The
 * age group is lowercased because it stands inside the heading 'Insured {ageGroup}'.
 */
export function useTravelerDetailsSection(travelers: readonly Traveler[]): KeyValueItemType[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // The heading sits on the name row, the first of the three, and so parts one traveller from the
  // next. multipleLines is added at the end to save repeating it in each row.
  return travelers
    .flatMap(({ fullName = '', ageGroup, personalId, dateOfBirth }) => [
      {
        topComponent: (
          <KeyItemHeader
            title={t('insurance.travel.confirmPolicyDrawer.insuredPerson.header', {
              ageGroup: getAgeGroupDisplayName({ t, ageGroup })?.toLowerCase() ?? '',
            })}
          />
        ),
        keyTitle: t('insurance.travel.confirmPolicyDrawer.key.fullName'),
        value: fullName,
      },
      {
        keyTitle: t(
          personalId?.idType === TravelIdType.HKID
            ? 'insurance.travel.confirmPolicyDrawer.key.hkid'
            : 'insurance.travel.confirmPolicyDrawer.key.passport',
        ),
        value: personalId ? formatIdNumber(personalId) : '',
      },
      {
        keyTitle: t('insurance.travel.confirmPolicyDrawer.key.dob'),
        value: dateOfBirth ? dates.getLocalisedFormat('dayMonthYear', dateOfBirth) : '',
      },
    ])
    .map((row) => ({ ...row, multipleLines: true }));
}
