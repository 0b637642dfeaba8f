import './texts';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { Frequency } from './Frequency';
import type { FrequencyPicker } from './useInvestmentFrequencyPicker';

type Props = Pick<FrequencyPicker, 'days' | 'drawer' | 'frequencyKey' | 'hasDaysUpdated' | 'onConfirmDays'> & {
  title: string;
  footerDescription?: string;
};

const DAYS = Array.from({ length: 31 }, (_, index) => index + 1);

/** How many days a plan of each rhythm runs on. Any number where a rhythm is missing. */
const COUNTS: Partial<Record<Frequency, number>> = { [Frequency.MONTHLY]: 1, [Frequency.SEMIMONTHLY]: 2 };

/** Chooses the days of the month on which a plan buys. */
export function FrequencyPickerDrawer({ title, footerDescription, days, drawer, frequencyKey, onConfirmDays }: Props) {
  const t = useTranslation();
  const [chosen, setChosen] = useState(days);
  const [wasVisible, setWasVisible] = useState(drawer.isVisible);
  if (wasVisible !== drawer.isVisible) {
    setWasVisible(drawer.isVisible);
    if (drawer.isVisible) setChosen(days);
  }

  const count = frequencyKey && COUNTS[frequencyKey];
  const prompt = count === 1 ? 'one' : count === 2 ? 'two' : 'any';

  function press(day: number) {
    if (chosen.includes(day)) return setChosen(chosen.filter((one) => one !== day));
    // A further day pushes out the one that was chosen first.
    const kept = count ? chosen.slice(Math.max(0, chosen.length + 1 - count)) : chosen;
    setChosen([...kept, day].sort((a, b) => a - b));
  }

  return (
    <ScrollViewDrawer
      isVisible={drawer.isVisible}
      title={title}
      onDismiss={drawer.hide}
      primaryBtn={{
        label: t('common.cta.confirm'),
        isDisabled: count ? chosen.length !== count : chosen.length === 0,
        onPress: () => onConfirmDays(chosen),
      }}
    >
      <Text type="BodyLightGrey700" textAlign="center" mx="L" mb="M">
        {t(`investments.recurringRule.frequency.choose.${prompt}`)}
      </Text>
      <View style={styles.calendar}>
        {DAYS.map((day) => (
          <DayButton key={day} day={day} isChosen={chosen.includes(day)} onPress={() => press(day)} />
        ))}
      </View>
      {footerDescription ? (
        <View style={styles.tip}>
          <Icon name="moreInfo" size={16} color={Colors.Supporting.grey700} />
          <Text type="Label2LightGrey700">{footerDescription}</Text>
        </View>
      ) : null}
    </ScrollViewDrawer>
  );
}

function DayButton({ day, isChosen, onPress }: { day: number; isChosen: boolean; onPress: () => void }) {
  const t = useTranslation();

  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      aria-label={t('investments.recurringRule.frequency.day', { day: String(day) })}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.disc, isChosen && styles.chosen]}>
        <Text type={isChosen ? 'Label1BoldBlack' : 'Label1LightBlack'} hasTabularFigures selectable={false}>
          {day}
        </Text>
      </View>
    </Pressable>
  );
}

const DISC_SIZE = 32;
const DAYS_PER_ROW = 7;

const styles = StyleSheet.create({
  calendar: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: Spacings.L },
  cell: {
    width: `${100 / DAYS_PER_ROW}%`,
    height: MIN_TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC_SIZE / 2,
  },
  chosen: { backgroundColor: Colors.Supporting.highlight },
  tip: {
    flexDirection: 'row',
    gap: Spacings.S,
    marginTop: Spacings.M,
    marginHorizontal: Spacings.L,
    paddingTop: Spacings.M,
    borderTopWidth: 1,
    borderTopColor: Colors.Supporting.grey200,
  },
});
