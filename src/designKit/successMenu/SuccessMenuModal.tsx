/*
 * Fills the kit's menu modal with a round icon, a heading and an optional description, and hands
 * the buttons on to it. Opening, closing and the back button are left to that modal, whose props
 * pass through unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { CustomMenuModal, type CustomMenuProps } from '#/designKit/blurModal/CustomMenuModal';
import type { ButtonRecord } from '#/designKit/button/types';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MenuModalMainIcon } from './MenuModalMainIcon';

export type SuccessMenuProps = Pick<CustomMenuProps, 'isVisible' | 'onClose' | 'afterClose' | 'onBackButtonPress'> & {
  /**
   * The title decides about the whole body: without it neither the icon nor the description is
   * drawn, and the modal gets no label for screen readers.
   */
  menuTitle?: string;
  menuDescription?: string;
  menuTitleTestID?: string;
  icon?: KivIconName;
  primaryButton?: ButtonRecord;
  secondaryButton?: ButtonRecord;
};

export function SuccessMenuModal({
  menuTitle,
  menuDescription,
  menuTitleTestID,
  icon = 'tick',
  primaryButton,
  secondaryButton,
  ...modal
}: SuccessMenuProps) {
  // The passed props are spread first, so the fixed theme, the hidden cancel button and the
  // unblurred footer win over them.
  return (
    <CustomMenuModal
      {...modal}
      theme="Trust"
      hideCancelButton
      isFooterBlurred={false}
      aria-label={menuTitle}
      primaryBtn={primaryButton}
      secondaryBtn={secondaryButton}
    >
      {menuTitle ? (
        <View style={styles.body}>
          <View style={styles.icon}>
            <MenuModalMainIcon icon={icon} />
          </View>
          <Text type="H3MediumBlack" role="heading" textAlign="center" mt="M" px="L" testID={menuTitleTestID}>
            {menuTitle}
          </Text>
          {menuDescription ? (
            <Text type="BodyLightGrey700" textAlign="center" mt="XS" px="L">
              {menuDescription}
            </Text>
          ) : null}
        </View>
      ) : null}
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({ body: { paddingBottom: Spacings.L }, icon: { alignSelf: 'center' } });
