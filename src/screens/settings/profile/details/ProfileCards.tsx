import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useCustomerOccupationDescription } from '#/components/occupation/useCustomerOccupationDescription';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { joinFacts } from '#/components/strings/joinFacts';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { NavigationService } from '#/core/navigation/NavigationService';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatPhone } from '#/domain/customer/profile/Contact';
import { useCountryName } from '#/domain/customer/profile/useCountryName';
import type { PersonalDetails } from './WithPersonalDetails';

/** The profile as the bank holds it. Each row leads to its edit. */
export function ProfileCards({ customer }: { customer: PersonalDetails }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const dates = useDayjsi18n();
  const countryName = useCountryName();
  const join = useJoinedNames();
  const occupation = useCustomerOccupationDescription(customer.occupation).getOccupationDescriptionLines();
  const { phoneNumber, usCitizenOrGreenCardHolder: isUsPerson } = customer;
  const shown = (value: string | null | undefined) => value || t('settings.personalDetails.missing');

  async function navigateToOccupation() {
    NavigationService.navigateWithParams(Routes.EditOccupation);
    await dispatch(performTmxProfiling());
  }

  return (
    <>
      <SettingsCard>
        <SettingsRow
          icon="idCard"
          title={t('settings.personalDetails.name')}
          value={[customer.fullName, customer.chineseName].join(' ').trim()}
        />
        <SettingsRow
          icon="date"
          title={t('settings.personalDetails.dateOfBirth')}
          value={dates.getLocalisedFormat('dayMonthYear', customer.dateOfBirth)}
        />
        <SettingsRow
          icon="user"
          title={t('settings.nickname.title')}
          value={shown(customer.nickname)}
          onPress={opening(Routes.EditNickname)}
        />
      </SettingsCard>
      <SettingsCard title={t('settings.personalDetails.section.contact')}>
        <SettingsRow
          icon="mobile"
          title={t('settings.personalDetails.phoneNumber')}
          value={shown(phoneNumber && formatPhone(phoneNumber))}
          onPress={opening(Routes.EditPhoneNumberStack)}
        />
        <SettingsRow
          icon="email"
          title={t('settings.personalDetails.email')}
          value={customer.email}
          onPress={opening(Routes.EditEmailStack)}
        />
        <SettingsRow
          icon="home"
          title={t('settings.address.RESIDENTIAL.title')}
          value={shown(customer.residentialAddress?.fullAddress)}
          onPress={opening(Routes.EditResidentialAddress)}
        />
        <SettingsRow
          icon="location"
          title={t('settings.address.MAILING.title')}
          value={shown(customer.mailingAddress?.fullAddress)}
          onPress={opening(Routes.EditMailingAddress)}
        />
      </SettingsCard>
      <SettingsCard title={t('settings.personalDetails.section.workAndTax')}>
        <SettingsRow
          icon="salary"
          title={t('settings.occupation.title')}
          value={shown(joinFacts(occupation))}
          onPress={navigateToOccupation}
        />
        <SettingsRow
          icon="language"
          title={t('settings.nationality.title')}
          value={shown(join(customer.nationalities.map(countryName)))}
          onPress={opening(Routes.EditNationality)}
        />
        <SettingsRow
          icon="governmentTransfer"
          title={t('settings.tax.title')}
          value={shown(join(customer.taxInfo.map(({ country }) => countryName(country))))}
          onPress={opening(Routes.EditTaxUpdateStack)}
        />
        <SettingsRow
          icon="star"
          title={t('settings.greenCard.title')}
          value={shown(isUsPerson === null ? null : t(isUsPerson ? 'common.cta.yes' : 'common.cta.no'))}
          onPress={opening(Routes.EditGreenCard)}
        />
      </SettingsCard>
    </>
  );
}
