/*
 * A text button with an optional icon after its label. Without a label it shows the translated
 * default, whose key is defined in `./texts`; that module is imported only for its effect, so the
 * import must stay although no name is taken from it.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

export type ViewDetailsButtonProps = {
  /**
   * Only a missing label gets the default text: an empty string is shown as it is.
   */
  label?: string;
  onPress: () => void;
  /**
   * Blocks the press and also switches the label to its grey 400 text type.
   */
  isDisabled?: boolean;
  rightIcon?: KivIconName;
};

export function ViewDetailsButton({ label, onPress, isDisabled, rightIcon }: ViewDetailsButtonProps) {
  const t = useTranslation();
  const styles = useStyles();

  return (
    <PressableOpacity onPress={onPress} disabled={isDisabled} rootStyle={styles.box} viewStyle={styles.row}>
      <Text type={isDisabled ? 'Label1LightGrey400' : 'Label1LightGrey700'} textAlign="center">
        {label ?? t('common.cta.viewDetails')}
      </Text>
      {rightIcon && <Icon name={rightIcon} size={16} color={ColorsHex.GREY700} ml="S" />}
    </PressableOpacity>
  );
}

/**
 * The bottom margin is `Spacings.ZERO` unless `select` picks the '2x' entry.
 */
const useStyles = createDynamicStyleSheet(({ select }) => ({
  box: { marginTop: Spacings.S, marginBottom: select<number>(Spacings.ZERO, { '2x': Spacings.XS }) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
}));
