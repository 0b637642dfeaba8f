/*
 * Lists a merchant's offers as bordered boxes, each with its title and whichever of condition, end
 * date, referral code and QR code it has. Copying is handled inside the box, while a QR code is
 * passed up through onOpenQrCode, so one drawer can serve the whole list.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CopyButton } from '#/components/copyButton/CopyButton';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { PageBlock } from '#/components/picturePage/PicturePage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { MerchantOffer } from '../offers';

/**
 * The title goes along with the code so that the drawer can be named after the offer.
 */
type OpenQrCode = (source: MerchantOffer['qrCode'], title: string) => void;

function Offer({ offer, onOpenQrCode }: { offer: MerchantOffer; onOpenQrCode: OpenQrCode }) {
  const t = useTranslation();
  const { title, condition, endDate, referralCode, qrCode } = offer;
  // Called even without a referral code, since hooks may not be conditional. The button that uses
  // it is drawn only when there is a code.
  const copy = useCopyToClipboard(referralCode);
  // An empty or null date becomes undefined here. What the formatter makes of that is not shown,
  // because the row with the period needs an endDate.
  const date = useDayjsi18n().getLocalisedFormat('dayMonthYear', endDate || undefined);
  // The last row appears when there is a referral code or a QR code. With both, they are pushed to
  // opposite ends; with one alone, it sits at the end of the row.
  return (
    <View style={styles.offer}>
      <Text type="Label1BoldBlack">{title}</Text>
      {condition ? <Text type="Label1LightBlack">{condition}</Text> : null}
      {endDate ? (
        <View style={styles.row}>
          <KivIcon name="date" size={14} color={Colors.Supporting.grey700} />
          <Text type="Label2LightGrey700">{t('discover.merchants.offer.period', { date })}</Text>
        </View>
      ) : null}
      {(referralCode || qrCode) && (
        <View style={[styles.row, referralCode && qrCode ? styles.spread : styles.end]}>
          {referralCode && (
            <View style={styles.row}>
              <Text type="Label1MediumBlack">{t('discover.merchants.offer.code', { code: referralCode })}</Text>
              <CopyButton aria-label={t('discover.merchants.offer.copyCode', { code: referralCode })} onPress={copy} />
            </View>
          )}
          {qrCode && (
            <View style={styles.qrButton}>
              <Button
                size="SM"
                type="secondary"
                label={t('discover.merchants.offer.qrCode')}
                onPress={() => onOpenQrCode(qrCode, title)}
              />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

type Props = { offers: readonly MerchantOffer[]; onOpenQrCode: OpenQrCode };

/** Shows nothing without offers. */
export function MerchantOfferSectionV2({ offers, onOpenQrCode }: Props) {
  const t = useTranslation();
  // Returning here also drops the block's title, so no heading stands over an empty list. The hook
  // above has to come first.
  if (offers.length === 0) return null;
  return (
    <PageBlock title={t('discover.merchants.offers')}>
      {offers.map((offer) => (
        <Offer key={offer.id} offer={offer} onOpenQrCode={onOpenQrCode} />
      ))}
    </PageBlock>
  );
}

/**
 * The row style serves the date, the code with its copy button, and the line that holds both
 * codes. There end or spread is added to it and changes only how the free width is shared.
 */
const styles = StyleSheet.create({
  offer: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  end: { justifyContent: 'flex-end' },
  spread: { justifyContent: 'space-between' },
  qrButton: { width: 111 },
});
