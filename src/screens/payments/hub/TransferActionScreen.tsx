/*
 * Puts the payments hub together from modules that load their own data. The screen itself holds
 * what they share: whether the customer is registered for FPS, whether a payment is being opened,
 * and which contact was removed last. `isComplete` decides when the skeletons give way to the
 * modules, and an answer that comes later is placed where it doesn't push others away. Quick
 * actions and frequent contacts both lead into `usePayContact`, whose `modals` are rendered here.
 */
import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useFPSRegistered } from '#/domain/payments/fps/useFPSRegistered';
import { usePayContact } from '#/domain/payments/payees/usePayContact';
import { usePlannedTransfers } from '#/domain/remit/instructions/usePlannedTransfers';
import { FpsRegistrationCallout } from '../fps/offer/FpsRegistrationCallout';
import { useCheckFpsStatus } from '../transfer/rail/useCheckFpsStatus';
import { FrequentContactsModule } from './FrequentContactsModule';
import { trackQuickAction } from './hubTaggings';
import { LaiseeNavBarIcon } from './LaiseeNavBarIcon';
import { MoreModule } from './MoreModule';
import { PayeesModule } from './PayeesModule';
import { PaymentWithKivCreditInformationDrawer } from './PaymentWithKivCreditInformationDrawer';
import { PlannedTransfersModule } from './PlannedTransfersModule';
import { QUICK_ACTION_HEIGHT, QuickActions } from './QuickActions';
import type { QuickAction } from './quickActionTable';
import { RemovalHint } from './RemovalHint';
import { useIsHubComplete, useIsLate } from './useIsHubComplete';

export function TransferActionScreen() {
  const t = useTranslation();
  const credit = useCheckFpsStatus();
  // `isKnown` tells an unregistered customer from one whose status hasn't arrived. `reload` is
  // handed to each place on this screen that may lead to a registration.
  const { fpsRegistered, isKnown, reload } = useFPSRegistered();
  // The customer may have registered on a page above, such as that of their own code.
  useRefetchOnReturn(reload);
  // Has to come before the two `useIsLate` calls, which compare the arrival of an answer with this
  // moment.
  const isComplete = useIsHubComplete(isKnown);
  const isFpsLate = useIsLate(isKnown, isComplete);
  // Decided here and not in the module, because it chooses between two places for the module in
  // the list.
  const arePlansLate = useIsLate(usePlannedTransfers().transfers !== undefined, isComplete);
  // Depends on the credit check above, which is why contacts count as busy below while
  // `credit.isLoading` is true.
  const { payContact, openStep, offersCredit, isLoading, modals } = usePayContact({
    creditFpsAvailable: credit.isApproved,
    hasCreditAccountOpen: credit.hasCreditAccountOpen,
  });
  // The count makes each removal a new message. Removing two contacts with the same name gives the
  // keys 1 and 2, so the hint is mounted again and its fade starts over.
  const [removed, setRemoved] = useState<{ name: string; count: number }>();

  // Returns the handler for one action, as `QuickActions` calls this while rendering; tracking
  // therefore waits for the press. Actions with an `action` of their own run it with `reload`, and
  // the others open a payment step. `void` marks that its promise isn't awaited.
  const onPressQuickAction = (quickAction: QuickAction) => () => {
    trackQuickAction(quickAction.analyticsEvent);
    if ('action' in quickAction) quickAction.action(reload);
    else void openStep(quickAction.syncStep, quickAction.entryPoint);
  };

  // Quick actions appear once the FPS status is known, or without it when the hub is complete; a
  // late FPS icon then goes last and leaves the others in place. The modules are rendered from the
  // start, hidden behind the skeletons, so their queries can already run. Late planned transfers
  // move below the last module. The FPS callout is told the customer is registered when the status
  // is late, so it doesn't push in between modules already seen.
  return (
    <View style={styles.screen}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('payment.actionHub.title')}
        rightComponent={
          <LaiseeNavBarIcon onPress={() => NavigationService.navigateWithParams(Routes.LaiseeSummaryScreen)} />
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        {isKnown || isComplete ? (
          <QuickActions
            category="TRANSFER"
            showFpsIcon={!fpsRegistered}
            isFpsIconLast={isFpsLate}
            showQRCode
            onPress={onPressQuickAction}
          />
        ) : (
          <Module headerTitle={t('payment.actionHub.quickAction.title')} moduleBodyStyle={styles.quickActions}>
            <RectangleLoadingSkeleton width="100%" height={QUICK_ACTION_HEIGHT} borderRadius="xl" />
          </Module>
        )}
        {!isComplete && (
          <>
            <RectangleLoadingSkeleton width="100%" height={140} borderRadius="xl" />
            <RectangleLoadingSkeleton width="100%" height={320} borderRadius="xl" />
          </>
        )}
        <View style={isComplete ? styles.modules : styles.waiting}>
          <FrequentContactsModule
            isHubComplete={isComplete}
            isPaying={isLoading || credit.isLoading}
            onPay={payContact}
            onRemoved={(name) => setRemoved((last) => ({ name, count: (last?.count ?? 0) + 1 }))}
          />
          {!arePlansLate && <PlannedTransfersModule />}
          <PayeesModule />
          <FpsRegistrationCallout isRegistered={fpsRegistered || isFpsLate} onRegistered={reload} />
          <MoreModule onFpsSettingsClose={reload} />
          {arePlansLate && <PlannedTransfersModule />}
        </View>
      </ScrollView>
      {removed && (
        <RemovalHint key={removed.count} message={t('payment.actionHub.frequent.removed', { name: removed.name })} />
      )}
      {offersCredit && <PaymentWithKivCreditInformationDrawer />}
      {modals}
    </View>
  );
}

/**
 * `waiting` hides the modules without unmounting them, so switching to `modules` keeps their state
 * and loaded data.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: {
    gap: Spacings.XL,
    paddingHorizontal: Spacings.L,
    paddingTop: Spacings.S,
    paddingBottom: Spacings.XXL + Spacings.L,
  },
  quickActions: { padding: 0 },
  modules: { gap: Spacings.XL },
  waiting: { display: 'none' },
});
