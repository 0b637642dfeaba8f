/*
 * Has the customer check both addresses, as suggested or as on record, and confirm them. The outer
 * component loads the data and holds on to the store entry that is to be confirmed; the inner one
 * shows the addresses, opens an edit screen for either and sends the confirmation once the box is
 * ticked. The edit screens read the suggestions from the cache, so this query has to run before
 * they open.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { setPersonalDetailsConfirmationAddressCleansing } from '#/domain/customer/customerSlice';
import { personalDetailsAddressCleansingSelector } from '#/domain/customer/selectors';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { sendConfirmation } from '../details/detailsActions';
import { ADDRESS_FIELDS } from './AddressEdit';
import type { GetCleansedAddressActionsQuery } from './address.generated';
import { useGetCleansedAddressActionsQuery } from './address.generated';
import { checkIsLowScore, suggestionFor } from './cleansedAddresses';

export function StructuredAddressMigration() {
  // The option makes a refetch report loading again. On return from an edit the wheel then
  // replaces the content, and the inner component mounts anew with its box unticked, so changed
  // addresses need a fresh confirmation.
  const query = useGetCleansedAddressActionsQuery({ notifyOnNetworkStatusChange: true });
  const entry = useTypedSelector(personalDetailsAddressCleansingSelector);
  // The entry is gone a moment before this screen is.
  const personalDetails = useLastShown(entry !== null, entry);
  // The rejection is dropped here because the same failure arrives as query.error and is shown
  // below.
  useRefetchOnReturn(() => query.refetch().catch(() => {}));

  if (query.loading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  // Without an entry there is no id to confirm, so that case shows the error even when the query
  // has succeeded.
  if (query.error || !query.data || !personalDetails)
    return <FullscreenError withNavbar leftButtonType="close" refetch={() => query.refetch()} />;
  return <StructuredAddressMigrationComponent {...query.data} personalDetails={personalDetails} />;
}

type Props = GetCleansedAddressActionsQuery & { personalDetails: { id: string } };

function StructuredAddressMigrationComponent({ cleansedAddressActions: actions, customer, personalDetails }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const [isCorrect, setIsCorrect] = useState(false);
  // While the confirmation is out, isSubmitting disables the close button and puts the confirm
  // button into its loading state.
  const { submit, isSubmitting } = useSubmitOnce(sendConfirmation);
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const menuItems = useStandardMenuItems({
    primaryTags: [FaqMainTags.SECURITY],
    relatedTags: [FaqMainTags.OTHER],
    navAnimation: NavigationAnimation.FromBottom,
  });

  async function complete() {
    // Anything thrown here skips the steps below, so the entry stays in the store and the screen
    // stays open.
    await submit(personalDetails);
    runInFront(() => {
      // Goes back before the entry is cleared. The screen may still render during the transition,
      // and useLastShown then supplies the entry it had, so no error flashes up.
      NavigationService.goBack();
      dispatch(setPersonalDetailsConfirmationAddressCleansing(null));
      dispatch(showSnackbar({ message: t('settings.addressMigration.done') }));
    });
  }

  // A suggestion wins over the address on record: with B suggested and A on record, B is shown.
  // The fallback works on the whole address, so a suggestion without a fullAddress gives the
  // missing text and not the record.
  const addressOf = (kind: keyof typeof ADDRESS_FIELDS) =>
    (suggestionFor(actions, kind) ?? customer[ADDRESS_FIELDS[kind]])?.fullAddress;

  // The description looks at both kinds together. With a suggestion for the mailing address alone
  // it speaks of suggested addresses, while the residential box still shows the one on record.
  return (
    <SettingsPage
      leftComponent={{ ...CloseButtonProps, isDisabled: isSubmitting }}
      rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}
      footer={{
        primaryBtn: {
          label: t('common.cta.confirm'),
          isDisabled: !isCorrect,
          isLoading: isSubmitting,
          onPress: complete,
        },
      }}
    >
      <PageHeading
        title={t('settings.addressMigration.title')}
        description={t(
          checkIsLowScore(actions) ? 'settings.addressMigration.lowScore' : 'settings.addressMigration.suggested',
        )}
      />
      <AddressBox
        title={t('settings.address.RESIDENTIAL.title')}
        address={addressOf('RESIDENTIAL')}
        route={Routes.StructuredAddressEdit}
      />
      <AddressBox
        title={t('settings.address.MAILING.title')}
        address={addressOf('MAILING')}
        route={Routes.StructuredAddressEditMailing}
      />
      <Checkbox
        text={t('settings.addressMigration.checkbox')}
        checked={isCorrect}
        onChange={setIsCorrect}
        containerStyle={styles.checkbox}
      />
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </SettingsPage>
  );
}

type BoxProps = {
  title: string;
  /**
   * Null and undefined both show the missing text; an empty string would be shown as it is.
   */
  address: string | null | undefined;
  /**
   * Limited to the two edit screens that open without params, since each of them sets its own
   * kind.
   */
  route: 'StructuredAddressEdit' | 'StructuredAddressEditMailing';
};

function AddressBox({ title, address, route }: BoxProps) {
  const t = useTranslation();

  // Both boxes have the same edit label, so the group carries the title to tell screen readers
  // which address the button belongs to.
  return (
    <SettingsCard title={title}>
      <View role="group" aria-label={title} style={styles.box}>
        <View style={styles.address}>
          <Text type="BodyMediumBlack">{address ?? t('settings.personalDetails.missing')}</Text>
        </View>
        <PressableOpacity onPress={() => NavigationService.navigateWithParams(route)} rootStyle={styles.edit}>
          <Text type="Label1MediumBrand">{t('common.cta.edit')}</Text>
        </PressableOpacity>
      </View>
    </SettingsCard>
  );
}

/**
 * The address and the edit button share the row three to one, so a long address wraps and does not
 * push the button out.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', padding: Spacings.M },
  address: { flex: 3 },
  edit: { flex: 1, alignItems: 'flex-end' },
  checkbox: { paddingHorizontal: Spacings.XS },
});
