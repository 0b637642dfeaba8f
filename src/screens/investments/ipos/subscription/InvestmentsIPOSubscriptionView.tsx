import '#/domain/investments/texts';
import './texts';
import { Decimal } from 'decimal.js';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { PlusMinusDropdownInput } from '#/components/plusMinusInput/PlusMinusDropdownInput';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import type { AppError } from '#/core/errors/AppError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import { AmountShortfallInsightBox } from '../../stockOrders/shortfall/AmountShortfallInsightBox';
import type { IpoItem } from '../ipoStatuses';
import { estimateAmount } from './estimateAmount';
import { useFooterKeyValueItems } from './useFooterKeyValueItems';
import { useInsufficientBalance } from './useInsufficientBalance';
import { useIPOSubscriptionBreakdownKeyValueItems } from './useIPOSubscriptionBreakdownKeyValueItems';
import { useIPOSubscriptionConfirmationKeyValueItems } from './useIPOSubscriptionConfirmationKeyValueItems';
import { type SubscriptionOption, useIPOSubscriptionState } from './useIPOSubscriptionState';
import { useOrderCreation } from './useOrderCreation';
import { useOrderEditing } from './useOrderEditing';
import { useOrderPreview } from './useOrderPreview';
import { useTransferableOut } from './useTransferableOut';

type Props = {
  ipoApplicationDetail: IpoItem;
  accounts: DepositCustomer;
  refetchIpoDetail: () => unknown;
  /** Stands above the form, and gives way to the pages about an answer that is missing. */
  topBar: ReactNode;
};

function useTierOptions({ subscriptionOptions, ipo }: IpoItem) {
  const t = useTranslation();
  return subscriptionOptions.map((option) => {
    const lots = option.numberOfLots;
    const amount = amountWithCurrency(option.applicationAmount, ipo.currency);
    return {
      option,
      key: String(option.offerShares),
      title: t('investments.ipo.subscription.option', { shares: formatDecimal(option.offerShares, 0) }),
      description:
        lots === 1
          ? t('investments.ipo.subscription.optionDescription.one', { amount })
          : t('investments.ipo.subscription.optionDescription', { lots, amount }),
    };
  });
}

