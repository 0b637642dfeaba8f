import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';

const PREVIEW_AVATAR_SIZE = 30;

interface EntityListingPreviewProps {
  name: string;
  /** Elements that fill the round picture; an avatar wins over a pattern. */
  pattern?: ReactNode;
  avatar?: ReactNode;
}

/** How a goal, account or loan will look in a list, while the customer names it. */
export function EntityListingPreview({ name, pattern, avatar }: EntityListingPreviewProps) {
  const styles = useStyles();
  const placeholder = (
    <View style={[styles.row, styles.placeholder]}>
      <View style={styles.placeholderCircle} />
      <View style={styles.placeholderBar} />
    </View>
  );

  return (
    <View aria-hidden style={styles.frame}>
      {placeholder}
      <View style={[styles.row, styles.preview]}>
        <View style={styles.picture}>
          {avatar ?? pattern ?? (
            <Gradient gradient="BrandDebit" direction="topLeftToBottomRight" style={StyleSheet.absoluteFill} />
          )}
        </View>
        <View style={styles.name}>
          {name ? (
            <Text type="Label1MediumBlack" numberOfLines={1}>
              {name}
            </Text>
          ) : (
            <View style={styles.placeholderBar} />
          )}
        </View>
      </View>
      {placeholder}
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue: r }) => ({
  frame: { ...dynamicContainer(r(177), Colors.Supporting.grey100), alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: r(8),
    padding: r(8),
    marginVertical: r(3),
    borderRadius: Theme.borderRadius.m,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  placeholder: { right: r(40) },
  placeholderCircle: dynamicContainer(r(15), Colors.Supporting.grey200),
  placeholderBar: { width: r(71), height: r(9), borderRadius: r(9), backgroundColor: Colors.Supporting.grey200 },
  preview: { left: r(17), paddingRight: r(41), boxShadow: `0 1px 5px ${colorOfOpacity(Colors.Primary.black, 0.1)}` },
  picture: {
    ...dynamicContainer(r(PREVIEW_AVATAR_SIZE)),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  name: { minWidth: r(87), maxWidth: r(170) },
}));
