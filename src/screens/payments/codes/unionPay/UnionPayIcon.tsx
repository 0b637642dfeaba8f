/*
 * Draws a UnionPay badge from plain text on a coloured box, hidden from screen readers.
 */
import { View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';

const HEIGHT = 40;
const ASPECT_RATIO = 1.7;

export function UnionPayIcon() {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.icon}>
      <Text type="Label2BoldWhite" allowFontScaling={false}>
        UnionPay
      </Text>
    </View>
  );
}

/**
 * The width follows from the scaled height, so the shape holds on any screen: a height of 40 gives
 * 68. The label doesn't grow with the system's font size, as the box wouldn't grow with it.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  icon: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    height: getResponsiveValue(HEIGHT),
    width: getResponsiveValue(HEIGHT) * ASPECT_RATIO,
    borderRadius: Theme.borderRadius.m,
    backgroundColor: Colors.Gradients.DarkBlue,
  },
}));
