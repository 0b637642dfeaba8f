import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { getUnderlineColor } from '#/designKit/inputFrame/inputStyles';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { getGroundColors, useGround } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getFonts } from '#/designKit/typography/getFonts';
import { FakeCursor } from './FakeCursor';

export const TEST_ID = 'CHAR_INPUT_TEST_ID';
export const MASKING_DELAY = 500;
export const INPUT_FONT_TYPE = 'H3LightBlack';

const DOT_SIZE = 8;

type Props = {
  value: string;
  masked?: boolean;
  isForceVisible?: boolean;
  /** Shows the underline. */
  editing?: boolean;
  /** Holds the cursor. */
  isActive?: boolean;
  hasError?: boolean;
};

/** One cell of a code. A masked one shows its character for a moment, then a dot. */
export function CharInput({ value, masked, isForceVisible = false, editing, isActive = false, hasError }: Props) {
  const styles = useStyles();
  const ground = useGround();
  const [isMasked, setIsMasked] = useState(false);

  useEffect(() => {
    if (!masked || !value) {
      setIsMasked(false);
      return;
    }
    const timer = setTimeout(() => setIsMasked(true), MASKING_DELAY);
    return () => clearTimeout(timer);
  }, [masked, value]);

  const character =
    isMasked && !isForceVisible ? (
      <View style={[styles.dot, { backgroundColor: getGroundColors(ground).text }]} />
    ) : (
      <Text type={INPUT_FONT_TYPE}>{value}</Text>
    );

  return (
    <View
      testID={TEST_ID}
      style={[
        styles.cell,
        editing && styles.editing,
        (isActive || hasError) && { borderBottomColor: getUnderlineColor(isActive, hasError, ground) },
      ]}
    >
      {value ? character : null}
      {isActive && <FakeCursor />}
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveFontValue }) => {
  const { fontSize } = getFonts(getResponsiveFontValue)[INPUT_FONT_TYPE];
  return {
    cell: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 2 * fontSize,
      maxWidth: 1.5 * fontSize,
      paddingBottom: fontSize / 5,
    },
    // Darker than other underlines: it is all that shows of an empty cell.
    editing: {
      borderBottomWidth: 1.5,
      borderBottomColor: Colors.Supporting.grey400,
      marginHorizontal: Spacings.XS,
      maxWidth: 3 * fontSize,
    },
    dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
  };
});
