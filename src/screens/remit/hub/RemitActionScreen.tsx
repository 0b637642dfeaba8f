/*
 * Puts the remittance hub together: the entry options on top, then the saved recipients, the saved
 * instructions and the banners. Both lists are fetched here and not inside their cards, because
 * `CardsInTurn` has to know when each has settled. Presses that start a payment or an instruction
 * go through one `gate`, whose loading state and modals are rendered at the end of the page.
 * Without those two the gate could not show the customer that it is busy or what it asks.
 */
import './texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { Tagger } from '#/core/analytics/Tagger';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CrossSellBannerLocation, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { Spacings } from '#/designKit/theme/Spacings';
import { CampaignBanner } from '#/domain/content/banners/CampaignBanner';
import { ImageBanner } from '#/domain/payments/transfers/ImageBanner';
import { useFpsStatusColor } from '#/domain/payments/transfers/rail/useFpsStatusColor';
import { CrossBorderSteps } from '#/domain/remit/crossBorder/CrossBorderSteps';
import { useEnterRemitFlowValidation } from '#/domain/remit/gate/useEnterRemitFlowValidation';
import { REMITTANCE_TO_CHINA_ALIPAY, RemitAttributes, remitTaggings } from '#/domain/remit/remitTaggings';
import { InstructionsModule, useSavedInstructions } from './InstructionsModule';
import { RemitDrawerOptionKey, RemitEntry } from './RemitEntry';
import { SavedRecipientList, useSavedRecipients } from './SavedRecipientList';

export function RemitActionScreen() {
  const t = useTranslation();
  const gate = useEnterRemitFlowValidation();
  const fpsStatusColor = useFpsStatusColor();
  const recipients = useSavedRecipients();
  const instructions = useSavedInstructions();
  const canSchedule = useIsCustomerFeatureFlagEnabled('enable_recurring_remit');

  function onPressRemitOption(key: RemitDrawerOptionKey) {
    // Tracked before the gate is entered, so a customer whom the gate holds back is counted as
    // well.
    Tagger.track(remitTaggings.REMT_VIEW_ORDER_FORM, { [RemitAttributes.OrderFormType]: key });
    // There are two keys, so whatever is not `ONCE` is a recurring payment. `void` marks the
    // promise as one that is not waited for.
    void (key === RemitDrawerOptionKey.ONCE ? gate.enterRemitFlow() : gate.enterInstructionFlow());
  }

  function onPressFpsCnyOption(step: CrossBorderSteps) {
    // `CHOOSE_PAYEE_PHONE` and `CHOOSE_PAYEE_BANK` enter the cross-border flow and return here.
    // `CHOOSE_PAYEE_ALIPAY` goes on to the ordinary remittance flow, with CNY as its currency, and
    // is the only one of the three tracked in this function.
    if (step !== CrossBorderSteps.CHOOSE_PAYEE_ALIPAY) return void gate.enterCrossBorderFlow(step, fpsStatusColor);
    Tagger.track(remitTaggings.REMT_LAND_ON_TRANSFER_HUB, { [RemitAttributes.EntryPoint]: REMITTANCE_TO_CHINA_ALIPAY });
    void gate.enterRemitFlow(CurrencyCode.CNY);
  }

  // Handed to `CardsInTurn` as its footer and not placed beside it, so that it controls where and
  // when the banners appear.
  const banners = (
    <View style={styles.banners}>
      <ImageBanner
        title={t('remit.hub.exclusiveFee.title')}
        description={t('remit.hub.exclusiveFee.description')}
        imageType="promotions"
      />
      <CampaignBanner location={CrossSellBannerLocation.Remittance} />
    </View>
  );

  // The overlay and the modals stand outside the `ScrollView`, so they do not scroll away with the
  // cards.
  return (
    <GroundPage title={t('remit.hub.title')}>
      <ScrollView contentContainerStyle={styles.page}>
        <RemitEntry
          canSchedule={canSchedule}
          onPressRemitOption={onPressRemitOption}
          onPressFpsCnyOption={onPressFpsCnyOption}
        />
        <CardsInTurn footer={banners}>
          <Turn isSettled={recipients.isSettled}>
            <SavedRecipientList saved={recipients} />
          </Turn>
          <Turn isSettled={instructions.isSettled}>
            <InstructionsModule
              saved={instructions}
              canSchedule={canSchedule}
              onPressNavigateRecurringRemit={gate.enterInstructionFlow}
            />
          </Turn>
        </CardsInTurn>
      </ScrollView>
      <FullScreenLoadingOverlay isVisible={gate.isLoading} />
      {gate.modals}
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacings.L, paddingHorizontal: Spacings.L, paddingTop: Spacings.S, paddingBottom: Spacings.XXL },
  banners: { gap: Spacings.M },
});
