/*
 * Draws a card picture beside what was earned this month, as dollars or as miles. DebitCardBody
 * lays out the row and hands its props on to EarnMoney, which chooses the figure: cashback comes
 * from the caller, miles from useEarnedThisMonth. An undefined figure means "not known", and
 * UnknownFigure takes its place.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { ZephyrText } from '../zephyr/ZephyrText';
import { useEarnedThisMonth } from './useEarnedThisMonth';

/**
 * earnedReward is ignored when the reward is miles. Zero is a real figure and is shown; only
 * undefined counts as unknown.
 */
type Props = { earnedReward: number | undefined; isCashbackReward: boolean };

/**
 * Busy only while a figure may still come: after an error aria-busy is false, though there is no
 * figure.
 */
export function EarnMoney({ earnedReward, isCashbackReward }: Props) {
  const t = useTranslation();
  const styles = useStyles();
  // Both hooks run on every render, because React forbids calling them by condition. Of the
  // cashback one, only hasError is used.
  const cashback = useEarnedThisMonth('Cashback');
  const miles = useEarnedThisMonth('Zephyr');
  const earned = isCashbackReward ? earnedReward : miles.amount;
  // With cashback the error is the hook's, while the amount is the caller's. A known amount wins
  // over an error: 12.5 is still drawn when hasError is true.
  const { hasError } = isCashbackReward ? cashback : miles;

  return (
    <View aria-busy={earned === undefined && !hasError} style={styles.column}>
      {earned === undefined ? (
        <UnknownFigure hasError={hasError} />
      ) : isCashbackReward ? (
        <Amount amount={earned} currencyLabel="HKD" fontSize="m" />
      ) : (
        <ZephyrText
          postIconText={formatDecimal(earned, 0)}
          iconSize={18}
          iconColor={ColorsHex.ZEPHYR}
          fontType="H3BoldBlack"
          containerStyle={styles.miles}
        />
      )}
      <Text type="Label2LightGrey700" textAlign="center">
        {t('cards.cvp.entry.earnedThisMonth')}
      </Text>
    </View>
  );
}

/** As high as the figure, which then moves nothing. */
function UnknownFigure({ hasError }: { hasError: boolean }) {
  const t = useTranslation();
  return (
    <View style={unknown.figure}>
      {hasError ? (
        <Text type="Label2LightGrey700" textAlign="center">
          {t('cards.cvp.entry.earned.unavailable')}
        </Text>
      ) : (
        <RectangleLoadingSkeleton width={72} height={Spacings.M} borderRadius="circular" />
      )}
    </View>
  );
}

export function DebitCardBody(props: Props) {
  const t = useTranslation();
  const styles = useStyles();

  return (
    <View style={styles.row}>
      <View style={[styles.column, styles.first]}>
        <Image aria-hidden source={getImage('programmeDebitCard')} resizeMode="contain" style={styles.picture} />
        <Text type="Label2LightGrey700" textAlign="center">
          {t('cards.cvp.entry.debit.title')}
        </Text>
      </View>
      <View style={styles.divider} />
      <EarnMoney {...props} />
    </View>
  );
}

/**
 * Tied to the height of the drawn figure: whoever changes the font size there has to change this
 * number too.
 */
const unknown = StyleSheet.create({ figure: { height: 28, justifyContent: 'center' } });

/**
 * A hook, since the gap beside the miles depends on the screen size: XS by default, S on LARGE and
 * XLARGE. EarnMoney and DebitCardBody each call it.
 */
const useStyles = createDynamicStyleSheet(({ selectOnScreenSize }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', paddingHorizontal: Spacings.L },
  column: { flexShrink: 1, alignItems: 'center', gap: Spacings.XS },
  first: { paddingBottom: Spacings.L },
  divider: { width: 1, height: '70%', marginHorizontal: Spacings.S, backgroundColor: Colors.Supporting.grey200 },
  miles: { gap: selectOnScreenSize<number>(Spacings.XS, { LARGE: Spacings.S, XLARGE: Spacings.S }) },
  picture: { width: 72, height: 54 },
}));
