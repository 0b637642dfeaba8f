/*
 * Collects the conditions of a price alert for one currency pair, shows them for review and
 * submits them. The kind of alert comes from the route params, while the rate target, the
 * percentage change and the expiry are kept as state here and filled in by the fields below. Each
 * render works out from them either a complete alert or undefined, and the review button is
 * enabled only for a complete one. Opening the review copies that alert into a draft, and
 * confirming submits the draft rather than the form. A finished submission leads to the
 * confirmation page, and a refused one opens the error popup.
 */
import '#/domain/fx/order/texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyIcon } from '#/components/cornerIcon/CurrencyIcon';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import {
  FxPriceAlertDirection,
  FxPriceAlertExpirationType,
  FxPriceAlertReferenceRate,
  FxPriceAlertType,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Card } from '#/designKit/card/Card';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useIsFxMaintenanceEnabled } from '#/domain/fx/exchange/flags';
import { MaintenanceError } from '#/domain/fx/exchange/MaintenanceError';
import { fxTaggings } from '#/domain/fx/fxTaggings';
import { LiveRateInfo } from '../../liveRate/LiveRateInfo';
import { getPairName } from '../../rates/getPairName';
import { createPriceAlert } from '../createPriceAlert';
import { PriceAlertFacts } from '../PriceAlertFacts';
import { PriceAlertTypes } from '../PriceAlertTypes';
import type { RateChange, RateTarget } from './conditionFields';
import { AlertChangeFields, AlertRateField, MAX_PERCENTAGE } from './conditionFields';

const FLAG_SIZE = 48;

/**
 * Turns the form state into the part of the alert that depends on its kind, or undefined while
 * that part is incomplete. With DAY_CHANGE, direction Up and 2.5, the result is a PercentageChange
 * alert against PreviousClose that carries Up and 2.5. CHANGE_PERCENT differs only in measuring
 * from AlertCreation.
 */
function conditionOf(kind: PriceAlertTypes, target: RateTarget | undefined, change: RateChange) {
  // Only targetRate is taken from the target. Its decimalPlaces serves the display and travels
  // beside the alert in the draft, not inside it.
  if (kind === PriceAlertTypes.PRICE_MOVEMENT)
    return target && { priceAlertType: FxPriceAlertType.PriceMovement, targetRate: target.targetRate };
  // An empty field and a zero both stop here, and so does anything above the maximum: 50 passes,
  // 50.01 does not. Past this line the percentage is known to be set, so spreading the change
  // below yields a full condition.
  if (!change.targetPercentageChange || change.targetPercentageChange > MAX_PERCENTAGE) return undefined;
  const referenceRate =
    kind === PriceAlertTypes.CHANGE_PERCENT
      ? FxPriceAlertReferenceRate.AlertCreation
      : FxPriceAlertReferenceRate.PreviousClose;
  return { priceAlertType: FxPriceAlertType.PercentageChange, referenceRate, ...change };
}

