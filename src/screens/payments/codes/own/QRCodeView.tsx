/*
 * Shows the customer's own FPS code, with an optional amount, and shares it as a picture.
 * QRCodeView loads the addresses, drops those a code cannot carry and picks one. ReceivingCode
 * builds the code from that address and the amount on each render and draws it twice: in the card,
 * and in a view out of sight that is meant for sharing. The chosen type is kept in the outer
 * component and the amount in the inner one, so switching the address keeps the amount.
 */
import '../texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { amountWithCurrency } from '#/components/numbers/money';
import { QRCode } from '#/components/qrCode/QRCode';
import { TagToggle } from '#/components/toggle/TagToggle';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { FpsProxyType, PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { InvisibleNumericInput } from '#/designKit/numericInput/InvisibleNumericInput';
import { NumericInputValue } from '#/designKit/numericInput/NumericInputValue';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getOwnProxies, maskProxy, type OwnProxy } from '#/domain/payments/fps/proxies';
import { useGetCustomerFpsProxies } from '#/domain/payments/fps/useGetCustomerFpsProxies';
import { buildReceivingCode, MAX_CODE_AMOUNT, MAX_PROXY_LENGTH } from '../format/buildReceivingCode';
import { useGetQRCodeFileName } from './useGetQRCodeFileName';

/**
 * The picture lies this far to the right inside a clipped box of one by one, so it is laid out and
 * drawn but not seen.
 */
const OFF_SCREEN = 9999;

/**
 * buildReceivingCode has room for a phone number or an e-mail address only. An address of 73
 * characters would bring the account template to 100, one over the limit, and the building would
 * throw during render.
 */
const fitsInCode = ({ type, values }: OwnProxy) =>
  type !== FpsProxyType.Hkid && (values.email?.length ?? 0) <= MAX_PROXY_LENGTH;

export function QRCodeView() {
  const t = useTranslation();
  const { data, hasError, refetch } = useGetCustomerFpsProxies();
  const [chosenType, setChosenType] = useState<FpsProxyType>();
  // Data is asked about first, so an error while data is there leaves the code on the screen.
  if (!data) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;

  const proxies = getOwnProxies(data.customer).filter(fitsInCode);
  // The customer's choice comes first, then an address that is registered, then whichever is left.
  // A chosen type that is no longer in the list falls through to the other two.
  const proxy =
    proxies.find(({ type }) => type === chosenType) ?? proxies.find((own) => own.registration) ?? proxies[0];
  // Reached when there are no addresses or when none of them fits in a code, since proxies[0] is
  // then undefined.
  if (!proxy) return <NoItemsView imageType="noPayee" description={t('payment.qrCode.own.noProxy')} />;

  // Whatever is not a phone number gets the e-mail label, which relies on fitsInCode having
  // dropped Hkid before.
  const options = proxies.map(({ type }) => ({
    value: type,
    label: t(type === FpsProxyType.Phone ? 'payment.qrCode.own.phone' : 'payment.qrCode.own.email'),
  }));
  // The toggle appears only when there is something to choose. It marks proxy.type, not
  // chosenType, so the automatic pick shows as selected before the customer has touched it.
  return (
    <ReceivingCode proxy={proxy}>
      {options.length > 1 && (
        <TagToggle options={options} selected={proxy.type} onChange={setChosenType} showBorder={false} />
      )}
    </ReceivingCode>
  );
}

function ReceivingCode({ proxy, children }: { proxy: OwnProxy; children: ReactNode }) {
  const t = useTranslation();
  // Undefined until something is typed. Without an amount, or with zero, the code is a static one
  // that leaves the sum to the payer; 88.8 makes it dynamic and is written as 88.80.
  const [amount, setAmount] = useState<number>();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Built on each render, so the card, the picture and the shared code cannot differ in address or
  // amount.
  const code = buildReceivingCode(proxy.values, amount);
  const { setViewShotRef, share } = useGetQRCodeFileName(code);
  // One element for both the card and the picture. It shows the address masked, while the code
  // itself holds it in full.
  const address = (
    <Text type="Label1MediumBlack" textAlign="center">
      {maskProxy(proxy.values)}
    </Text>
  );

  // A failed share is caught and shown as an alert. The second picture is hidden from screen
  // readers, which would otherwise meet the code twice, and collapsable={false} stops Android from
  // flattening away the view that the ref needs. The amount is tested with a conditional because a
  // bare 0 outside a Text breaks React Native.
  return (
    <StepTemplate
      primaryBtn={{ label: t('payment.qrCode.own.share'), onPress: () => share().catch(() => openErrorAlert()) }}
    >
      <View style={styles.card}>
        <View accessible role="img" aria-label={t('payment.qrCode.own.label')}>
          <QRCode value={code} showQRCode />
        </View>
        {address}
        {children}
        <View style={styles.amount}>
          <Text type="Label2LightGrey700" textAlign="center" aria-hidden>
            {t('payment.qrCode.own.amount')}
          </Text>
          <InvisibleNumericInput
            placeholder={t('payment.qrCode.own.amount')}
            value={amount}
            onChangeValue={setAmount}
            decimalPlace={2}
            maxValue={MAX_CODE_AMOUNT}
            returnKeyType="done"
          >
            <View style={styles.field}>
              <NumericInputValue fontType="H2BoldBlack" emptyText="0" />
              <View style={styles.edit}>
                <Icon name="edit" size={Spacings.ML} color={Colors.Primary.brand} />
              </View>
            </View>
          </InvisibleNumericInput>
        </View>
      </View>
      {!proxy.registration && (
        <>
          <Text type="Label2LightGrey700" textAlign="center">
            {t('payment.qrCode.own.notRegistered')}
          </Text>
          <Button
            type="secondary"
            size="SM"
            label={t('payment.qrCode.own.register')}
            onPress={() => NavigationService.navigateWithParams(Routes.SettingsFpsModalScreen)}
          />
        </>
      )}
      <View aria-hidden style={styles.hidden}>
        <View ref={setViewShotRef} collapsable={false} style={styles.picture}>
          <Text type="H4BoldBlack">{t('payment.qrCode.own.scanToPay')}</Text>
          <QRCode value={code} size={288} showQRCode />
          {address}
          {amount ? <Text type="H2BoldBlack">{amountWithCurrency(amount, PaymentCurrency.Hkd)}</Text> : null}
        </View>
      </View>
      {errorAlert}
    </StepTemplate>
  );
}

/**
 * The picture is placed absolutely with its own width of 368, so the one-by-one box around it
 * clips it without squeezing the 288 wide code.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  amount: { width: '75%', marginTop: Spacings.S },
  field: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.Supporting.grey300,
  },
  edit: { position: 'absolute', right: 0 },
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  picture: {
    position: 'absolute',
    left: OFF_SCREEN,
    width: 368,
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.L,
    backgroundColor: Colors.Primary.white,
  },
});
