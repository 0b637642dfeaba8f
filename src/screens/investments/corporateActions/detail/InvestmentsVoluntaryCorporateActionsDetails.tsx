import { useNow } from '#/components/dates/useNow';
import './texts';
import { Decimal } from 'decimal.js';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { formatDecimal } from '#/components/numbers/decimalText';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { InvestmentVoluntaryCorporateActionStatus as Status } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { mapRicToTradingCurrency } from '#/domain/investments/instruments/markets';
import { ShareCount } from '../../common/ShareCount';
import { TradeNotices } from '../../product/TradeNotices';
import { useIsBarredFromBuying } from '../../product/useIsBarredFromBuying';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';
import { AmountShortfallInsightBox } from '../../stockOrders/shortfall/AmountShortfallInsightBox';
import { type CorporateAction, getHasPastExpiryDate, getIsEditMode, isUndecided } from '../corporateActionStatuses';
import { ConfirmationModal } from './ConfirmationModal';
import { getConfirmationModalKeyValues, getRightsIssueConfirmationBreakdownKeyValues } from './detailTexts';
import {
  asksForMore,
  getRightIssueSubscribedShares,
  getSetAside,
  getSliceIndex,
  INPUT_INTERVAL,
  isCovered,
  isWorthSending,
} from './inputFields';
import { submitElection } from './submitElection';
import { usePrimaryCtaLabel } from './usePrimaryCtaLabel';
import { useVoluntaryCorporateActionDetailsAmount } from './useVoluntaryCorporateActionDetailsAmount';
import { useVoluntaryCorporateActionDetailsContent } from './useVoluntaryCorporateActionDetailsContent';
import { useVoluntaryCorporateActionDetailsInputs } from './useVoluntaryCorporateActionDetailsInputs';

type Props = {
  action: CorporateAction;
  buyingPower: number | undefined;
  /** The investment cash. */
  tmAccountId: string | undefined;
  refetch: () => unknown;
};

