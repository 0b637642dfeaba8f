/*
 * Shows one voucher in a drawer, in a form chosen by its status: an unused one has a QR code and a
 * button to redeem it, a used one a picture and no button. It holds no state of its own. When the
 * parent passes the redeemed voucher in place of the open one, the same drawer changes form
 * without closing.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { QRCode } from '#/components/qrCode/QRCode';
import { VoucherStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { KivPlusVoucherFragment } from '#/domain/rewards/kivPlus/voucher.generated';

/**
 * Upper limit for the side of the QR code, in layout units.
 */
const MAX_QR_SIZE = 200;

type Props = {
  voucher: KivPlusVoucherFragment;
  isVisible: boolean;
  /**
   * Puts the button in its loading state and withholds onDismiss, so the parent's closing steps,
   * with their new reading, do not run in the middle of a redemption.
   */
  isRedeeming: boolean;
  onRedeem: () => void;
  onDismiss: () => void;
};

export function VoucherDrawer({ voucher, isVisible, isRedeeming, onRedeem, onDismiss }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Half the window's width up to the limit: 360 wide gives 180, while 430 would give 215 and is
  // held at 200.
  const size = Math.min(useDimensions().width / 2, MAX_QR_SIZE);
  // Any other status counts as unused. A used voucher without a redemption date still shows its
  // expiry date below.
  const isUsed = voucher.status === VoucherStatus.Redeemed;
  const write = (date: string) => dates.getLocalisedFormat('dayMonthYear', date);

  return (
    <ScrollViewDrawer
      title={t('discover.kivPlus.voucher.title')}
      isVisible={isVisible}
      onDismiss={isRedeeming ? undefined : onDismiss}
      primaryBtn={
        isUsed ? undefined : { label: t('discover.kivPlus.voucher.redeem'), isLoading: isRedeeming, onPress: onRedeem }
      }
    >
      <View style={styles.body}>
        {isUsed ? (
          <Illustration imageType="kivPlusCoffee" imageSize="MODULE" />
        ) : (
          <>
            <QRCode value={voucher.qrCode} size={size} showLogo={false} showQRCode />
            <Text type="Label1LightGrey700" textAlign="center">
              {t('discover.kivPlus.voucher.scan')}
            </Text>
          </>
        )}
        <View style={styles.detail}>
          <KeyValueField keyTitle={t('discover.kivPlus.voucher.code')} value={voucher.qrCode} multipleLines />
          {isUsed && voucher.redeemedAt ? (
            <KeyValueField keyTitle={t('discover.kivPlus.voucher.usedOn')} value={write(voucher.redeemedAt)} />
          ) : (
            <KeyValueField keyTitle={t('discover.kivPlus.voucher.validUntil')} value={write(voucher.expiresAt)} />
          )}
        </View>
        <Text type="Label2LightGrey700" textAlign="center">
          {t('discover.kivPlus.voucher.terms')}
        </Text>
      </View>
    </ScrollViewDrawer>
  );
}

/**
 * The body centres its children, so the detail box needs its own stretch to fill the width.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacings.M, paddingHorizontal: Spacings.L },
  detail: {
    alignSelf: 'stretch',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
});
