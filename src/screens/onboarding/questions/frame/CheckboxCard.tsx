/*
 * Draws a list of checkboxes as one bordered card, with a divider between rows. The state stays
 * with the caller: each description brings its own checked value and onChange, as those from
 * useCheckboxInput do.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Checkbox, type CheckboxProps } from '#/components/checkbox/Checkbox';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The key identifies the row for React and is not passed to Checkbox; the icon name is turned into
 * an IconCircle first.
 */
export type CheckboxDescription = CheckboxProps & { key: string; icon?: KivIconName };

type Props = { checkboxes: readonly CheckboxDescription[]; isDisabled?: boolean };

/**
 * A row's own props are spread last and win over the card's. A description that carries
 * isDisabled, even as undefined, therefore ignores the card's isDisabled. Dividers come before
 * each row but the first, so three rows get two and a single row gets none.
 */
export function CheckboxCard({ checkboxes, isDisabled }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {checkboxes.map(({ key, icon, ...checkbox }, index) => (
        <Fragment key={key}>
          {index > 0 && <Divider mx="M" />}
          <Checkbox
            checkOnRight
            isDisabled={isDisabled}
            containerStyle={styles.row}
            iconComponent={
              icon && (
                <IconCircle
                  icon={icon}
                  size={Spacings.ML}
                  color={Colors.Primary.brand}
                  backgroundColor={Colors.Supporting.selection}
                />
              )
            }
            {...checkbox}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The vertical padding follows the screen height, while minHeight keeps a row at 52 or more on any
 * of them.
 */
const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => ({
  card: {
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  row: {
    minHeight: 52,
    paddingHorizontal: Spacings.M,
    paddingVertical: selectOnScreenHeightSize<number>({ LARGE: Spacings.SM, MEDIUM: Spacings.SM, SMALL: Spacings.S }),
  },
}));
