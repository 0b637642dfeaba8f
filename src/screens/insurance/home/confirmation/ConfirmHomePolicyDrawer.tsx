/*
 * Shows the final confirmation of a home policy: a summary of the answers, the price with its
 * levy, the declarations to accept and the pay button. The price and the query input both come
 * from the pricing prop, and that same input is submitted, so the customer applies for what was
 * priced. Confirming hands the order to purchase.submit, and the shared purchase drawers receive
 * the same purchase object.
 */
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { InsuranceLegalDeclarationLinks } from '../../common/legal/InsuranceLegalDeclarationLinks';
import { FixedTermSuccess } from '../../common/purchase/InsuranceApplicationSuccessDrawer';
import { InsurancePurchaseDrawers } from '../../common/purchase/InsurancePurchaseDrawers';
import { QuoteFailure } from '../../common/purchase/QuoteFailure';
import { useHomeInsuranceConfirmPolicyDrawer } from '../journey/HomeInsuranceConfirmPolicyDrawerProvider';
import { HomeQuoteInfoSection } from '../quote/HomeQuoteInfoSection';
import type { HomePurchase } from './useHomePurchase';
import { useHomeSummaryRows } from './useHomeSummaryRows';
import '../../common/purchase/applicationTexts';
import '../texts';

export function ConfirmHomePolicyDrawer({ purchase, pricing, onFinished }: HomePurchase & { onFinished: () => void }) {
  const t = useTranslation();
  const { isConfirmHomePolicyVisible: isVisible, hideConfirmHomePolicy } = useHomeInsuranceConfirmPolicyDrawer();
  // Acceptance is tied to the drawer's visibility and starts as false; paying needs it as well as
  // a known amount.
  const [isAccepted, setIsAccepted] = useFreshOnOpening(isVisible, false);
  const rows = useHomeSummaryRows();
  const { queryInput: input, isLoading, hasError, refetch } = pricing;
  // While loading or after an error the quote is left out even if data still holds an earlier one,
  // so an outdated price can be neither shown nor paid.
  const quote = isLoading || hasError ? undefined : pricing.data?.homeDetailQuote;
  const amount = quote?.quoteWithLevyAmount ?? undefined;
  // The levy is the difference of the two amounts: 1,050 with levy and 1,000 without give 50.
  // Decimal avoids the rounding noise of binary subtraction. If either amount is missing, the
  // result is falsy and the note is omitted.
  const levy = amount && quote?.quoteAmount && Decimal.sub(amount, quote.quoteAmount).toNumber();
  // Without a query input there is nothing to price or submit. The return must stay below the
  // hooks, which React needs in the same order on each render.
  if (!input) return null;

  // The levy is tested with a ternary because a bare 0 from && would be rendered as text outside a
  // Text element, which React Native does not allow.
  return (
    <InsurancePurchaseDrawers
      purchase={purchase}
      isVisible={isVisible}
      title={t('insurance.home.confirmPolicyDrawer.title')}
      productId={InsuranceProduct.HOME}
      planId={input.homePlan}
      keyValueItems={rows}
      canConfirm={isAccepted && amount !== undefined}
      confirmLabel={amount === undefined ? undefined : t('insurance.quote.pay', { amount: inHkd(amount) })}
      onConfirm={(paymentMethod) => amount !== undefined && purchase.submit({ input, amount, paymentMethod }, amount)}
      onCancel={hideConfirmHomePolicy}
      onFinished={onFinished}
      Success={FixedTermSuccess}
      footerComponent={
        <View style={styles.price}>
          {hasError ? (
            <QuoteFailure onRetry={refetch} />
          ) : (
            <HomeQuoteInfoSection quoteAmount={amount} loading={isLoading} />
          )}
          {levy ? (
            <Text type="Label2LightGrey700">{t('insurance.quote.levyNote', { amount: inHkd(levy) })}</Text>
          ) : null}
        </View>
      }
      pinned={
        <InsuranceLegalDeclarationLinks
          isAccepted={isAccepted}
          onChange={setIsAccepted}
          declarationsId={InsuranceContentfulSectionIds.homeDeclarations}
          wordingId={InsuranceContentfulSectionIds.homeWording}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ price: { gap: Spacings.S, marginTop: Spacings.M, marginHorizontal: Spacings.L } });
