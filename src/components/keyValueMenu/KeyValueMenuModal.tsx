/*
 * Fills a menu sheet with a description, a free element, key-value rows and a check box, in this
 * order and each only when given. It holds no state of its own: visibility, loading and the ways
 * to close pass straight through to `CustomMenuModal`. The tick lives in `CheckboxItem`, so the
 * owner hears of it through the `onChange` inside `checkbox`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomMenuModal, type CustomMenuProps, type WayOut } from '#/designKit/blurModal/CustomMenuModal';
import type { ButtonRecord } from '#/designKit/button/types';
import { Text, type TextProps } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import { CheckboxItem, type CheckboxItemProps } from './CheckboxItem';
import { KeyValueItems, type KeyValueItemType } from './KeyValueItems';

export type KeyValueMenuModalProps = Pick<
  CustomMenuProps,
  'isVisible' | 'isLoading' | 'onClose' | 'afterClose' | 'onBackButtonPress' | 'topElement' | 'footerComponent'
> &
  WayOut & {
    menuTitle?: string;
    menuTitleFontType?: FontType;
    menuDescription?: string;
    /**
     * Spread after the defaults, so it can replace the font, the centring and the margins of the
     * description.
     */
    menuDescriptionTextProps?: Partial<TextProps>;
    menuElement?: ReactNode;
    /**
     * An empty list still counts as given and keeps the spacing meant for rows. Leave it out to
     * drop that spacing too.
     */
    keyValues?: readonly KeyValueItemType[];
    /**
     * When left out, the default spacing of `KeyValueItems` applies, since an undefined prop takes
     * the default.
     */
    keyValueItemVerticalSpacing?: number;
    checkbox?: CheckboxItemProps;
    primaryButton?: ButtonRecord;
  };

/** The sheet that lists what the customer is about to confirm. */
export function KeyValueMenuModal({
  menuTitle,
  menuTitleFontType,
  menuDescription,
  menuDescriptionTextProps,
  menuElement,
  keyValues,
  keyValueItemVerticalSpacing,
  checkbox,
  primaryButton,
  ...sheet
}: KeyValueMenuModalProps) {
  // The props in `checkbox` are spread last, so a `containerStyles` among them replaces the space
  // below the rows and does not add to it.
  return (
    <CustomMenuModal {...sheet} title={menuTitle} titleFontType={menuTitleFontType} primaryBtn={primaryButton}>
      {menuDescription ? (
        <Text
          type="BodyLightGrey700"
          textAlign="center"
          px="L"
          mb={keyValues ? 'S' : undefined}
          {...menuDescriptionTextProps}
        >
          {menuDescription}
        </Text>
      ) : null}
      {menuElement}
      {keyValues && <KeyValueItems keyValues={keyValues} verticalSpacing={keyValueItemVerticalSpacing} />}
      {checkbox && <CheckboxItem containerStyles={keyValues && styles.belowRows} {...checkbox} />}
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({ belowRows: { paddingTop: Spacings.S } });
