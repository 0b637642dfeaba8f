/*
 * Draws the steps of an application as a card: a column of coloured circles joined by a line, with
 * texts beside them and an optional row of buttons below. The caller decides the steps, their
 * order and the buttons, and nothing is kept here between renders. The state of a step selects its
 * icon and colours from one table, which also defines the states a step can have.
 */
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';

/**
 * The keys form the state union of ProgressItem, so a new look widens that type by itself. Each
 * key also completes a text key, as in investments.applicationProgress.state.done, so a new look
 * needs a text too.
 */
const LOOKS = {
  done: { icon: 'tickBold', ground: Colors.State.positive, color: Colors.Primary.white },
  failed: { icon: 'close', ground: Colors.State.negative, color: Colors.Primary.white },
  warning: { icon: 'exclamation', ground: Colors.State.attention, color: Colors.Primary.black },
} as const;

/**
 * Also halved for the corner radius: 24 / 2 = 12 makes the square a circle.
 */
const CIRCLE_SIZE = 24;
const ICON_SIZE = 12;

/**
 * The title doubles as the React key in the list, so titles have to differ within one list. The
 * date is the raw string, formatted for the current language when drawn.
 */
export type ProgressItem = { title: string; description?: string; date?: string; state: keyof typeof LOOKS };

/**
 * The circle carries a spoken label, because its icon and colour alone tell a screen reader
 * nothing. A missing or empty date or description leaves out its whole line of text.
 */
function InvestmentApplicationProgressItem({ item, isLast }: { item: ProgressItem; isLast: boolean }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { icon, ground, color } = LOOKS[item.state];
  return (
    <View style={styles.item}>
      <View style={styles.rail}>
        <View
          accessible
          role="img"
          aria-label={t(`investments.applicationProgress.state.${item.state}`)}
          style={[styles.circle, { backgroundColor: ground }]}
        >
          <Icon name={icon} size={ICON_SIZE} color={color} />
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <Text type="H4MediumBlack">{item.title}</Text>
        {item.date ? (
          <Text type="Label2LightGrey700">{dates.getLocalisedFormat('dayMonthYear', item.date)}</Text>
        ) : null}
        {item.description ? <Text type="Label1LightGrey700">{item.description}</Text> : null}
      </View>
    </View>
  );
}

/** The way of an application so far, with what the customer can do about it. */
export function InvestmentApplicationProgress({
  items,
  buttons,
}: {
  /**
   * Drawn from top to bottom in the order given. With three items, index 2 equals length - 1 and
   * gets no line below its circle.
   */
  items: readonly ProgressItem[];
  /**
   * An empty list removes the divider as well as the row. Each record is spread after the small
   * size, so a record with its own size overrides it.
   */
  buttons: readonly ButtonRecord[];
}) {
  return (
    <View style={styles.card}>
      {items.map((item, index) => (
        <InvestmentApplicationProgressItem key={item.title} item={item} isLast={index === items.length - 1} />
      ))}
      {buttons.length > 0 && (
        <>
          <Divider />
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Button key={button.label} size="SM" {...button} />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The rail stretches to the height of the texts beside it, and the line takes what the circle
 * leaves. The space between steps is therefore padding inside the texts: as a margin or gap
 * between the items it would break the line.
 */
const styles = StyleSheet.create({
  card: { padding: Spacings.L, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
  item: { flexDirection: 'row', gap: Spacings.M },
  rail: { alignItems: 'center' },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { flex: 1, width: 2, minHeight: Spacings.M, backgroundColor: Colors.Supporting.grey200 },
  texts: { flex: 1, paddingBottom: Spacings.L },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: Spacings.S,
    marginTop: Spacings.M,
  },
});
