/*
 * Lays out a titled section: an optional header row above a panel, with an optional footer joined
 * to the panel's lower edge. The header's title, extra component and buttons share one row, which
 * is left out when there is nothing to put in it. Panel and footer take their colors from the
 * ground they stand on, so the same module suits different backgrounds.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const MODULE_BODY_PADDING = Spacings.L;
export const MODULE_BODY_BORDER_RADIUS = Theme.borderRadius.xl;

interface ModuleHeaderButton {
  /**
   * Also serves as the React key, so no icon may occur twice in one header, counting the one from
   * `headerButtonIcon`.
   */
  icon: KivIconName;
  onPress: () => void;
  'aria-label'?: string;
}

export interface ModuleProps {
  headerTitle?: string;
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Has an effect only together with `onHeaderButtonPress`.
   */
  headerButtonIcon?: KivIconName;
  onHeaderButtonPress?: () => void;
  headerButtons?: readonly ModuleHeaderButton[];
  titleRightComponent?: ReactNode;
  headerLabelTestID?: string;
  moduleContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied last, so it can override the body's padding and corners, but it does not reach the
   * footer.
   */
  moduleBodyStyle?: StyleProp<ViewStyle>;
  /** Joins the body from below, under a hairline. */
  footer?: ReactNode;
  children?: ReactNode;
}

export function Module({
  headerTitle,
  headerStyle,
  headerButtonIcon = 'chevronForward',
  onHeaderButtonPress,
  headerButtons = [],
  titleRightComponent,
  headerLabelTestID,
  moduleContainerStyle,
  moduleBodyStyle,
  footer,
  children,
}: ModuleProps) {
  const { surface, line } = useGroundColors();
  const panel = [styles.panel, { backgroundColor: surface, borderTopColor: line }];
  // The single press handler becomes one more button, placed after those in `headerButtons`.
  const buttons = onHeaderButtonPress
    ? [...headerButtons, { icon: headerButtonIcon, onPress: onHeaderButtonPress }]
    : headerButtons;
  // Buttons alone are enough for a header. The empty title view still fills the row and keeps them
  // at its end.
  const hasHeader = Boolean(headerTitle || titleRightComponent) || buttons.length > 0;

  // A chevron without a label of its own is read out as the title: with the title "Cards" its
  // label is "Cards". The spread comes after the default, so a button's own label wins.
  return (
    <View style={moduleContainerStyle}>
      {hasHeader && (
        <View style={[styles.header, headerStyle]}>
          <View style={styles.title}>
            {headerTitle ? (
              <Text type="H4MediumBlack" role="heading" testID={headerLabelTestID}>
                {headerTitle}
              </Text>
            ) : null}
          </View>
          {titleRightComponent}
          {buttons.map((button) => (
            <IconButton
              key={button.icon}
              size={20}
              padding={Spacings.XXS}
              pressableType="opacity"
              aria-label={button.icon === 'chevronForward' ? headerTitle : undefined}
              {...button}
            />
          ))}
        </View>
      )}
      <View style={[panel, styles.body, Boolean(footer) && styles.bodyOverFooter, moduleBodyStyle]}>{children}</View>
      {footer ? <View style={[panel, styles.footer]}>{footer}</View> : null}
    </View>
  );
}

/**
 * `panel` rounds all corners, so `bodyOverFooter` and `footer` must follow it in their style lists
 * to flatten the edge where they meet. The footer uses the body's side padding, which keeps their
 * contents in line.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.M },
  title: { flex: 1 },

  panel: { borderRadius: MODULE_BODY_BORDER_RADIUS, ...Shadows.moduleShadow },
  body: { padding: MODULE_BODY_PADDING },
  bodyOverFooter: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  footer: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderTopWidth: 1,

    paddingHorizontal: MODULE_BODY_PADDING,
    paddingVertical: Spacings.M,
  },
});
