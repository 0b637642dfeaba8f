/*
 * Draws a bottom sheet with an optional title, one centred entry per menu item and, unless hidden,
 * a cancel button. It keeps no visibility of its own: the caller owns `isVisible`, and a press on
 * the background or on cancel calls `onClose` to ask for the change. Pressing an entry calls that
 * entry's `onPress` and nothing else, so the sheet stays up unless the handler closes it.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { BlurViewBottomModal } from '#/designKit/blurModal/BlurViewBottomModal';
import { CONTENT_PADDING_BOTTOM } from '#/designKit/blurModal/geometry';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

/**
 * `name` is both the text shown and the React key, so the names within one menu must differ.
 */
export type MenuItem = { name: string; onPress: () => void };

export type MoreMenuProps = {
  isVisible: boolean;
  onClose: () => void;
  afterDismiss?: () => void;
  menuItems: readonly MenuItem[];
  /**
   * Also drops the divider under the last entry: three entries then have two lines instead of
   * three.
   */
  hideCancelButton?: boolean;
  /**
   * When empty or missing, no heading is drawn and the sheet's label falls back to the general
   * text.
   */
  title?: string;
  /**
   * Replaces `onClose` for the back button alone; the background and cancel still close.
   */
  onBackButtonPress?: () => void;
};

/** The bare sheet, whose entries act at once. Most screens want `MoreMenuModal`. */
export function MoreMenu({
  isVisible,
  onClose,
  afterDismiss,
  menuItems,
  hideCancelButton,
  title,
  onBackButtonPress = onClose,
}: MoreMenuProps) {
  const t = useTranslation();
  return (
    <BlurViewBottomModal
      theme="Light"
      aria-label={title || t('common.moreMenu.label')}
      isVisible={isVisible}
      onBackgroundPress={onClose}
      onBackButtonPress={onBackButtonPress}
      afterDismiss={afterDismiss}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {title ? (
          <Text type="Label2LightGrey700" textAlign="center">
            {title}
          </Text>
        ) : null}
        {menuItems.map(({ name, onPress }, index) => (
          <Fragment key={name}>
            <PressableOpacity onPress={onPress}>
              <Text type="H3MediumBlack" textAlign="center" my="M">
                {name}
              </Text>
            </PressableOpacity>
            {(!hideCancelButton || index < menuItems.length - 1) && <Divider />}
          </Fragment>
        ))}
        {!hideCancelButton && <Button type="tertiary" label={t('common.cta.cancel')} onPress={onClose} mt="S" />}
      </ScrollView>
    </BlurViewBottomModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L, paddingBottom: CONTENT_PADDING_BOTTOM },
});
