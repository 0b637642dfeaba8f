/*
 * Renders one timeline as a framed list of benefits under an optional title. The items are
 * filtered first; each one left shows its title, with an icon beside it and a text below where the
 * content has them.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { APP_ENV } from '#/core/config/config';
import { Gradients } from '#/designKit/colors/Gradients';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KivPlusContentBox } from './KivPlusContentBox';
import type { TimelineFieldsFragment } from './mgmPage.generated';

/** A list of the plan's benefits. */
export function KivPlusSection({ timeline }: { timeline: TimelineFieldsFragment }) {
  // Drops empty entries, items without a title and items whose envs don't name the running
  // environment; an item without envs is dropped too. Setting title again narrows its type to a
  // string, which the list key below relies on, so titles should differ within a timeline.
  const items = (timeline.itemsCollection?.items ?? []).flatMap((item) =>
    item?.title && item.envs?.includes(APP_ENV) ? { ...item, title: item.title } : [],
  );
  // An icon name that fails isKivIcon leaves the title without an icon instead of dropping the
  // item.
  return (
    <KivPlusContentBox px="L" py="L">
      {timeline.title ? (
        <View role="heading" style={styles.title}>
          <GradientText type="H4BoldWhite" colors={Gradients.KivPlus.Stroke}>
            {timeline.title}
          </GradientText>
        </View>
      ) : null}
      <View style={styles.items}>
        {items.map(({ title, content, iconName }) => (
          <View key={title} style={styles.item}>
            <View style={styles.heading}>
              {isKivIcon(iconName) && (
                <GradientIcon iconName={iconName} gradient={Gradients.KivPlus.Stroke} width={20} height={20} />
              )}
              <View style={styles.fill}>
                <Text type="Label1BoldWhite">{title}</Text>
              </View>
            </View>
            {content ? <Text type="Label1LightWhite">{content}</Text> : null}
          </View>
        ))}
      </View>
    </KivPlusContentBox>
  );
}

/**
 * The fill style holds a title to the width left beside its icon, so a long one wraps inside the
 * frame.
 */
const styles = StyleSheet.create({
  title: { alignItems: 'center', marginBottom: Spacings.M },
  items: { gap: Spacings.M },
  item: { gap: Spacings.XS },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  fill: { flex: 1 },
});
