/*
 * Draws one mission as a row: icon, what to do and how much of it, the bonus rate, and a pill once
 * it is active. Wording and icon follow from the mission's kind, while the threshold and rate come
 * from the mission itself.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { addCommas } from '#/components/numbers/decimalText';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MISSION_KINDS } from './missionKinds';
import type { MissionFragment } from './missions.generated';

/**
 * Keyed by the values of MISSION_KINDS, so a new kind needs an icon here as well as its two texts.
 */
const ICONS = { payroll: 'salary', invest: 'investments', fx: 'currencies', newFund: 'addMoney' } as const;

/**
 * Without an onPress the row is disabled but still shown in full.
 */
export function MissionChip({ mission, onPress }: { mission: MissionFragment; onPress?: () => void }) {
  const t = useTranslation();
  // INVEST and INVEST_KIV_PLUS both give `invest`, hence the same icon and the keys
  // `mission.invest` and `mission.invest.how`.
  const kind = MISSION_KINDS[mission.rewardDefinitionId];
  return (
    <PressableOpacity disabled={!onPress} onPress={onPress} viewStyle={styles.row}>
      <Icon name={ICONS[kind]} size={24} color={Colors.Primary.brand} />
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{t(`accounts.deposit.missionBonus.mission.${kind}`)}</Text>
        <Text type="Label2LightGrey700">
          {t(`accounts.deposit.missionBonus.mission.${kind}.how`, { amount: addCommas(mission.threshold) })}
        </Text>
      </View>
      <View style={styles.state}>
        <Text type="Label1BoldBlack" hasTabularFigures>{`+${floatToPercentage(mission.bonusRate)}`}</Text>
        {mission.isActive && <Pill type={PillType.POSITIVE} text={t('accounts.deposit.missionBonus.active')} />}
      </View>
    </PressableOpacity>
  );
}

/**
 * The middle column takes the free width, which pushes rate and pill to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.SM },
  texts: { flex: 1 },
  state: { alignItems: 'flex-end', gap: Spacings.XXS },
});
