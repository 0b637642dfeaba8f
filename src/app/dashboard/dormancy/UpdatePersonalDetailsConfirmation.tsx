/*
 * Has the customer check their personal details before a dormant account is reactivated. The page
 * loads the details, shows them as cards, and confirms through a thunk that reports its progress
 * in the customer slice. A phone number is required: without one the button is disabled and a
 * yellow note leads to adding it. The page has no back control in its header, and offers logging
 * out as the other way to leave.
 */
import './texts';
import '#/screens/settings/profile/texts';
import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { PageNote } from '#/components/groundPage/PageNote';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { ProfileCards } from '#/screens/settings/profile/details/ProfileCards';
import { useRecentPhoneNumberChange } from '#/screens/settings/profile/details/phoneNumberNotice';
import type { PersonalDetails } from '#/screens/settings/profile/details/WithPersonalDetails';
import { WithPersonalDetails } from '#/screens/settings/profile/details/WithPersonalDetails';
import { navigateToEditPhoneNumber } from '#/screens/settings/profile/navigateToEditPhoneNumber';
import { confirmPersonalDetails } from './confirmPersonalDetails';

export function UpdatePersonalDetailsConfirmation() {
  return <WithPersonalDetails>{(customer) => <Confirmation customer={customer} />}</WithPersonalDetails>;
}

/**
 * Separate from the page, so that its hooks run once the details are loaded and `customer` is
 * present.
 */
function Confirmation({ customer }: { customer: PersonalDetails }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const logOut = useLogOutButton();
  // This flag lives in the store, not in the component: `confirmPersonalDetails` sets it before
  // sending and clears it afterwards.
  const isLoading = useTypedSelector((state) => state.customer.isLoadingApi);
  // An empty number counts as missing, just like null or undefined.
  const isPhoneNumberAssigned = Boolean(customer.phoneNumber?.number);
  useBackHandler();

  return (
    <SettingsPage
      leftComponent={false}
      title={t('dashboard.dormancy.confirm.title')}
      footer={{
        primaryBtn: {
          label: t('dashboard.dormancy.confirm.cta'),
          isDisabled: !isPhoneNumberAssigned,
          isLoading,
          // The thunk gets `runInFront` as an argument because it can't call hooks itself.
          onPress: () => dispatch(confirmPersonalDetails(runInFront)),
        },
        tertiaryBtn: logOut,
      }}
    >
      <Text type="Label1LightGrey700">{t('dashboard.dormancy.confirm.description')}</Text>
      <PhoneNumberInsightBox isPhoneNumberAssigned={isPhoneNumberAssigned} isDisabled={isLoading} />
      <ProfileCards customer={customer} />
    </SettingsPage>
  );
}

/**
 * Shows one note at most. A missing number takes precedence over a recent change, and with neither
 * the box renders nothing.
 */
function PhoneNumberInsightBox({
  isPhoneNumberAssigned,
  isDisabled,
}: {
  isPhoneNumberAssigned: boolean;
  /**
   * True while a confirmation is being sent, so the customer can't go off to change the number in
   * the middle of it.
   */
  isDisabled: boolean;
}) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const updatedTime = useRecentPhoneNumberChange();

  // Navigation comes first, so the customer does not wait for the device profiling before the
  // phone number page opens.
  async function addPhoneNumber() {
    navigateToEditPhoneNumber({ open: NavigationService.navigateWithParams }, Routes.UpdatePersonalDetailsConfirmation);
    await dispatch(performTmxProfiling());
  }

  if (!isPhoneNumberAssigned) {
    return (
      <PageNote
        isVisible
        type="yellow"
        title={t('settings.confirmPersonalDetailsConfirmation.missingPhoneToolbox.title')}
        description={t('settings.confirmPersonalDetailsConfirmation.missingPhoneToolbox.description')}
        primaryBtn={{ label: t('dashboard.dormancy.addPhoneNumber'), isDisabled, onPress: addPhoneNumber }}
      />
    );
  }

  // The time of the change doubles as the condition: with no recent change it is falsy, and no
  // note appears.
  return updatedTime ? (
    <PageNote
      isVisible
      title={t('settings.confirmPersonalDetailsConfirmation.phoneUpdatedToolbox.title', { updatedTime })}
      description={t('settings.confirmPersonalDetailsConfirmation.phoneUpdatedToolbox.description')}
    />
  ) : null;
}
