import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { icon: ReactNode; title: string; description?: string; end?: ReactNode; onPress: () => void };

export function SharedRow({ icon, title, description, end, onPress }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      {icon}
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{title}</Text>
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
      {end ?? <Icon name="chevronForward" size={Spacings.M} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