export function ForeignExchangePriceAlertTargetScreen({
  route: { params },
}: ScreenProps<'ForeignExchangePriceAlertTarget'>) {
  // The kind is read from the params on each render and not copied into state, because the type
  // page changes it by sending new params back to this page.
  const { buyCurrency, sellCurrency, priceAlertType: kind, popToTopOnComplete, onCompleteFlow } = params;
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const isUnderMaintenance = useIsFxMaintenanceEnabled();
  const review = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Stays undefined until AlertRateField reports a usable rate, and becomes undefined again
  // whenever that field withdraws it.
  const [target, setTarget] = useState<RateTarget>();
  const [change, setChange] = useState<RateChange>({ direction: FxPriceAlertDirection.Up });
  const [expirationType, setExpirationType] = useState<FxPriceAlertExpirationType>(FxPriceAlertExpirationType.Once);

  const pair = { buyCurrency, sellCurrency };
  const condition = conditionOf(kind, target, change);
  // Doubles as the validity check of the form: without a condition there is no alert, and the
  // review button is disabled.
  const alert = condition && { ...pair, ...condition, expirationType };
  // The rate goes on ticking beneath the review, which keeps what the customer asked to see.
  const [draft, setDraft] = useState<{ alert: NonNullable<typeof alert>; decimalPlaces: number }>();

  // Receives draft.alert from the confirm button. The created alert that comes back fills the
  // params of the confirmation page, where null fields become undefined. The number of decimals is
  // not taken from that result but from the draft, with 0 when there is none.
  const submission = useSubmission(createPriceAlert, {
    onDone(created) {
      Tagger.track(fxTaggings.price_alert_completion);
      // The pop has to come before the replace, so that the confirmation takes the place of the
      // page on which the pop ends. Without popToTopOnComplete it takes the place of the current
      // page.
      if (popToTopOnComplete) NavigationService.popToFlowStart();
      NavigationService.replace(Routes.ForeignExchangePriceAlertConfirmation, {
        ...created,
        referenceRate: created.referenceRate ?? undefined,
        targetRate: created.targetRate ?? undefined,
        targetPercentageChange: created.targetPercentageChange ?? undefined,
        direction: created.direction ?? undefined,
        decimalPlaces: draft?.decimalPlaces ?? 0,
        onCompleteFlow,
      });
      review.hide();
    },
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });
  // This return must stay below the hooks above. React needs the same hooks in the same order on
  // every render, and the maintenance flag may change while the page is open.
  if (isUnderMaintenance) return <MaintenanceError />;

  // Freezes the alert as it stands at the press. If the live rate then reaches the typed target,
  // AlertRateField withdraws that target and alert becomes undefined, but the draft still holds
  // what the review shows.
  function openReview() {
    setDraft(alert && { alert, decimalPlaces: target?.decimalPlaces ?? 0 });
    review.show();
  }

  return (
    <SubmissionFrame submission={submission} onLeave={leaveFlow}>
      <GroundPage title={getPairName(pair)}>
        <StepTemplate primaryBtn={{ label: t('accounts.fx.exchange.review'), isDisabled: !alert, onPress: openReview }}>
          <FieldGroup>
            <StaticInput
              placeholder={t('accounts.fx.priceAlert.type')}
              value={t(`accounts.fx.priceAlert.type.${kind}`)}
              showDownButton
              onPress={() => NavigationService.navigateWithParams(Routes.ForeignExchangePriceAlertType, params)}
            />
            {kind === PriceAlertTypes.PRICE_MOVEMENT ? (
              <AlertRateField {...pair} onChange={setTarget} />
            ) : (
              <>
                <AlertChangeFields value={change} onChange={setChange} />
                <LiveRateInfo {...pair} />
              </>
            )}
          </FieldGroup>
          <Card disableShadow px="S" py="M">
            <View style={styles.expiry}>
              <Text type="Label1MediumBlack" textAlign="center">
                {t('accounts.fx.priceAlert.expiry')}
              </Text>
              <TapToggle
                options={[FxPriceAlertExpirationType.Once, FxPriceAlertExpirationType.Never].map((key) => ({
                  ...commonTabOptionConfig,
                  key,
                  label: t(`accounts.fx.priceAlert.expiry.${key}`),
                }))}
                selectedKey={expirationType}
                onPressTap={setExpirationType}
              />
              <Text type="Label2LightGrey700" textAlign="center">
                {t(`accounts.fx.priceAlert.expiry.${expirationType}.hint`)}
              </Text>
            </View>
          </Card>
        </StepTemplate>
      </GroundPage>
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        title={t('accounts.fx.priceAlert.review.title')}
        isVisible={review.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={review.hide}
        primaryBtn={{
          label: t('common.cta.confirm'),
          // Submits the draft and not the current alert, so that what is sent is exactly what
          // PriceAlertFacts displays. Before the first review there is no draft, and the press
          // does nothing.
          onPress: () => draft && submission.submit(draft.alert),
        }}
      >
        <View style={styles.form}>
          <View style={styles.flags}>
            <CurrencyIcon primaryCurrency={buyCurrency} secondaryCurrency={sellCurrency} size={FLAG_SIZE} />
          </View>
          <View>{draft && <PriceAlertFacts {...draft} />}</View>
        </View>
      </CustomMenuModal>
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  expiry: { gap: Spacings.S },
  flags: { alignItems: 'center' },
});
