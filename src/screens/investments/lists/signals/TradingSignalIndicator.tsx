/*
 * Shows one trading signal as a title with an arrow, in a small or a large form. The sign of the
 * score decides both the look, through the shared hook, and the sentence for screen readers,
 * through a function here. The two have to agree on which scores mean no signal.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useTradingSignalIndicatorProps } from './useTradingSignalIndicatorProps';

export const SMALL_SVG_SIZE = 8;
export const LARGE_SVG_SIZE = 12;

type Props = { title: string; score?: number | null; size?: 'S' | 'L' };

/**
 * Only the sign of the score counts: 0.2 and 5 both give rising, -1 gives falling, and 0, null and
 * undefined give none.
 */
function getSpokenText(score: number | null | undefined): TextKey {
  if (!score) return 'investments.tradingSignalSimplified.none';
  return score > 0 ? 'investments.tradingSignalSimplified.rising' : 'investments.tradingSignalSimplified.falling';
}

/** Which way the trading signals of one horizon point. */
export function TradingSignalIndicator({ title, score, size = 'L' }: Props) {
  const t = useTranslation();
  const { hasSignal, titleFontType, smallTitleFontType, color, SignSvg } = useTradingSignalIndicatorProps(score);
  const isSmall = size === 'S';
  const fontType = isSmall ? smallTitleFontType : titleFontType;
  // Makes the view one accessible element, so a screen reader speaks one sentence that includes
  // the title, even where the title is not drawn.
  const spoken = { accessible: true, role: 'img', 'aria-label': t(getSpokenText(score), { term: title }) } as const;

  // The small form drops title and border when there is no signal; the large one keeps both and
  // puts the text in place of the arrow.
  if (isSmall && !hasSignal) {
    return (
      <View {...spoken} style={styles.empty}>
        <Text type={fontType}>{t('investments.tradingSignalSimplified.noSignal')}</Text>
      </View>
    );
  }
  return (
    <View {...spoken} style={[styles.row, isSmall ? styles.pill : styles.box, { borderColor: color }]}>
      <Text type={fontType} numberOfLines={1}>
        {title}
      </Text>
      {SignSvg ? (
        <SignSvg size={isSmall ? SMALL_SVG_SIZE : LARGE_SVG_SIZE} />
      ) : (
        <Text type={fontType}>{t('investments.tradingSignalSimplified.noSignal')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { justifyContent: 'center', height: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.XS },
  pill: { minWidth: 50, height: 16, paddingHorizontal: Spacings.XS, borderWidth: 0.5, borderRadius: 7 },
  box: { padding: Spacings.S, borderWidth: 1, borderRadius: 12 },
});
