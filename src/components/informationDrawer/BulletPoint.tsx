/*
 * Draws one point of a list: a small round bullet and beside it the text, in the body font of the
 * drawer's sections. The styles come from an exported function that other style sheets can call
 * too, and `useStyles` feeds it the responsive font function.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { GetResponsiveFontValue } from '#/designKit/theme/screenDimensions';
import { FontHierarchy } from '#/designKit/typography/FontType';
import { getLineHeight } from '#/designKit/typography/getFonts';
import { INFORMATION_DRAWER_SECTION_BODY_FONT } from './InformationDrawerSection';

const BULLET_SIZE = 5;

/**
 * The box around the bullet is as high as one `Label1` line and stays at the top of the row, so
 * the bullet keeps to the start of a text that wraps. `as const` keeps values such as 'row' as
 * literals, which style types ask for.
 */
export function createDynamicBulletPointStyles(getResponsiveFontValue: GetResponsiveFontValue) {
  return {
    row: { flexDirection: 'row', alignItems: 'flex-start', marginRight: Spacings.L },
    nestedRow: { marginLeft: Spacings.L },
    bulletBox: {
      justifyContent: 'center',
      height: getLineHeight(FontHierarchy.Label1, getResponsiveFontValue),
      marginHorizontal: Spacings.S,
    },
    bullet: {
      width: BULLET_SIZE,
      height: BULLET_SIZE,
      borderRadius: BULLET_SIZE / 2,
      backgroundColor: Colors.Supporting.grey700,
    },
  } as const;
}

export function BulletPoint({ isNested, children }: { isNested?: boolean; children: ReactNode }) {
  const styles = useStyles();

  return (
    <View style={[styles.row, isNested && styles.nestedRow]}>
      <View style={styles.bulletBox}>
        <View style={styles.bullet} />
      </View>
      <Text type={INFORMATION_DRAWER_SECTION_BODY_FONT}>{children}</Text>
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveFontValue }) =>
  createDynamicBulletPointStyles(getResponsiveFontValue),
);
