/*
 * Draws the top block of the fund page: the price with its date and change, a pill with the share
 * class, and boxes for asset class, risk and value at risk. It keeps no state and loads nothing,
 * so what shows follows from the props alone. The price, the pill and the boxes choose separately
 * between content, placeholder or message, so that one can stand there while another still loads.
 * Texts for the errors, the funds and the periods come from the modules imported for their side
 * effects.
 */
import '#/core/errors/texts';
import '#/domain/investments/orders/texts';
import './texts';
import './performance/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';
import { formatNAV } from '#/domain/funds/fundFigures';
import { DeltaLabel } from '../../common/DeltaLabel';
import type { FundProductDetailsFragment } from '../common/fundProduct.generated';
import type { FundPrice } from './FundDetailsTopBar';

type Props = FundPrice & {
  /**
   * Goes before nav: with it set, the message shows even where nav is still undefined, and no
   * skeleton waits for an answer that has failed.
   */
  hasPriceError: boolean;
  isLoading: boolean;
  product: FundProductDetailsFragment | undefined;
  /**
   * Text that is ready to show. Without it a skeleton stands here as long as isShareClassLoading
   * holds, and after that nothing does.
   */
  shareClass: string | undefined;
  isShareClassLoading: boolean;
  /** Without it the fund has only this share class. */
  onPressShareClass?: () => void;
};

// Placeholders take the room of what they stand for, so that nothing below them moves.
const SHARE_CLASS_HEIGHT = 36;
/**
 * Height of the skeletons alone. The real boxes get theirs from padding, border and two lines of
 * text, so a change to the box style or its fonts has to be followed here.
 */
const BOX_HEIGHT = 64;
const BOX_BORDER_WIDTH = 1;
const BOX_BORDER_RADIUS = Theme.borderRadius.l;

export function FundDetailsScreenHeader({
  nav,
  currency,
  deltaPercentage,
  chartType,
  hasPriceError,
  isLoading,
  product,
  shareClass,
  isShareClassLoading,
  onPressShareClass,
}: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Fonts of the three lines that a full price block stacks: date, price and change. These are
  // hook calls, so their number and order must stay the same on every render.
  const priceLines = [useFont('Label2LightGrey700'), useFont('H1BoldBlack'), useFont('Label1BoldGrey700')];
  // Line heights of 16, 40 and 20 would add up to 76. The skeleton takes this height and the
  // wrapper has it as its minimum, so a short message or a price without its change line leaves
  // the pill below where it was.
  const priceHeight = priceLines.reduce((height, { lineHeight }) => height + lineHeight, 0);

  // Stands alone beside the change, or goes as a parameter into the text about dividends when the
  // product has a dividendFrequency.
  const period = t(`mutualFunds.singleFund.navChart.period.${chartType}`);

  // The order of the cases counts: error, not yet known, known to have no price, price. The last
  // one reads nav.date and nav.nav, so undefined and null must be gone by then.
  function renderPrice() {
    if (hasPriceError) return <Text type="H4MediumBlack">{t('common.errors.modularError.title')}</Text>;
    // Undefined means that no answer has come yet, while null on the next line is an answer: the
    // fund has no price.
    if (nav === undefined) return <RectangleLoadingSkeleton width={180} height={priceHeight} borderRadius="m" />;
    if (nav === null) return <Text type="H4MediumBlack">{t('mutualFunds.product.details.nav.none')}</Text>;
    // The change line needs a finite percentage. The screen passes NaN for a class that is younger
    // than the chosen period, and then only the date and the price show.
    return (
      <>
        <Text type="Label2LightGrey700">
          {t('mutualFunds.product.details.nav', { date: dates.getLocalisedFormat('dayMonthYear', nav.date) })}
        </Text>
        <View style={styles.price}>
          <Text type="H1BoldBlack" hasTabularFigures>
            {formatNAV(nav.nav)}
          </Text>
          <Text type="H4LightGrey700">{currency}</Text>
        </View>
        {Number.isFinite(deltaPercentage) && (
          <View style={styles.change}>
            <DeltaLabel deltaPercentage={deltaPercentage} />
            <Text type="Label2LightGrey700">
              {product?.dividendFrequency ? t('mutualFunds.product.details.withoutDividends', { period }) : period}
            </Text>
          </View>
        )}
      </>
    );
  }

  // Without onPressShareClass the pill is disabled and loses its chevron, but still names the
  // class. The boxes vanish when there is neither loading nor a product. The value at risk is
  // checked by its type, so that a figure of 0 still gets its box.
  return (
    <View style={styles.header}>
      <View style={{ minHeight: priceHeight }}>{renderPrice()}</View>
      {shareClass ? (
        <PressableOpacity
          disabled={!onPressShareClass}
          aria-label={`${t('mutualFunds.product.details.shareClass.change')}: ${shareClass}`}
          onPress={onPressShareClass}
          rootStyle={styles.shareClass}
          viewStyle={styles.shareClassView}
        >
          <Text type="Label1MediumBlack">{shareClass}</Text>
          {onPressShareClass && <Icon name="chevronDown" size={Spacings.M} />}
        </PressableOpacity>
      ) : (
        isShareClassLoading && (
          <View style={styles.shareClass}>
            <RectangleLoadingSkeleton width={140} height={SHARE_CLASS_HEIGHT} borderRadius="circular" />
          </View>
        )
      )}
      {isLoading ? (
        <View style={styles.boxes}>
          <RectangleLoadingSkeleton width="48%" height={BOX_HEIGHT} borderRadius="l" />
          <RectangleLoadingSkeleton width="48%" height={BOX_HEIGHT} borderRadius="l" />
        </View>
      ) : (
        product && (
          <View style={styles.boxes}>
            <Box
              label={t(`mutualFunds.product.details.assetClass.${product.fundAssetClass}`)}
              value={`${t('mutualFunds.product.details.risk')} ${t('mutualFunds.product.details.risk.value', { risk: product.risk })}`}
            />
            {typeof product.valueAtRisk === 'number' && (
              <Box label={t('mutualFunds.product.details.VaR')} value={floatToPercentage(product.valueAtRisk)} />
            )}
          </View>
        )
      )}
    </View>
  );
}

/**
 * Both boxes stretch equally, so two share the row and a single one fills it.
 */
function Box({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.box}>
      <Text type="Label2LightGrey700">{label}</Text>
      <Text type="Label1MediumBlack">{value}</Text>
    </View>
  );
}

/**
 * The pill's radius is half its minimum height, 36 / 2 = 18, which makes its ends round like those
 * of its circular skeleton.
 */
const styles = StyleSheet.create({
  header: { padding: Spacings.L, paddingTop: Spacings.M, backgroundColor: Colors.Primary.white },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: Spacings.S },
  change: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  shareClass: { alignSelf: 'flex-start', marginTop: Spacings.M },
  shareClassView: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    minHeight: SHARE_CLASS_HEIGHT,
    paddingHorizontal: Spacings.M,
    borderRadius: SHARE_CLASS_HEIGHT / 2,
    backgroundColor: Colors.Supporting.grey100,
  },
  boxes: { flexDirection: 'row', gap: Spacings.S, marginTop: Spacings.M },
  box: {
    flex: 1,
    padding: Spacings.SM,
    borderWidth: BOX_BORDER_WIDTH,
    borderColor: Colors.Supporting.grey200,
    borderRadius: BOX_BORDER_RADIUS,
  },
});
