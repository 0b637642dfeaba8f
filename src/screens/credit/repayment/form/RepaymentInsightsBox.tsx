import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type InfoItem = {
  title?: string;
  description?: string;
  button?: ButtonRecord;
  isVisible: boolean;
  onDismiss?: () => void;
};

export function RepaymentInsightsBox({ infoItems }: { infoItems: readonly InfoItem[] }) {
  const shown = infoItems
    .map((item, index) => ({ ...item, key: `info-box-${index}` }))
    .filter(({ isVisible }) => isVisible);
  if (shown.length === 0) return null;

  return (
    <View style={styles.boxes}>
      {shown.map(({ key, title, description, button, onDismiss }) => (
        <InsightsBox
          key={key}
          isVisible
          hasPointer={false}
          borderRadius={Theme.borderRadius.l}
          title={title}
          onDismiss={onDismiss}
        >
          <View style={title && description ? styles.stacked : styles.inline}>
            {description ? (
              <View style={styles.description}>
                <Text type="Label2LightBlack" role="alert" mt={title ? 'XS' : undefined}>
                  {description}
                </Text>
              </View>
            ) : null}
            {button && (
              <View style={styles.button}>
                <Button type="secondary" size="SM" {...button} />
              </View>
            )}
          </View>
        </InsightsBox>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { gap: Spacings.S },
  stacked: { gap: Spacings.M },
  inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.S },
  description: { flexGrow: 1, flexShrink: 1 },
  button: { alignSelf: 'flex-end' },
});
