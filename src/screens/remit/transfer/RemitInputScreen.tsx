/*
 * Shows the input for a single remittance, sent now rather than on a schedule. The loader supplies
 * the data, `useRemitForm` keeps what was entered, and its quote feeds the delivery time, the
 * price comparison and the confirmation. Confirming hands the order, with the quote and recipient
 * that the confirmation passes back, to `useSubmitQuotedOrder`. The resulting submission state
 * goes to both the page and the confirmation.
 */
import './texts';
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ComparisonToolTip } from '../quote/ComparisonToolTip';
import { EstimatedDeliveryInsight } from '../quote/EstimatedDeliveryInsight';
import { EtaDisclaimerDrawer, PriceComparisonDrawer } from '../quote/quoteDrawers';
import { usePriceComparison } from '../quote/usePriceComparison';
import { AmountCards } from './AmountCards';
import { Confirmation } from './Confirmation';
import { RecipientFields } from './RecipientFields';
import { RemitFormPage } from './RemitFormPage';
import { type RemitInputData, RemitInputLoader } from './RemitInputLoader';
import { remitSubmission } from './remitSubmission';
import { useRemitForm } from './useRemitForm';
import { useSubmitQuotedOrder } from './useSubmitQuotedOrder';

type Params = NonNullable<ParamsOf<'RemitInput'>>;

export function RemitInputScreen({ route }: ScreenProps<'RemitInput'>) {
  return <RemitInputLoader>{(data) => <RemitInputComponent {...route.params} data={data} />}</RemitInputLoader>;
}

/**
 * The three named params are renamed for the form; whatever else the route holds travels on in
 * `carried`.
 */
function RemitInputComponent({
  data,
  toAccountId,
  buyCurrency,
  sellCurrency,
  ...carried
}: Params & { data: RemitInputData }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const comparison = useIsVisible();
  const etaDisclaimer = useIsVisible();
  // `carried` is spread first so that the fields named after it win. With `isRecurring` false, the
  // amount is checked against the balance and today's limits instead of those of later days.
  const form = useRemitForm(data, {
    ...carried,
    recipientId: toAccountId,
    sourceCurrency: sellCurrency,
    targetCurrency: buyCurrency,
    isRecurring: false,
  });
  const { submission, submit, errorPopup } = useSubmitQuotedOrder(form, remitSubmission, () => ({
    isRecurring: false,
  }));
  // These stay while the same pair is priced anew, so that the page does not jump.
  const { live, sourceCurrency, targetCurrency, amount } = form.money;
  const { latestQuote, hasFailed } = live;
  // The latest quote can still belong to the pair chosen before. After a change from GBP to EUR, a
  // GBP quote must not lend its delivery time to the new pair.
  const isSamePair = latestQuote?.sourceCurrency === sourceCurrency && latestQuote.targetCurrency === targetCurrency;
  const shown = isSamePair && !hasFailed ? latestQuote : undefined;
  // Without a typed amount the quote is for a sample amount, and a saving worked out on that would
  // mean nothing to the customer.
  const { amountSaved, shouldShowComparison } = usePriceComparison({
    comparisons: amount ? shown?.comparisons : undefined,
  });

  // The delivery time and the comparison also wait for the recipient's questions, so that they do
  // not appear and then get pushed down by new fields.
  const areFieldsKnown = !form.details.isAwaited;

  // A failed quote ends the wait as well; otherwise the notes at the foot of the page would stay
  // hidden for as long as no rate comes.
  return (
    <RemitFormPage
      form={form}
      title={t('remit.input.title')}
      submission={submission}
      isAwaited={!hasFailed && !(shown && areFieldsKnown)}
    >
      <AmountCards form={form} />
      <RecipientFields form={form} />
      {shown && areFieldsKnown && (
        <EstimatedDeliveryInsight
          estimatedDelivery={shown.estimatedDelivery}
          quotedAt={shown.createdAt}
          showEtaDisclaimer={etaDisclaimer.show}
        />
      )}
      {shouldShowComparison && areFieldsKnown && (
        <ComparisonToolTip savingValue={amountSaved} currency={sourceCurrency} onPressPriceCompare={comparison.show} />
      )}
      {shown && <PriceComparisonDrawer quote={shown} isVisible={comparison.isVisible} hide={comparison.hide} />}
      <EtaDisclaimerDrawer isVisible={etaDisclaimer.isVisible} hide={etaDisclaimer.hide} />
      <Confirmation
        form={form}
        submission={submission}
        title={t('remit.confirmation.title')}
        confirmLabel={t('remit.confirmation.send')}
        rows={
          shown
            ? [
                {
                  keyTitle: t('remit.field.arrives'),
                  value: dates.getLocalisedFormat('timeDayMonth', shown.estimatedDelivery),
                },
              ]
            : []
        }
        onConfirm={(quote, recipient) =>
          submit(
            {
              fromAccountId: form.mainAccountId,
              quoteId: quote.quoteId,
              recipientId: recipient.id,
              payeeKey: recipient.payeeKey,
              transferOptions: form.details.transferOptions,
            },
            quote,
            recipient,
          )
        }
      />
      {errorPopup}
    </RemitFormPage>
  );
}
