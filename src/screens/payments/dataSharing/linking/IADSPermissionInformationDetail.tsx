/*
 * Shows a card that explains the permissions, with a title that stays visible and a text that
 * appears when the card is expanded. It keeps no state of its own: a press calls onExpand, and the
 * parent answers by passing a new isExpanded.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const CARD_RADIUS = Theme.borderRadius.xl;

export function IADSPermissionInformationDetail({
  isExpanded,
  onExpand,
}: {
  isExpanded: boolean;
  /**
   * Called on every press, whether the card is open or closed, so the parent has to toggle the
   * value and not just set it to true.
   */
  onExpand: () => void;
}) {
  const t = useTranslation();
  return (
    <PressableCard borderRadius={CARD_RADIUS} disableShadow overlayOpacity={0.03} onPress={onExpand}>
      <View style={styles.body}>
        <View style={styles.title}>
          <View style={styles.words}>
            <Text type="Label1BoldGrey700">{t('common.iads.consumerScreen.permission.title')}</Text>
          </View>
          <Icon name="chevronDown" size={16} color={Colors.Supporting.grey700} />
        </View>
        {isExpanded && <Text type="Label1LightGrey700">{t('common.iads.consumerScreen.permission.content')}</Text>}
      </View>
    </PressableCard>
  );
}

/**
 * The words take up the free width of the row, which pushes the chevron to its end and lets a long
 * title wrap.
 */
const styles = StyleSheet.create({
  body: { gap: Spacings.S, padding: Spacings.M },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  words: { flex: 1 },
});
