/*
 * Lists the ways to put money in as rows on a card and explains the pressed one in a drawer. The
 * hook supplies the options and gets `drawer.hide`, so a button inside an option can close the
 * drawer it stands in. What was pressed is kept as a title and not as an option object, and the
 * object is looked up again at each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MCVAdditionalLimitOption } from './DepositOption';
import { DepositOptionDrawer, OptionMark } from './DepositOptionDrawer';
import { useMCVDepositOptions } from './useMCVDepositOptions';

export function MCVDepositOptions({ option }: { option: MCVAdditionalLimitOption }) {
  const drawer = useIsVisible();
  const options = useMCVDepositOptions(option, drawer.hide);
  const [openedTitle, setOpenedTitle] = useState<string>();
  // Looking the option up afresh lets an open drawer pick up account details that arrive late. It
  // is undefined until the first press, so no drawer is mounted before then. Hiding leaves the
  // title set, so the drawer keeps its content while `isVisible` is false.
  const opened = options.find(({ header }) => header.title === openedTitle);

  // Titles serve as row keys and as the lookup value, so two options with the same title would
  // open the first of them.
  function open(title: string) {
    setOpenedTitle(title);
    drawer.show();
  }

  return (
    <>
      <Card disableShadow>
        <DividedRows>
          {options.map(({ header }) => (
            <PressableOpacity key={header.title} viewStyle={styles.row} onPress={() => open(header.title)}>
              <CircleView size={40} backgroundColor={Colors.Supporting.grey100}>
                <OptionMark header={header} size={22} />
              </CircleView>
              <View style={styles.texts}>
                <Text type="Label1MediumBlack">{header.title}</Text>
                <Text type="Label2LightGrey700">{header.subtitle}</Text>
              </View>
              <Icon name="chevronForward" size={16} color={Colors.Supporting.grey500} />
            </PressableOpacity>
          ))}
        </DividedRows>
      </Card>
      {opened && <DepositOptionDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} depositOption={opened} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
