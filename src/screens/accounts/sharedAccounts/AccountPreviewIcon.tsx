import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';

const SIZE = 40;

export function PatternDot({ backgroundPattern }: { backgroundPattern: string }) {
  const size = useDimensions().getResponsiveValue(SIZE);
  return (
    <View style={{ width: size, height: size }}>
      <BackgroundPattern type={convertStringToBackgroundPatternType(backgroundPattern)} borderRadius={size} />
    </View>
  );
}

export function AccountPreviewIcon({ name, backgroundPattern }: { name: string; backgroundPattern: string }) {
  return (
    <View style={styles.preview}>
      <PatternDot backgroundPattern={backgroundPattern} />
      <Text type="Label2LightBlack" textAlign="center">
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ preview: { alignItems: 'center', gap: Spacings.SM, marginBottom: Spacings.L } });
