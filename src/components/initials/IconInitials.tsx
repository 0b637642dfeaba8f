/*
 * Draws a person's initials in a circle, or a user icon if the name yields none, with an optional
 * tick badge at the edge. The size class picks font, icon and badge from `SIZES`, and the circle
 * from `iconContainerSizes`. One `RING` width serves the circle's border, the badge's border and
 * the badge's usual offset.
 */
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { type IconSizeClass, iconContainerSizes } from '#/designKit/iconSizes/iconSizes';
import { Text } from '#/designKit/text/Text';
import { initialsFromString } from './initialsFromString';

/**
 * Each entry must suit the circle of the same size class, as nothing here measures or shrinks the
 * content.
 */
const SIZES = {
  XSM: { font: 'Label2BoldWhite', placeholder: 12, badge: 14 },
  SM: { font: 'Label1BoldWhite', placeholder: 24, badge: 16 },
  MD: { font: 'H3BoldWhite', placeholder: 28, badge: 20 },
  LG: { font: 'H1BoldWhite', placeholder: 48, badge: 26 },
} as const;

const RING = 2;

type Props = {
  name: string;
  size?: IconSizeClass;
  /** The person banks here too. */
  isKiv?: boolean;
  /** Sets the circle off from one that it overlaps. */
  withWhiteBorder?: boolean;
};

export function IconInitials({ name, size = 'SM', isKiv, withWhiteBorder }: Props) {
  const initials = initialsFromString(name);
  const { font, placeholder, badge } = SIZES[size];
  const { white, brand } = Colors.Primary;

  // Hidden from screen readers, so the name must also stand in text nearby. The initials ignore
  // the system's font scaling, because the circle doesn't grow with them.
  return (
    <View aria-hidden style={styles.frame}>
      <CircleView
        size={iconContainerSizes[size]}
        backgroundColor={Colors.Supporting.grey700}
        borderColor={white}
        borderWidth={withWhiteBorder ? RING : 0}
      >
        {initials ? (
          <Text type={font} allowFontScaling={false}>
            {initials}
          </Text>
        ) : (
          <Icon name="user" size={placeholder} color={white} />
        )}
      </CircleView>
      {isKiv && (
        <View style={size === 'XSM' ? styles.badgeBeside : styles.badge}>
          <CircleView size={badge} backgroundColor={brand} borderColor={white} borderWidth={RING}>
            <Icon name="tickBold" size={badge / 2} color={white} />
          </CircleView>
        </View>
      )}
    </View>
  );
}

/**
 * The badge hangs out by the width of its ring. For XSM it sits at the top right instead, 7 out,
 * which is half of its 14.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 0 },
  badge: { position: 'absolute', right: -RING, bottom: -RING },
  badgeBeside: { position: 'absolute', right: -7, top: 0 },
});
