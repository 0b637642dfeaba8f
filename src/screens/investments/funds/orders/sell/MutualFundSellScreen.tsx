/*
 * Lets a customer sell units of a fund: it loads the holding, takes the number of units, shows a
 * review and sends the order. The units in state feed the validation, the estimate, the rows of
 * the review and the order itself. The review opens only after validation and preview have
 * succeeded, and confirming sends the units together with the execution date from that preview.
 * Success replaces the screen with the result page, while a refusal closes the review and opens an
 * error alert.
 */
import '../texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { formatQuantity } from '#/domain/funds/fundFigures';
import { useMutualFundHoldingQuery } from '../../common/fundProduct.generated';
import { useOrderConfirmationDateItems } from '../../common/schedule';
import { MutualFundOrderConfirmationModalV2 } from '../confirmation/MutualFundOrderConfirmationModalV2';
import { FundTradeScreenTemplate } from '../FundTradeScreenTemplate';
import { sellFund } from '../fundOrders';
import { useFundOrderPreview } from '../useFundOrderPreview';
import { useFundTradeTexts } from '../useFundTradeTexts';
import { useTradeInputField } from '../useTradeInputField';
import { findQuantityError, getMinSellable } from './quantityRules';
import { UnitsInput } from './UnitsInput';
import { useFundSellOrderConfirmationItems } from './useFundSellOrderConfirmationItems';

export function MutualFundSellScreen({ route }: ScreenProps<'MutualFundSell'>) {
  const { productDetails, currentNav } = route.params;
  const { isin, currency, minimumUnits } = productDetails;
  const t = useTranslation();
  const texts = useFundTradeTexts(route.params);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const review = useIsVisible();
  // Undefined while the field is empty.
  const [units, setUnits] = useState<number>();

  const holding = useQueryState(
    useMutualFundHoldingQuery({ variables: { isin }, fetchPolicy: 'network-only' }),
    (data) => data.mutualFundHolding,
  );
  // Counts as zero until the holding is there, so that the hooks below can run on the first render
  // too. The form is not drawn before then.
  const tradableUnits = holding.data?.tradableUnits ?? 0;
  // The holding is the upper limit and can also lower the minimum: with a minimum of 1 and just
  // 0.5 held, selling 0.5 is accepted and 0.4 is not.
  const validate = (value: number | undefined) => findQuantityError(value, { minimumUnits, tradableUnits });
  const field = useTradeInputField(units, validate);

  const preview = useFundOrderPreview({
    isin,
    orderSide: MutualFundOrderSide.Sell,
    isReviewing: review.isVisible,
    // Sets the error itself, so that a wrong number is marked even if the field was not left
    // first. An empty field and a zero are both turned down here, whether or not they have an
    // error of their own.
    validateBeforeSubmit() {
      const errorType = validate(units);
      field.setErrorType(errorType);
      return Boolean(units) && !errorType;
    },
  });
  const dateItems = useOrderConfirmationDateItems(preview.orderSchedule);

  const submission = useSubmission(sellFund, {
    // Runs after the render is over, which is why it can use the sale that is put together further
    // down. The sale is spread first, so that the amount and schedule of the actual order replace
    // the estimate and the null.
    onDone: (order) =>
      NavigationService.replace(Routes.MutualFundSellSuccess, {
        ...sale,
        estimatedAmount: order.amount,
        orderSchedule: preview.scheduleOf(order),
      }),
    onRefused({ errorCode }) {
      review.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  // Calculated in decimals and rounded down, so the estimate does not promise a cent too much:
  // 10.5 units at 18.5217 make 194.47785, shown as 194.47. Without units or a current price it is
  // 0, which the input's helper text takes as a sign to show the units held instead.
  const estimatedAmount =
    units && currentNav
      ? new Decimal(units).times(currentNav.nav).toDecimalPlaces(2, Decimal.ROUND_DOWN).toNumber()
      : 0;
  // Built on each render, also with an empty field, which counts as 0 units here. It serves both
  // the rows of the review and the result page, and it has no schedule because there is no order
  // yet.
  const sale = {
    isin,
    fundName: texts.fundName,
    shareClass: texts.shareClass,
    currency,
    units: units ?? 0,
    estimatedAmount,
    orderSchedule: null,
  };
  const { keyValueItems } = useFundSellOrderConfirmationItems(sale, true);

  async function onReview() {
    Keyboard.dismiss();
    // A preview that does not succeed leaves the form as it is, with the review closed.
    if (await preview.onPreviewOrder()) review.show();
  }

  // These returns have to stay below all the hooks, since React needs the same hooks in the same
  // order on each render. A failed load offers to fetch the holding again.
  if (holding.isLoading) return <FullscreenLoadingWheel />;
  if (!holding.data) return <FullscreenError withNavbar refetch={holding.refetch} />;

  // The keys are the error types of findQuantityError, so that an error finds the figure for its
  // own message: minSellable shows the smallest sale possible with this holding, and maxSellable
  // all that can be sold.
  const limits = {
    minSellable: formatQuantity(getMinSellable(minimumUnits, tradableUnits)),
    maxSellable: formatQuantity(tradableUnits),
  };

  // The review makes way as soon as the submission has a page of its own to show, and it cannot be
  // closed while the order is being sent. Selling everything just fills in the units held, so it
  // passes through the same validation and review as a typed number.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={<Amount fontSize="l" amount={formatQuantity(units)} currencyLabel={t('mutualFunds.order.sell.unit')} />}
      wording={{
        processing: { title: t('mutualFunds.order.processing.title') },
        unanswered: { description: t('mutualFunds.order.unanswered.description') },
      }}
    >
      <FundTradeScreenTemplate
        title={t('mutualFunds.order.sell.title')}
        fundName={texts.fundName}
        subtitle={texts.subtitle}
        primaryBtn={{
          label: t('mutualFunds.order.review'),
          isDisabled: !units,
          isLoading: preview.isOrderPreviewLoading,
          onPress: onReview,
        }}
      >
        <UnitsInput
          units={units}
          onChange={setUnits}
          onFocus={field.onFocus}
          onBlur={field.onBlur}
          helperText={
            estimatedAmount
              ? t('mutualFunds.order.sell.estimate', { amount: amountWithCurrency(estimatedAmount, currency) })
              : t('mutualFunds.order.sell.held', { units: limits.maxSellable })
          }
          errorMessage={
            field.errorType
              ? t(`mutualFunds.order.sell.${field.errorType}`, { units: limits[field.errorType] })
              : undefined
          }
        />
        <View style={styles.sellAll}>
          <Button
            type="secondary"
            size="SM"
            label={t('mutualFunds.order.sell.all')}
            isDisabled={tradableUnits === 0}
            onPress={() => setUnits(tradableUnits)}
          />
        </View>
      </FundTradeScreenTemplate>
      <MutualFundOrderConfirmationModalV2
        isVisible={review.isVisible && !submission.page}
        title={t('mutualFunds.order.confirmation.title.SELL')}
        product={productDetails}
        fundName={texts.fundName}
        sections={[{ keyValues: keyValueItems }, { keyValues: dateItems }]}
        confirmLabel={t('mutualFunds.order.confirm.SELL')}
        isConfirming={submission.isSubmitting}
        onConfirm={() =>
          units && submission.submit({ isin, units, reviewedExecutionDate: preview.orderSchedule?.executionDate })
        }
        closeModal={() => !submission.isSubmitting && review.hide()}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({ sellAll: { alignSelf: 'center' } });