export function InvestmentsVoluntaryCorporateActionsDetails({ action, buyingPower, tmAccountId, refetch }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const now = useNow(action.expiryDate);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const descriptionDrawer = useIsVisible();
  const confirmationModal = useIsVisible();
  const postSubmissionModal = useIsVisible();

  const { inputFields, inputComponentProps, hasDirtyInputField } = useVoluntaryCorporateActionDetailsInputs(action);
  const amounts = useVoluntaryCorporateActionDetailsAmount(action, inputComponentProps);
  const { totalInputAmount, totalCostEstimate, hasCurrentEstimate, hasEstimateFailed } = amounts;
  const totalCost = totalCostEstimate?.totalAmount.amount;
  const setAside = getSetAside(action, totalCostEstimate?.fee.amount ?? 0);
  const content = useVoluntaryCorporateActionDetailsContent(action, buyingPower, totalCost, setAside);
  const ctaLabel = usePrimaryCtaLabel(action);
  const { customer: accounts } = useDepositAccounts();

  const currency = mapRicToTradingCurrency(action.ric);
  const isRightsIssue = Boolean(action.rightsIssueDetails);
  const isEditMode = getIsEditMode(action);
  const isOpen = isUndecided(action) && !getHasPastExpiryDate(action, now);
  const isAccountKnown = useKnownInvestmentAccount();
  const isBarred = useIsBarredFromBuying(isAccountKnown) && isRightsIssue;
  const exceedsEntitlement = totalInputAmount > action.entitledAmount;
  // The last estimate outlives the entry that it was for. Without a balance, the bank decides.
  const isNothingChosen = totalInputAmount === 0;
  const isAffordable =
    !isRightsIssue || isNothingChosen || buyingPower === undefined || isCovered(totalCost, buyingPower, setAside);
  const isCashMissing = isOpen && !exceedsEntitlement && hasCurrentEstimate && !isAffordable;
  const canConfirm =
    isOpen &&
    isWorthSending(action.status, totalInputAmount, hasDirtyInputField) &&
    !exceedsEntitlement &&
    hasCurrentEstimate &&
    isAffordable &&
    !(isBarred && asksForMore(action, totalInputAmount));

  // The answer brings a status in which nothing can be changed any more.
  const isChange = useRef(false);
  const submission = useSubmission(submitElection, {
    onDone() {
      confirmationModal.hide();
      if (!isRightsIssue || isChange.current) return postSubmissionModal.show();
      NavigationService.replace(Routes.InvestmentsVoluntaryCorporateActionsSubmissionSuccess, {
        corporateAction: action,
        subscribedShares: getRightIssueSubscribedShares(totalInputAmount, action.rightsIssueDetails),
        fee: totalCostEstimate?.fee.amount ?? 0,
        totalAmount: totalCost ?? 0,
      });
    },
    onRefused({ errorCode }) {
      confirmationModal.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
      void refetch();
    },
  });

  function handleConfirmOrder() {
    isChange.current = isEditMode;
    const unchanged = action.choices.slice(0, getSliceIndex(isRightsIssue));
    const choices = [...unchanged, ...inputFields].map(({ id, amount }) => ({ id, amount }));
    submission.submit({
      id: action.id,
      choices,
      reviewedChoices: action.choices.map(({ id, amount }) => ({ id, amount })),
    });
  }

  const estimate = isNothingChosen ? undefined : totalCostEstimate;
  const summary = getConfirmationModalKeyValues(t, locale, action, inputFields, estimate);
  const breakdown = estimate
    ? getRightsIssueConfirmationBreakdownKeyValues(t, action.ric, estimate.totalAmount.amount, estimate.fee.amount)
    : [];

  const inputError = exceedsEntitlement
    ? t('investments.voluntaryCorporateActions.details.input.error.exceedsEntitlement', {
        amount: formatDecimal(action.entitledAmount),
      })
    : isCashMissing
      ? t('investments.voluntaryCorporateActions.details.input.error.cash')
      : undefined;

  const headline = isRightsIssue ? (
    <Amount fontSize="l" amount={totalCost} currencyLabel={currency} />
  ) : (
    <ShareCount shares={totalInputAmount} />
  );

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={!isNothingChosen && headline}
    >
      <TopNavBar leftComponent={BackButtonProps} centerComponent={content.header} />
      <UserInputTemplate
        title={content.title}
        description={isOpen ? content.subtitle : undefined}
        keyboardAwareScrollViewEnabled
        isFooterBlurred={false}
        footerChildren={<KeyValueItems keyValues={content.footerKeyValues} hasMargin={false} />}
        primaryBtn={{ label: ctaLabel, isDisabled: !canConfirm, onPress: confirmationModal.show }}
      >
        <View style={styles.facts}>
          <Pill text={content.pillDescription} type={PillType.FREQUENCY} containerStyle={styles.pill} />
          <Button
            type="tertiary"
            size="SM"
            label={t('investments.voluntaryCorporateActions.details.aboutOffer')}
            onPress={descriptionDrawer.show}
          />
        </View>
        {isOpen && isBarred && (
          <View style={styles.notices}>
            <TradeNotices isAccountKnown={isAccountKnown} />
          </View>
        )}
        <NoteCard
          isVisible={isOpen && action.status === Status.Rejected}
          description={t('investments.voluntaryCorporateActions.details.rejected')}
        />
        <View style={styles.inputs}>
          {inputComponentProps.map(({ id, helperText, ...input }, index) => (
            <View key={id}>
              <PlusMinusNumericInput
                {...input}
                interval={INPUT_INTERVAL.intervalIncrement}
                isDisabled={!isOpen}
                errorMessage={index === inputComponentProps.length - 1 ? inputError : undefined}
              />
              {helperText && (
                <Text type="Label2LightGrey700" textAlign="center" mt="XS" aria-live="polite">
                  {helperText}
                </Text>
              )}
            </View>
          ))}
          {hasEstimateFailed && (
            <View style={styles.failure}>
              <Text type="Label1LightNegative" role="alert">
                {t('investments.voluntaryCorporateActions.details.estimate.error')}
              </Text>
              <Button type="secondary" size="SM" label={t('common.tryAgain')} onPress={amounts.retryEstimate} />
            </View>
          )}
        </View>
        {isCashMissing && tmAccountId && accounts && buyingPower !== undefined && (
          <AmountShortfallInsightBox
            currencyCode={currency}
            tmAccountId={tmAccountId}
            accounts={accounts}
            totalAvailableBalanceToBuy={buyingPower}
            totalEstimatedCost={Decimal.sub(totalCost ?? 0, setAside).toNumber()}
            bufferRate={0}
            descriptionTranslationString="investments.voluntaryCorporateActions.details.transferMoney"
          />
        )}
      </UserInputTemplate>

      <ScrollViewDrawer
        title={t('investments.voluntaryCorporateActions.details.aboutOffer')}
        isVisible={descriptionDrawer.isVisible}
        onDismiss={descriptionDrawer.hide}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: descriptionDrawer.hide }}
      >
        <Text type="BodyLightBlack" mx="L">
          {content.descriptionDrawerContent}
        </Text>
      </ScrollViewDrawer>
      <ConfirmationModal
        isVisible={confirmationModal.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        keyValues={[...summary, ...breakdown]}
        onConfirm={handleConfirmOrder}
        onDismiss={confirmationModal.hide}
      />
      <SuccessMenuModal
        isVisible={postSubmissionModal.isVisible}
        onClose={postSubmissionModal.hide}
        menuTitle={t('investments.voluntaryCorporateActions.details.submitted.title')}
        menuDescription={t('investments.voluntaryCorporateActions.details.submitted.description')}
        primaryButton={{ label: t('common.cta.gotIt'), onPress: postSubmissionModal.hide }}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  facts: { alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.M },
  pill: { alignSelf: 'center' },
  notices: { gap: Spacings.M, marginHorizontal: Spacings.L, marginBottom: Spacings.M },
  inputs: { gap: Spacings.L, marginHorizontal: Spacings.L },
  failure: { alignItems: 'center', gap: Spacings.S },
});
