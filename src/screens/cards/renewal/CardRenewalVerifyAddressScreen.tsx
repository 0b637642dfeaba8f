import './texts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { DateValue } from '#/components/dates/hongKongTime';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { DeliveryAddress, useDeliveryAddress } from '../replacement/DeliveryAddress';
import { useCardRenewalInfo } from './useCardRenewalInfo';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** Set once the customer has been asked for the address. */
    HAS_VIEWED_CARD_RENEWAL_ADDRESS_CONFIRMATION: true;
  }
}

function CardExpiryMessage(dates: { cardExpiryDate: DateValue; addressConfirmationDeadline: DateValue }) {
  const t = useTranslation();
  const calendar = useDayjsi18n();
  return (
    <Text type="Label1LightBlack" textAlign="center" mx="XL">
      {t('cards.cardRenewal.verifyAddress.description', {
        cardExpiryDate: calendar.getLocalisedFormat('monthYear', dates.cardExpiryDate),
        addressConfirmationDeadline: calendar.getLocalisedFormat('dayMonthYear', dates.addressConfirmationDeadline),
      })}
    </Text>
  );
}

function AddressConfirmationSuccessModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useTranslation();
  const runInFront = useRunInFront();
  const title = t('cards.cardRenewal.verifyAddress.success.title');
  return (
    <CustomMenuModal
      isVisible={isVisible}
      aria-label={title}
      theme="Trust"
      isFooterBlurred={false}
      hideCancelButton
      onClose={onClose}
      afterClose={() => runInFront(NavigationService.goBack)}
      primaryBtn={{ label: t('common.cta.done'), onPress: onClose }}
    >
      <View style={styles.success}>
        <CircleView size={40} backgroundColor={Colors.Primary.black} style={styles.icon}>
          <KivIcon name="tick" size={24} color={Colors.Primary.white} />
        </CircleView>
        <Text type="H3BoldBlack" textAlign="center">
          {title}
        </Text>
        <Text type="Label1LightBlack" textAlign="center">
          {t('cards.cardRenewal.verifyAddress.success.description')}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

export function CardRenewalVerifyAddressScreen() {
  const t = useTranslation();
  const { confirmationRecord, renewalRecord, confirmationLoading, confirmAddress, ...queries } = useCardRenewalInfo();
  const address = useDeliveryAddress();
  const success = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { isLoading, hasError, refetch } = combineQueries(
    queries.cardQuery,
    queries.addressConfirmationQuery,
    queries.renewalQuery,
    address,
  );
  const isAsked = Boolean(confirmationRecord);
  useEffect(() => {
    if (isAsked) void setItem(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_ADDRESS_CONFIRMATION, new Date().toISOString());
  }, [isAsked]);

  const isComplete = confirmationRecord && renewalRecord && address.data;
  if (!isComplete && isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (!isComplete && (hasError || confirmationRecord)) return <FullscreenError withNavbar refetch={refetch} />;

  const isConfirmed = confirmationRecord?.confirmed;
  const confirm = () =>
    confirmAddress().then(success.show, (error: unknown) =>
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) }),
    );

  return (
    <FlowWrapper hasHeader leftComponent={CloseButtonProps} centerComponent={t('cards.cardRenewal.title')}>
      {confirmationRecord && renewalRecord && address.data ? (
        <UserInputTemplate
          backgroundColor={Colors.Supporting.background}
          isFooterBlurred={false}
          imageComponent={<Illustration imageType="cardInThePost" imageSize="FULL_PAGE" />}
          title={t(`cards.cardRenewal.verifyAddress.${isConfirmed ? 'success.title' : 'title'}`)}
          titleFontType="H3MediumBlack"
          description={isConfirmed ? t('cards.cardRenewal.verifyAddress.success.description') : undefined}
          primaryBtn={
            isConfirmed
              ? { label: t('common.cta.gotIt'), onPress: NavigationService.goBack }
              : {
                  label: t('cards.cardRenewal.verifyAddress.confirm'),
                  isLoading: confirmationLoading,
                  onPress: confirm,
                }
          }
        >
          {!isConfirmed && (
            <CardExpiryMessage
              cardExpiryDate={renewalRecord.cardExpiryDate}
              addressConfirmationDeadline={confirmationRecord.addressConfirmationDeadline}
            />
          )}
          <View style={styles.address}>
            <DeliveryAddress address={address.data} entryRoute={Routes.CardRenewalVerifyAddress} />
          </View>
        </UserInputTemplate>
      ) : (
        <InfoTemplate
          image="cardInThePost"
          title={t('cards.cardRenewal.none.title')}
          description={t('cards.cardRenewal.none.description')}
          btnLabel={t('common.cta.gotIt')}
          onBtnPress={NavigationService.goBack}
        />
      )}
      <AddressConfirmationSuccessModal isVisible={success.isVisible} onClose={success.hide} />
      {errorAlert}
    </FlowWrapper>
  );
}

const styles = StyleSheet.create({
  success: { alignItems: 'center', paddingHorizontal: 2 * Spacings.XL },
  icon: { marginBottom: Spacings.M },
  // With the block's own inset, as far in as the text above.
  address: { marginHorizontal: Spacings.XL - Spacings.L },
});
