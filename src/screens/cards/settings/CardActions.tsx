import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconLabelButton } from '#/designKit/iconButton/IconLabelButton';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export type CardAction = { icon: KivIconName; label: string; onPress: () => void; disabled?: boolean };

export function CardActions({ actions, note }: { actions: readonly CardAction[]; note?: string }) {
  return (
    <View style={styles.box}>
      <NonScrollableList
        data={actions}
        columns={actions.length}
        keyExtractor={({ index }) => index}
        cellStyle={styles.cell}
        renderItem={({ item }) => (
          <IconLabelButton
            {...item}
            padding={Spacings.SM}
            color={Colors.Primary.brand}
            backgroundColor={Colors.Supporting.selection}
          />
        )}
      />
      {note ? (
        <Text type="Label2LightGrey700" textAlign="center" mt="M">
          {note}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginBottom: Spacings.L,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  cell: { alignItems: 'center' },
});
