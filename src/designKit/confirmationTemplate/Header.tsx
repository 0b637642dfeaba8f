/*
 * Draws the centred top block of a page, from top to bottom: a picture, the title, an optional
 * description and an optional headline. The picture is the named icon if there is one, else the
 * image at `imageUrl`, else nothing. No state is kept here: the props decide what appears, while
 * the icon size and part of the spacing follow the screen.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { MenuModalMainIcon } from '#/designKit/successMenu/MenuModalMainIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export type HeaderProps = {
  title: string;
  description?: string;
  /** The one thing that shows how the request went, so there is no default. */
  iconName?: KivIconName;
  /**
   * Used only when `iconName` is absent. An empty string counts as no image.
   */
  imageUrl?: string;
  /** What the request was about, in large: its amount. */
  headline?: ReactNode;
  /**
   * Goes on the box around the title, after the box's own style, so it can replace the padding and
   * margins there but not the look of the text.
   */
  titleStyle?: StyleProp<ViewStyle>;
  titleTestID?: string;
};

export function Header({ title, description, iconName, imageUrl, headline, titleStyle, titleTestID }: HeaderProps) {
  const styles = useStyles();
  const { selectOnScreenHeightSize } = useDimensions();

  return (
    <View style={styles.column}>
      {iconName && (
        <MenuModalMainIcon icon={iconName} size={selectOnScreenHeightSize({ LARGE: 56, MEDIUM: 56, SMALL: 48 })} />
      )}
      {!iconName && imageUrl ? <Image aria-hidden source={{ uri: imageUrl }} style={styles.image} /> : null}
      <View style={[styles.title, titleStyle]}>
        <Text type="H3BoldBlack" role="heading" textAlign="center" testID={titleTestID}>
          {title}
        </Text>
      </View>
      {description ? (
        <Text type="BodyLightBlack" textAlign="center" mx="XXL">
          {description}
        </Text>
      ) : null}
      {headline ? <View style={styles.headline}>{headline}</View> : null}
    </View>
  );
}

/**
 * The image's radius is half of its 80 side, which makes it a circle. The column centres its
 * children, so the headline needs `alignSelf: 'stretch'` to get the full width.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue, select }) => ({
  column: { alignItems: 'center', marginTop: getResponsiveValue(Spacings.L), marginBottom: getResponsiveValue(24) },
  headline: { alignSelf: 'stretch', alignItems: 'center', marginTop: Spacings.M, paddingHorizontal: Spacings.L },
  image: { width: 80, height: 80, borderRadius: 40, marginBottom: Spacings.S },
  title: { paddingTop: select(16, { '3x': 16, '2x': 6 }), paddingHorizontal: 57, marginBottom: 5 },
}));
