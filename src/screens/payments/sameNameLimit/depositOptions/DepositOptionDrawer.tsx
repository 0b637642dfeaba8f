import { Image, StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DepositOption, DepositOptionHeader } from './DepositOption';
import { NumberedStepper } from './NumberedStepper';

export function OptionMark({ header: { icon, image }, size }: { header: DepositOptionHeader; size: number }) {
  if (icon) return <GradientIcon iconName={icon.name} gradient={icon.gradient} width={size} height={size} />;
  return <Image source={getImage(image)} resizeMode="contain" style={{ width: size, height: size }} aria-hidden />;
}

type Props = { isVisible: boolean; onDismiss: () => void; depositOption: DepositOption };

export function DepositOptionDrawer({ depositOption: { header, stepperItems, primaryBtn }, ...drawer }: Props) {
  return (
    <ScrollViewDrawer {...drawer} title={header.title} primaryBtn={primaryBtn} contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <OptionMark header={header} size={24} />
        <Text type="H4BoldBlack">{header.subtitle}</Text>
      </View>
      <NumberedStepper items={stepperItems} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, marginBottom: Spacings.M },
});
