import { StyleSheet, View } from 'react-native';
import { FadeInOutTextView } from '#/components/fadeInOutText/FadeInOutTextView';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { EndCallActionButton } from './controls/actionButtons';

type Props = { callDescriptions: readonly string[]; onEndCallDidPress: () => void };

export function CallConnectingPanel({ callDescriptions, onEndCallDidPress }: Props) {
  const { getResponsiveValue } = useDimensions();

  return (
    <View style={styles.panel}>
      <FadeInOutTextView values={callDescriptions} type="Label1LightGrey700" />
      <Divider />
      <View style={styles.button}>
        <EndCallActionButton
          size={getResponsiveValue(72)}
          iconSize={getResponsiveValue(44)}
          isDescriptionShown={false}
          onPress={onEndCallDidPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'flex-end', gap: Spacings.M, padding: Spacings.ML },
  button: { alignItems: 'center' },
});
