/*
 * Shows a transfer for a last look before it is sent: the chosen stocks, the broker, the
 * customer's personal details and the terms. Stocks, broker and the terms tick come from the
 * `investments.transferOut` state, the personal details from a query. Sending takes two steps: the
 * page's button checks the broker's fields again and shows the popup, and only the popup's own
 * button leads to `onConfirm`. The edit links open modal routes on top of this page.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { setTransferOutIsTncChecked } from '../../state/transferOutState';
import { ConfirmationBrokerDetailsGroup } from '../broker/ConfirmationBrokerDetailsGroup';
import { isFilledIn, validateAllFields } from '../broker/validateField';
import { usePersonalDetails } from '../personalDetails/usePersonalDetails';
import { isChosen } from '../stocks/stocksToTransfer';
import { ConfirmationItem } from './ConfirmationItem';
import { ConfirmationModal } from './ConfirmationModal';
import { ConfirmationSection } from './ConfirmationSection';
import { ConfirmationStockListGroup } from './ConfirmationStockListGroup';

/**
 * Returns a handler instead of navigating at once, so the result can be passed straight on as
 * `onPressEdit`. The two routes it accepts take no params.
 */
const open =
  (route: 'InvestmentsStockTransferOutStockSelectionModal' | 'InvestmentsStockTransferOutBrokerInputDetailsModal') =>
  () =>
    NavigationService.navigateWithParams(Routes[route]);

/**
 * Shared by the edit link of the broker's section and by the send button when the check of the
 * fields fails.
 */
const openBrokerDetails = open('InvestmentsStockTransferOutBrokerInputDetailsModal');

/**
 * The caller does the sending and reports it through `isSubmitting`, which puts the button into
 * its loading state and locks the terms checkbox meanwhile.
 */
export function Confirmation({ isSubmitting, onConfirm }: { isSubmitting: boolean; onConfirm: () => void }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const dispatch = useTypedDispatch();
  const popup = useIsVisible();
  const { stocksToTransferOut, selectedExchangeCountryCode, brokerDetails, isTncChecked } = useTypedSelector(
    (state) => state.investments.transferOut,
  );
  // The mapping behind `personal` gives undefined for a customer without a main account. As long
  // as it is missing, the send button stays disabled.
  const { data: personal, isLoading, refetch } = usePersonalDetails();

  // Whatever is missing disables the button, but a badly formed broker field does not: an account
  // name of "A.B." is filled in, so the button can be pressed, the check then fails on the dots
  // and the broker's page opens with the field marked. For the personal details, data comes before
  // loading, so rows at hand stay during a reload; the skeleton shows only without data, and the
  // error block when nothing is loading either. With no country selected, the stock list is headed
  // as Hong Kong.
  return (
    <>
      <UserInputTemplate
        title={t('investments.stockTransferFlow.confirmation.title')}
        primaryBtn={{
          label: t('investments.stockTransferFlow.confirmation.send'),
          isDisabled: !isTncChecked || !personal || !stocksToTransferOut.some(isChosen) || !isFilledIn(brokerDetails),
          isLoading: isSubmitting,
          // The system's back leaves the broker's page without its check.
          onPress: () => (validateAllFields(brokerDetails, dispatch) ? popup.show() : openBrokerDetails()),
        }}
      >
        <View style={styles.sections}>
          <ConfirmationStockListGroup
            stocks={stocksToTransferOut}
            country={selectedExchangeCountryCode ?? InvestmentExchangeCountryCode.Hk}
            onPressEdit={open('InvestmentsStockTransferOutStockSelectionModal')}
          />
          <ConfirmationBrokerDetailsGroup onPressEdit={openBrokerDetails} />
          <ConfirmationSection title={t('investments.stockTransferFlow.confirmation.section.personal')}>
            {personal ? (
              <>
                <ConfirmationItem
                  title={t('investments.stockTransferFlow.confirmation.fullName')}
                  values={[personal.fullName]}
                />
                {personal.chineseName && (
                  <ConfirmationItem
                    title={t('investments.stockTransferFlow.confirmation.chineseName')}
                    values={[personal.chineseName]}
                  />
                )}
                <ConfirmationItem
                  title={t('investments.stockTransferFlow.confirmation.accountNumber')}
                  values={[personal.accountNumber]}
                />
                <ConfirmationItem
                  title={t('investments.stockTransferFlow.confirmation.idCardNumber')}
                  values={[personal.idCardNumber]}
                />
                <ConfirmationItem
                  title={t('investments.stockTransferFlow.confirmation.dateOfBirth')}
                  values={[dates.getLocalisedFormat('dayMonthYear', personal.dateOfBirth)]}
                />
              </>
            ) : isLoading ? (
              <RectangleLoadingSkeleton width="60%" height={16} borderRadius="m" />
            ) : (
              <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
            )}
          </ConfirmationSection>
          <Checkbox
            checked={isTncChecked}
            onChange={(isChecked) => dispatch(setTransferOutIsTncChecked(isChecked))}
            text={t('investments.stockTransferFlow.confirmation.terms')}
            isDisabled={isSubmitting}
          />
        </View>
      </UserInputTemplate>
      <ConfirmationModal popup={popup} brokerName={brokerDetails.brokerName} onConfirm={onConfirm} />
    </>
  );
}

const styles = StyleSheet.create({ sections: { gap: Spacings.M, marginHorizontal: Spacings.L } });
