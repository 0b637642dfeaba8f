/*
 * Renders the last step of buying life cover: the gate's modals and the purchase drawers, both
 * driven by the shared life application state. The chosen plan's offer supplies the sum, term and
 * premium on the summary, and the same offer's quote goes into the order. Two statements, held
 * here and not in the shared state, must be accepted before the order can be confirmed.
 */
import './texts';
import '../plans/texts';
import { StyleSheet } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { KeyItemHeader } from '../common/KeyItemHeader';
import { InsuranceLegalDeclarationLinks } from '../common/legal/InsuranceLegalDeclarationLinks';
import { ApplicationGateModals } from '../common/purchase/ApplicationGateModals';
import { InsurancePurchaseDrawers } from '../common/purchase/InsurancePurchaseDrawers';
import { showInsuranceHub } from '../common/purchase/showInsuranceHub';
import { LIFE_TIER_NAMES, useLifeApplication } from './lifeApplication';

export function LifeInsuranceDrawers() {
  const t = useTranslation();
  const { planId, offerOf, isSmoker, gate, confirmation, purchase } = useLifeApplication();
  // Both ticks start as false, and their state is given the drawer's visibility. isInGoodHealth is
  // also sent with the order; isAccepted is not, and only counts towards canConfirm.
  const [isInGoodHealth, setIsInGoodHealth] = useFreshOnOpening(confirmation.isVisible, false);
  const [isAccepted, setIsAccepted] = useFreshOnOpening(confirmation.isVisible, false);
  // Undefined while quotes load or when none matches the plan. The summary then shows an empty
  // term, and confirming is both disabled and without effect.
  const offer = offerOf(planId);

  const keyValueItems: KeyValueItemType[] = [
    {
      keyTitle: t('insurance.life.confirm.plan'),
      value: `${t('insurance.life.name')} · ${t(`insurance.plans.tier.${LIFE_TIER_NAMES[planId]}`)}`,
    },
    { keyTitle: t('insurance.life.benefit.death'), value: amountWithCurrency(offer?.sumInsured, CurrencyCode.HKD, 0) },
    {
      keyTitle: t('insurance.life.confirm.term'),
      value: t('insurance.life.confirm.term.value', { years: offer?.termYears ?? '' }),
    },
    { keyTitle: t('insurance.life.confirm.smoker'), value: t(isSmoker ? 'common.cta.yes' : 'common.cta.no') },
    {
      topComponent: <KeyItemHeader title={t('insurance.life.confirm.breakdown')} />,
      keyTitle: t('insurance.life.confirm.premium'),
      value: amountWithCurrency(offer?.quote, CurrencyCode.HKD),
      dynamicFlex: { key: 3, value: 2 },
    },
  ];

  // A smoker confirms only the medical history, since isSmoker is already part of the order. The
  // wording for a non-smoker also declares twelve months without smoking or vaping, so one tick
  // covers both points.
  const statements = (
    <>
      <Checkbox
        checked={isInGoodHealth}
        onChange={setIsInGoodHealth}
        text={t(`insurance.life.confirm.${isSmoker ? 'health' : 'healthOfNonSmoker'}`)}
        containerStyle={styles.health}
      />
      <InsuranceLegalDeclarationLinks
        isAccepted={isAccepted}
        onChange={setIsAccepted}
        declarationsId={InsuranceContentfulSectionIds.lifeDeclarations}
        wordingId={InsuranceContentfulSectionIds.lifeWording}
      />
    </>
  );

  // canConfirm needs four things at once: an offer, an eligible gate and both ticks. The check on
  // offer in onConfirm also stops an order that has no price. submit gets the quote twice, inside
  // the order and beside it, both from the offer on display, so the two cannot differ.
  return (
    <>
      <ApplicationGateModals gate={gate} />
      <InsurancePurchaseDrawers
        purchase={purchase}
        productId={InsuranceProduct.LIFE}
        planId={planId}
        isVisible={confirmation.isVisible}
        title={t('insurance.life.confirm.title')}
        keyValueItems={keyValueItems}
        footerComponent={statements}
        canConfirm={offer !== undefined && gate.isEligible && isInGoodHealth && isAccepted}
        onConfirm={(paymentMethod) =>
          offer && purchase.submit({ planId, isSmoker, isInGoodHealth, quote: offer.quote, paymentMethod }, offer.quote)
        }
        onCancel={confirmation.hide}
        onFinished={showInsuranceHub}
      />
    </>
  );
}

const styles = StyleSheet.create({
  health: { alignItems: 'flex-start', marginHorizontal: Spacings.L, marginTop: Spacings.M },
});