export function InvestmentsIPOSubscriptionView({ ipoApplicationDetail, accounts, refetchIpoDetail, topBar }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const { ipo, application, estimatedFees } = ipoApplicationDetail;
  const { isEditMode, selectedSubscriptionOption, setSelectedSubscriptionOption } = useIPOSubscriptionState({
    ipoApplicationDetail,
  });
  const cash = useTransferableOut(ipo.currency);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { confirmOrderDrawerVisibility, orderAmountDrawerVisibility, handlePreviewOrder } = useOrderPreview();

  const orderAmount = selectedSubscriptionOption?.applicationAmount;
  const estimatedAmount = orderAmount === undefined ? undefined : estimateAmount(ipoApplicationDetail, orderAmount);
  // A change costs only what the earlier application has not set aside yet.
  const setAside =
    isEditMode && application ? estimateAmount(ipoApplicationDetail, application.applicationAmount) : undefined;
  const missingAmount =
    estimatedAmount === undefined ? undefined : Decimal.sub(estimatedAmount, setAside ?? 0).toNumber();
  const { isInsufficientBalance, errorMessage } = useInsufficientBalance({
    transferableOut: cash.hasError ? undefined : cash.transferableOut,
    estimatedAmount: missingAmount,
    isLoading: cash.isLoading,
  });

  function onRefused({ errorCode }: AppError) {
    confirmOrderDrawerVisibility.hide();
    openErrorAlert({ errorCodeToTranslate: errorCode });
    void refetchIpoDetail();
    void cash.refetch();
  }

  const chosen: SubscriptionOption = selectedSubscriptionOption ?? {
    __typename: 'InvestmentIpoSubscriptionOption',
    numberOfLots: 0,
    offerShares: 0,
    applicationAmount: 0,
  };
  const confirmed = {
    ipoDetails: ipoApplicationDetail,
    selectedSubscriptionOption: chosen,
    estimatedAmount: estimatedAmount ?? 0,
  };
  const order = { navParams: confirmed, ipoId: ipo.id, onRefused };
  const creation = useOrderCreation({ ...order, numberOfSharesApplied: selectedSubscriptionOption?.offerShares });
  const editing = useOrderEditing({
    ...order,
    selectedSubscriptionOption,
    reviewedShares: application?.numberOfSharesApplied,
  });
  const submission = isEditMode ? editing.submission : creation.submission;

  const breakdown = useIPOSubscriptionBreakdownKeyValueItems({
    currency: ipo.currency,
    orderAmount,
    fees: estimatedFees,
    onPressOrderAmountInfo: orderAmountDrawerVisibility.show,
  });
  const summary = useIPOSubscriptionConfirmationKeyValueItems(confirmed);
  const footerRows = useFooterKeyValueItems({
    transferableOutFormatted: cash.hasError ? t('investments.unknown') : cash.transferableOutFormatted,
    isInsufficientBalance,
    estimatedAmount,
    currency: ipo.currency,
  });
  const setAsideRow = {
    keyTitle: t('investments.ipo.subscription.summary.alreadySetAside'),
    value: amountWithCurrency(setAside, ipo.currency),
  };

  const tiers = useTierOptions(ipoApplicationDetail);
  const isUnchanged = isEditMode && selectedSubscriptionOption?.offerShares === application?.numberOfSharesApplied;
  const canPreview =
    selectedSubscriptionOption && !isUnchanged && !isInsufficientBalance && !cash.isLoading && !cash.hasError;

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<Amount fontSize="l" amount={estimatedAmount} currencyLabel={ipo.currency} />}
    >
      {topBar}
      <UserInputTemplate
        title={getLocalized(locale, { english: ipo.productNameEn, chinese: ipo.productNameZh })}
        description={t(
          tiers.length > 0 ? 'investments.ipo.subscription.hint' : 'investments.ipo.subscription.noOptions',
        )}
        footerChildren={
          <KeyValueItems keyValues={setAside ? [...footerRows, setAsideRow] : footerRows} hasMargin={false} />
        }
        isFooterBlurred={false}
        primaryBtn={{
          label: t('investments.ipo.subscription.preview'),
          isDisabled: !canPreview,
          onPress: handlePreviewOrder,
        }}
      >
        {tiers.length > 0 && (
          <View style={styles.inputs}>
            <PlusMinusDropdownInput
              title={t('investments.ipo.subscription.quantity')}
              options={tiers}
              selectedOption={tiers.find(({ option }) => option.offerShares === chosen.offerShares)}
              onChange={({ option }) => setSelectedSubscriptionOption(option)}
              errorMessage={errorMessage}
            />
          </View>
        )}
        {isInsufficientBalance && cash.tmAccountId && (
          <AmountShortfallInsightBox
            currencyCode={ipo.currency}
            tmAccountId={cash.tmAccountId}
            accounts={accounts}
            totalAvailableBalanceToBuy={cash.transferableOut}
            totalEstimatedCost={missingAmount}
            bufferRate={0}
            descriptionTranslationString="investments.ipo.subscription.transferMoney"
          />
        )}
      </UserInputTemplate>

      <ScrollViewDrawer
        title={t(
          isEditMode ? 'investments.ipo.subscription.confirm.editTitle' : 'investments.ipo.subscription.confirm.title',
        )}
        isVisible={confirmOrderDrawerVisibility.isVisible && !submission.page}
        onDismiss={() => !submission.isSubmitting && confirmOrderDrawerVisibility.hide()}
        primaryBtn={{
          label: t('common.cta.confirm'),
          isLoading: submission.isSubmitting,
          onPress: isEditMode ? editing.editOrder : creation.confirmOrder,
        }}
      >
        <KeyValueItems keyValues={[...summary.slice(0, 2), ...breakdown, ...summary.slice(2)]} />
        {(ipo.narrativeEn || ipo.narrativeZh) && (
          <Text type="Label2LightGrey700" mx="L" mt="M">
            {t('investments.ipo.subscription.confirm.consent')}
          </Text>
        )}
        <Text type="Label2LightGrey700" mx="L" mt="M">
          {t('investments.ipo.subscription.confirm.setAside')}
        </Text>
      </ScrollViewDrawer>
      <ScrollViewDrawer
        title={t('investments.ipo.subscription.orderAmount.title')}
        isVisible={orderAmountDrawerVisibility.isVisible}
        onDismiss={orderAmountDrawerVisibility.hide}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: orderAmountDrawerVisibility.hide }}
      >
        <Text type="BodyLightBlack" mx="L">
          {t('investments.ipo.subscription.orderAmount.description')}
        </Text>
      </ScrollViewDrawer>
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  inputs: { gap: Spacings.M, marginHorizontal: Spacings.L, marginTop: Spacings.M },
});
