/*
 * Draws a section's title with an optional link to the full list beside it. The caller decides
 * whether the link exists by passing a handler; the total only changes its wording.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/** As many as a section shows at a glance. More are worth a number. */
const FEW = 5;

type Props = { title: string; total?: number; onPressViewAll?: () => void };

/**
 * The number appears only above FEW: a total of 5 reads "See all", and 6 reads "See all 6". A
 * missing total counts as 0, which gives the plain wording.
 */
export function DiscoverHeadline({ title, total = 0, onPressViewAll }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <Text type="H3MediumBlack" role="heading" aria-level={2}>
          {title}
        </Text>
      </View>
      {onPressViewAll && (
        <PressableOpacity onPress={onPressViewAll} viewStyle={styles.viewAll}>
          <Text type="Label1MediumBlack">
            {total > FEW
              ? t('discover.highlight.viewallWithTotal', { total: String(total) })
              : t('discover.highlight.viewall')}
          </Text>
          <Icon name="chevronForward" size={16} />
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * The title takes the free width, which keeps the link at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginHorizontal: Spacings.L },
  title: { flex: 1 },
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XXS },
});
