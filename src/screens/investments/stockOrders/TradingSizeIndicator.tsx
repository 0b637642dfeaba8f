import './tradingSizeTexts';
import { StyleSheet } from 'react-native';
import { addCommas } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';

type Props = { supportFractionalTrading?: boolean | null; lotSize?: number | null };

/** How few shares can be traded: a board lot, or a part of one share. Nothing where the bank says neither. */
export function TradingSizeIndicator({ supportFractionalTrading, lotSize }: Props) {
  const t = useTranslation();
  if (!lotSize && !supportFractionalTrading) return null;

  const text = lotSize
    ? t('investments.order.lotSizeTrading', { lotSize: addCommas(String(lotSize)) })
    : t('investments.order.fractionalTradingAvailable');
  return <Pill type={PillType.FREQUENCY} text={text} containerStyle={styles.centred} />;
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
