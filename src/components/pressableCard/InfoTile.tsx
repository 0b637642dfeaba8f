import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

interface InfoTileProps {
  top?: string;
  middle: string;
  bottom: string;
  onInfoPress?: () => void;
}

export function InfoTile({ top, middle, bottom, onInfoPress }: InfoTileProps) {
  return (
    <View style={styles.tile}>
      {top ? (
        <Text type="Label2LightGrey700" textAlign="center">
          {top}
        </Text>
      ) : null}
      <View style={styles.figure}>
        <Text type="Label1BoldBlack" my="XS" textAlign="center">
          {middle}
        </Text>
        {onInfoPress && <InfoButton about={top} paddingLeft={Spacings.S} onPress={onInfoPress} />}
      </View>
      <Text type="Label2LightBlack" textAlign="center">
        {bottom}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexShrink: 1, alignItems: 'center' },
  figure: { flexDirection: 'row', alignItems: 'center' },
});
