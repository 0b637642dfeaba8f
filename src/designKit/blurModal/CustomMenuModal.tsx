import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { ButtonStack } from '#/designKit/modal/ButtonStack';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { FontType } from '#/designKit/typography/FontType';
import { Blur } from '#/platform/blur/Blur';
import { BlurViewBottomModal, type BottomModalTheme } from './BlurViewBottomModal';
import { CONTENT_PADDING_BOTTOM } from './geometry';

/** "Cancel" beside "Cancel this order?" says the opposite of what it does, so each question names its way out. */
export type WayOut =
  { cancelLabel: string; hideCancelButton?: false } | { cancelLabel?: undefined; hideCancelButton: true };

export type CustomMenuProps = WayOut & {
  isVisible: boolean;
  /** The backdrop or the cancel button. */
  onClose?: () => void;
  /** `onClose` when left out. */
  onBackButtonPress?: () => void;
  afterClose?: () => void;
  title?: string;
  titleFontType?: FontType;
  theme?: BottomModalTheme;
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  /** A long body scrolls on beneath a blurred footer, and ends above a plain one. */
  isFooterBlurred?: boolean;
  /** A request is running: the sheet can neither be used nor dismissed. */
  isLoading?: boolean;
  /** Above the part that scrolls. With a negative margin it stands out of the sheet's top edge. */
  topElement?: ReactNode;
  footerComponent?: ReactNode;
  'aria-label'?: string;
  children?: ReactNode;
};

export function CustomMenuModal(props: CustomMenuProps) {
  const { isVisible, isLoading, theme = 'Light', onClose, onBackButtonPress, afterClose } = props;
  const menu = useLastShown(isVisible, props);

  return (
    <BlurViewBottomModal
      isVisible={isVisible}
      isDisabled={isLoading}
      theme={theme}
      headroom={menu.topElement ? TOP_ELEMENT_ROOM : 0}
      aria-label={menu['aria-label'] ?? menu.title}
      onBackgroundPress={onClose}
      onBackButtonPress={onBackButtonPress ?? onClose}
      afterDismiss={afterClose}
    >
      <Menu {...menu} />
    </BlurViewBottomModal>
  );
}

function Menu({
  onClose,
  title,
  titleFontType,
  theme,
  primaryBtn,
  secondaryBtn,
  cancelLabel,
  isFooterBlurred = true,
  isLoading,
  topElement,
  footerComponent,
  children,
}: CustomMenuProps) {
  const footer = useComponentLayout();
  const isDark = theme === 'Dark';
  // The blur's tint is white, and would show as a band on the other sheets.
  const isBlurred = isFooterBlurred && (theme ?? 'Light') === 'Light';
  const overlap = isBlurred ? footer.height : 0;

  // The loading layer stops fingers; this stops the keyboard and screen readers too.
  const lockWhileLoading = (button?: ButtonRecord) =>
    button && isLoading ? { ...button, onPress: undefined } : button;
  const cancel = cancelLabel ? { label: cancelLabel, onPress: onClose } : undefined;

  return (
    <>
      {topElement}
      <ScrollView
        style={[styles.body, { marginBottom: -overlap }]}
        contentContainerStyle={{ paddingBottom: overlap }}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        {title ? (
          <Text
            type={titleFontType ?? (isDark ? 'H3MediumWhite' : 'H3MediumBlack')}
            role="heading"
            textAlign="center"
            mx="L"
            mb="M"
          >
            {title}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      <View style={styles.footer} onLayout={footer.onLayout}>
        {isBlurred && <Blur style={StyleSheet.absoluteFill} />}
        <ButtonStack
          primary={primaryBtn && { ...primaryBtn, isLoading: isLoading || primaryBtn.isLoading }}
          secondary={lockWhileLoading(secondaryBtn)}
          tertiary={lockWhileLoading(cancel)}
          theme={isDark ? 'dark' : 'light'}
        >
          {footerComponent}
        </ButtonStack>
      </View>
    </>
  );
}

const TOP_ELEMENT_ROOM = 96;

const styles = StyleSheet.create({
  body: { flexGrow: 0 },
  footer: { paddingTop: Spacings.L, paddingHorizontal: Spacings.L, paddingBottom: CONTENT_PADDING_BOTTOM },
});
