/*
 * Draws a centred link with a chevron, by default under a divider, for going from a shortened list
 * to the full one. The caller decides where a press leads.
 */
import './texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Added on each side of the link: content 44 high can be pressed over a height of up to 76.
 */
const HIT_MARGIN = 16;

type Props = { onPress: () => void; withSeparator?: boolean; 'aria-label'?: string };

/**
 * The press event is not passed on, so a handler with optional parameters does not receive it by
 * accident.
 */
export function ViewAllButton({ onPress, withSeparator = true, 'aria-label': label }: Props) {
  const t = useTranslation();
  return (
    <>
      {withSeparator && <Divider mt="M" />}
      <Pressable role="button" aria-label={label} hitSlop={HIT_MARGIN} onPress={() => onPress()} style={styles.link}>
        {({ pressed }) => (
          <View style={[styles.content, pressed && styles.pressed]}>
            <Text type="Label1BoldBlack">{t('investments.portfolio.stockHoldings.viewAll')}</Text>
            <Icon name="chevronForward" size={20} />
          </View>
        )}
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    minHeight: 44,
    paddingHorizontal: Spacings.M,
  },
  pressed: { opacity: 0.4 },
});
