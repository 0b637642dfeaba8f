/*
 * Shows the chosen travel policy, its price and the legal declarations before payment. The trip
 * comes from the form, the price from pricing and the policyholder from the account, and all of it
 * is turned into rows for InsurancePurchaseDrawers. Confirming needs both the accepted
 * declarations and a quote, and the order then goes to onConfirm with the payment method. A second
 * drawer with the plan's benefits takes the place of this one while it is open.
 */
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { givenRows } from '../../common/purchase/givenRows';
import { FixedTermSuccess } from '../../common/purchase/InsuranceApplicationSuccessDrawer';
import { InsurancePurchaseDrawers } from '../../common/purchase/InsurancePurchaseDrawers';
import { QuoteFailure } from '../../common/purchase/QuoteFailure';
import type { PolicyPurchase } from '../../common/purchase/usePolicyPurchase';
import { useAddOnNames } from '../addOns/useAddOnNames';
import { useTravelFormValues } from '../journey/TravelFormValuesProvider';
import { TravelBenefitsDrawer } from '../plans/TravelBenefitsDrawer';
import { useGetTravelPlanDisplayName } from '../plans/useGetTravelPlanDisplayName';
import type { TravelPricing } from '../quote/useTravelQuote';
import { useTravelInsuranceAccountHolderData } from '../travelers/useTravelInsuranceAccountHolderData';
import type { TravelOrder } from './applyForTravel';
import { DoubleCoverNotice } from './DoubleCoverNotice';
import { usePersonalDetailsSection, usePolicyInfoKeyValueItems, useTravelerDetailsSection } from './summaryRows';
import { TravelInsuranceLegalDeclarationLinks } from './TravelInsuranceLegalDeclarationLinks';
import '../../common/purchase/applicationTexts';
import '../region/texts';
import '../texts';
import './texts';

type Props = {
  isVisible: boolean;
  pricing: TravelPricing;
  purchase: PolicyPurchase;
  onConfirm: (order: TravelOrder) => void;
  onCancel: () => void;
  onFinished: () => void;
};

/**
 * purchase, onCancel and onFinished are only passed on, so they stay together in drawers.
 */
export function ConfirmTravelPolicyDrawer({ isVisible, pricing, onConfirm, ...drawers }: Props) {
  const t = useTranslation();
  const { input, quote } = pricing;
  const { plan, region, startDate, endDate, travelerDetails } = useTravelFormValues();
  const holder = useTravelInsuranceAccountHolderData().data?.customer;
  // Tied to the isVisible prop and not to the narrower value that the purchase drawer gets below,
  // so a look at the benefits doesn't count as a new opening.
  const [isAccepted, setIsAccepted] = useFreshOnOpening(isVisible, false);
  const benefits = useIsVisible();

  const planName = useGetTravelPlanDisplayName(plan);
  const addOnNames = useAddOnNames(input.addOnIds);
  const policyRows = usePolicyInfoKeyValueItems({
    planName,
    startDate,
    endDate,
    policyHolderName: holder?.fullName,
    onPressPlanName: benefits.show,
  });
  const contactRows = usePersonalDetailsSection({ emailAddress: holder?.email, phoneNumber: holder?.phoneNumber });
  const travelerRows = useTravelerDetailsSection(travelerDetails);
  const tripRows = givenRows(
    {
      keyTitle: t('insurance.travel.confirmPolicyDrawer.key.region'),
      value: t(`insurance.travel.regionSelectModule.${region}.title`),
    },
    { keyTitle: t('insurance.travel.confirmPolicyDrawer.key.addOns'), value: addOnNames },
  );
  // Without a quote nothing is known of overlapping policies, so no notice is drawn.
  const doubleCover = quote?.doubleCover ?? [];
  // This row exists for its topComponent and comes first in the list, which puts the notice above
  // the policy. Its keyTitle is a plain word and not a translated text, because the field is
  // hidden.
  const noticeRow = {
    keyTitle: 'doubleCover',
    isFieldHidden: true,
    topComponent: doubleCover.length > 0 && <DoubleCoverNotice covers={doubleCover} />,
  };
  // A trip that ended at midnight has taken its dates with it.
  const total = startDate ? quote && inHkd(quote.amount) : t('insurance.travel.quote.needsDates');
  // A failed quote comes before everything else and offers a retry. Otherwise the row asks for
  // dates if there is no start date, shows the amount once there is a quote, and has no value
  // until then.
  const totalRow = {
    keyTitle: t('insurance.travel.confirmPolicyDrawer.key.total'),
    value: pricing.hasError ? <QuoteFailure onRetry={pricing.refetch} /> : total,
  };

  // The order takes its input and its amount from the same pricing, so the price sent is the one
  // on the button. onConfirm checks the quote again because canConfirm doesn't tell the compiler
  // that it exists.
  return (
    <>
      <InsurancePurchaseDrawers
        {...drawers}
        isVisible={isVisible && !benefits.isVisible}
        title={t('insurance.travel.confirmPolicyDrawer.title')}
        productId={InsuranceProduct.TRAVEL}
        planId={input.planId}
        keyValueItems={[noticeRow, ...policyRows, ...tripRows, totalRow]}
        furtherItems={[...contactRows, ...travelerRows]}
        canConfirm={isAccepted && quote !== undefined}
        confirmLabel={quote && t('insurance.quote.pay', { amount: inHkd(quote.amount) })}
        onConfirm={(paymentMethod) => quote && onConfirm({ input, amount: quote.amount, paymentMethod })}
        Success={FixedTermSuccess}
        pinned={<TravelInsuranceLegalDeclarationLinks isAccepted={isAccepted} onChange={setIsAccepted} />}
        footerComponent={
          quote && (
            <Text type="Label2LightGrey700" mx="L" my="SM">
              {t('insurance.quote.levyNote', { amount: inHkd(quote.levy) })}
            </Text>
          )
        }
      />
      <TravelBenefitsDrawer isVisible={benefits.isVisible} plan={plan} onDismiss={benefits.hide} />
    </>
  );
}
