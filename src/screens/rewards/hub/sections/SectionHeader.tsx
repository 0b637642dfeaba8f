/*
 * Draws a section's title row and decides whether it gets a link to the full list. A section first
 * passes its counts to the helper, then gives the result to the header, which leaves the link out
 * when it is undefined.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CHEVRON_ICON_SIZE } from '../hubSizes';

type ViewAllProps = { onPress: () => void };
/**
 * Partial lets a caller pass an object without onPress. The link is then still drawn, because the
 * header tests the object itself, and the optional call makes the press do nothing.
 */
type Props = { title: string; subtitle?: string; viewAllProps?: Partial<ViewAllProps> };

/** The way to the whole list, for a section that shows only some of it. */
export function getSectionHeaderViewAllProps(
  itemCount: number,
  shownCount: number,
  onPress: () => void = () => {},
): ViewAllProps | undefined {
  // The link appears only when something is left out: with 3 shown, 4 items give a link and 3 give
  // undefined.
  return itemCount > shownCount ? { onPress } : undefined;
}

/**
 * The link's label for screen readers adds the title, as in "See all: For you", so that links of
 * several sections can be told apart.
 */
export function SectionHeader({ title, subtitle, viewAllProps }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.header}>
      <View style={styles.titles}>
        <Text type="H2MediumBlack" role="heading" aria-level={2}>
          {title}
        </Text>
        {subtitle ? <Text type="Label1LightBlack">{subtitle}</Text> : null}
      </View>
      {viewAllProps && (
        <PressableOpacity
          aria-label={`${t('discover.rewards.hub.screen.sectionHeader.viewAll')}: ${title}`}
          onPress={() => viewAllProps.onPress?.()}
          viewStyle={styles.link}
        >
          <Text type="Label2LightBlack" mr="XS">
            {t('discover.rewards.hub.screen.sectionHeader.viewAll')}
          </Text>
          <Icon name="chevronForward" size={CHEVRON_ICON_SIZE} />
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * The row has no right padding because the link brings its own, which also widens its touch area.
 * Titles may shrink, so a long one wraps instead of pushing the link out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacings.S,
    marginBottom: Spacings.M,
    paddingLeft: Spacings.L,
  },
  titles: { flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.S, paddingHorizontal: Spacings.L },
});
