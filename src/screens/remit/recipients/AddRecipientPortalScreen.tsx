/*
 * Lets the customer choose between an overseas and a mainland recipient and sends them to the
 * matching form. Both tiles pass the lock check first. The overseas tile then opens a currency
 * picker, whose choice becomes the form's fixed currency, while the mainland tile hands over to
 * the add-payee hook, which is given the navigation to run. Either form replaces this screen, so
 * going back from it does not return here.
 */
import '../hub/texts';
import { OptionTile } from '../hub/OptionTile';
import './texts';
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageNote } from '#/components/groundPage/PageNote';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useAddPayeeMenu } from '#/domain/payments/payees/edit/useAddPayeeMenu';
import { mapAvailableRemitCurrencies } from '#/domain/remit/remitCurrencies';
import { useRemitCurrencyFeatureFlags } from '#/domain/remit/useRemitCurrencyFeatureFlags';
import { CurrencyPicker } from './CurrencyPicker';
import { usePayeeLockNotice } from './usePayeeLockNotice';

/**
 * The two identifier types match the list given to useAddPayeeMenu below. A further one has to be
 * added in both places.
 */
const addMainlandPayee = (identifierType: 'PHONE' | 'BANK') =>
  NavigationService.replace(Routes.AddCrossBorderContact, { identifierType });

export function AddRecipientPortalScreen() {
  const t = useTranslation();
  const currencies = useIsVisible();
  const { To } = useRemitCurrencyFeatureFlags();
  // A falsy answer from checkUnlocked ends the press there, before a picker or menu opens. The
  // notice is an element, so it must stay in the tree below to be seen.
  const { checkUnlocked, lockNotice } = usePayeeLockNotice();
  const { addPayeeMenu, onPressAddPayee } = useAddPayeeMenu(['PHONE', 'BANK'], addMainlandPayee);

  // Passes no lastInputType, so the form leaves the flow when done and does not go to an amount
  // screen. It passes no quote id either, so the form asks for a sample quote of its own.
  const openForm = (fixedCurrency: CurrencyCode) =>
    NavigationService.replace(Routes.RemitStack, {
      screen: 'AddRemitRecipient',
      params: { fixedCurrency, isEditMode: false, isRecurringMode: false },
    });

  return (
    <GroundPage>
      <ScrollView contentContainerStyle={styles.page}>
        <Illustration imageType="noPayee" style={styles.picture} />
        <Text type="H2MediumBlack" role="heading" textAlign="center">
          {t('remit.portal.title')}
        </Text>
        <View style={styles.tiles}>
          <OptionTile
            icon="Remit"
            title={t('remit.hub.overseas')}
            description={t('remit.portal.overseas')}
            onPress={() => checkUnlocked() && currencies.show()}
          />
          <OptionTile
            icon="bankTransfer"
            title={t('remit.hub.mainland')}
            description={t('remit.portal.mainland')}
            onPress={() => checkUnlocked() && onPressAddPayee()}
          />
        </View>
        <PageNote isVisible description={t('remit.portal.warning')} />
      </ScrollView>
      <CurrencyPicker
        title={t('remit.field.sendIn')}
        isVisible={currencies.isVisible}
        hide={currencies.hide}
        currencies={mapAvailableRemitCurrencies(To)}
        onPress={openForm}
      />
      {addPayeeMenu}
      {lockNotice}
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacings.L, padding: Spacings.L },
  picture: { alignSelf: 'center' },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
});
