/*
 * Draws the keypad as rows of keys and hands each press to `onPress` as a bare key, without its
 * image. `CalculatorButtons` gives every key of the grid the same `onPress` and `showDot`, and
 * `CalculatorButton` works out its own label, picture and colours from the key's type. Nothing is
 * remembered here, so what has been keyed in has to be kept by whoever supplies `onPress`.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { isDot } from './arithmetic';
import type { ButtonSpec, CalculatorKey } from './buttonSpec';
import './texts';

/**
 * Height of every key and width of the symbol column. The other keys share what is left of the row
 * through `flex: 1`.
 */
const KEY_SIZE = 64;

const SYMBOL_NAMES = {
  '+': 'common.calculator.plus',
  '-': 'common.calculator.minus',
  '*': 'common.calculator.times',
  '/': 'common.calculator.dividedBy',
} as const;

type KeypadProps = { onPress: (key: CalculatorKey) => void; showDot: boolean };

export function CalculatorButtons({
  buttons,
  ...keypad
}: KeypadProps & { buttons: readonly (readonly ButtonSpec[])[] }) {
  // A row is identified by its first key, so no two rows may begin with the same value.
  return buttons.map((row) => (
    <View key={row[0]?.value} style={styles.row}>
      {row.map((button) => (
        <CalculatorButton key={button.value ?? button.type} {...button} {...keypad} />
      ))}
    </View>
  ));
}

export function CalculatorButton({ image, onPress, showDot, ...key }: ButtonSpec & KeypadProps) {
  const t = useTranslation();
  const isSymbol = key.type === 'symbol';
  // A hidden dot keeps its space, so its neighbours stay in their columns. It still answers a
  // press, and `pressKey` leaves the amount alone for a dot at 0 decimal places.
  const isHidden = !showDot && isDot(key.value ?? '');
  // Digits are announced as they are and symbols by name. The delete key has no value, so `??`
  // brings in its text.
  const label = key.type === 'symbol' ? t(SYMBOL_NAMES[key.value]) : (key.value ?? t('common.calculator.delete'));

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-hidden={isHidden}
      tabIndex={isHidden ? -1 : 0}
      testID={key.value ? `${key.type}-${key.value}` : key.type}
      onPress={() => onPress(key)}
      style={({ pressed }) => [
        styles.key,
        isSymbol ? styles.symbol : styles.number,
        pressed && !isHidden && { backgroundColor: isSymbol ? ColorsHex.HIGHLIGHT : ColorsHex.GREY100 },
      ]}
    >
      {image ? (
        <Image source={getImage(image)} resizeMode="contain" style={styles.image} />
      ) : (
        <Text type="H3MediumBlack" mt="XS" selectable={false}>
          {isHidden ? '' : key.value}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  key: {
    height: KEY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.SM,
    outlineOffset: -2,
  },
  number: { flex: 1 },
  symbol: { width: KEY_SIZE },
  image: { width: Spacings.L, height: Spacings.L },
});
