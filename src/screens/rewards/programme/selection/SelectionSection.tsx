/*
 * Draws the programmes side by side as a radio group. The selection lives with the caller: a press
 * reports the type through onChoose, and the border and aria-checked change once a new chosen
 * comes back. The programme in force is a separate value, so one option can be marked as current
 * while another is chosen.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { CvpProgramDataQuery } from '#/domain/rewards/programme/programme.generated';
import { facadeRewardRate } from '#/domain/rewards/programme/rewardRates';
import { useProgrammeText } from './useProgrammeText';

/**
 * Each option looks its picture up by programme type, so a type added to the enum needs an entry
 * here.
 */
const PICTURES = {
  [CvpProgramType.Cashback]: 'programmeCashback',
  [CvpProgramType.Zephyr]: 'programmeMiles',
} as const;

type Props = {
  programs: CvpProgramDataQuery['cvpProgramData']['programs'];
  /**
   * Null means there is no programme yet, and then no option carries the marker line.
   */
  current: CvpProgramType | null;
  /**
   * Undefined leaves every option unchecked.
   */
  chosen: CvpProgramType | undefined;
  onChoose: (programme: CvpProgramType) => void;
};

export function SelectionSection({ programs, current, chosen, onChoose }: Props) {
  const t = useTranslation();
  const textOf = useProgrammeText();

  // Once there is a current programme, the other options get a single space in place of the
  // marker, so each has that line and the contents keep the same height.
  return (
    <View role="radiogroup" aria-label={t('cards.cvp3.selection.title')} style={styles.options}>
      {programs.map(({ type, rewardRate }) => (
        <PressableOpacity
          key={type}
          role="radio"
          aria-checked={type === chosen}
          onPress={() => onChoose(type)}
          rootStyle={styles.half}
          viewStyle={[styles.option, type === chosen && styles.chosen]}
        >
          <Image aria-hidden source={getImage(PICTURES[type])} resizeMode="contain" style={styles.picture} />
          <Text type="H4BoldBlack" textAlign="center">
            {textOf(type, 'name')}
          </Text>
          <Text type="Label1LightBlack" textAlign="center" hasTabularFigures>
            {textOf(type, 'rate', { rate: facadeRewardRate(rewardRate, type) })}
          </Text>
          {current && (
            <Text type="Label2MediumBrand" textAlign="center" mt="XS">
              {type === current ? t('cards.cvp3.selection.current') : ' '}
            </Text>
          )}
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The base option already has the border of 2, so choosing one changes only colours and moves
 * nothing.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', alignSelf: 'stretch', gap: Spacings.SM, marginTop: Spacings.L },
  half: { flex: 1 },
  option: {
    alignItems: 'center',
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.S,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Supporting.selection },
  picture: { width: 96, height: 72, marginBottom: Spacings.SM },
});
