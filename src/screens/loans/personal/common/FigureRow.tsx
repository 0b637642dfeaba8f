import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PersonalLoanTooltipDrawer } from './PersonalLoanTooltipDrawer';

type Props = { label: string; value: string; explanation?: string };

export function FigureRow({ label, value, explanation }: Props) {
  const drawer = useIsVisible();
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Text type="Label1LightGrey700">{label}</Text>
        {explanation ? <InfoButton about={label} size={16} onPress={drawer.show} /> : null}
      </View>
      <View style={styles.value}>
        <Text type="Label1BoldBlack" textAlign="right" hasTabularFigures>
          {value}
        </Text>
      </View>
      {explanation ? (
        <PersonalLoanTooltipDrawer
          title={label}
          description={explanation}
          isVisible={drawer.isVisible}
          onDismiss={drawer.hide}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  value: { maxWidth: '75%' },
});
