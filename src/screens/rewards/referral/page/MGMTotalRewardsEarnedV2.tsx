import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { countChallenges, type Friend, MGMReferrerRewardFilterOption, sumRewards } from './earnings';
import { KivPlusContentBox } from './KivPlusContentBox';
import './texts';

type Props = { friends: readonly Friend[] };

export function MGMTotalRewardsEarnedV2({ hasKivPlus, ...props }: Props & { hasKivPlus: boolean }) {
  return hasKivPlus ? <MGMTotalRewardsEarnedV2Plus {...props} /> : <MGMTotalRewardsEarnedV2Normal {...props} />;
}

function useFigures(friends: Props['friends']) {
  const t = useTranslation();
  const { SPENDING, DEPOSIT } = MGMReferrerRewardFilterOption;
  return [
    { label: t('discover.mgm.total.friends'), count: friends.length },
    { label: t('discover.mgm.total.spending'), count: countChallenges(friends, SPENDING) },
    { label: t('discover.mgm.total.deposit'), count: countChallenges(friends, DEPOSIT) },
  ];
}

function Amounts({ friends, isDark }: Props & { isDark: boolean }) {
  const miles = sumRewards(friends, 'ZEPHYR');
  const font = {
    fontType: isDark ? 'H2BoldWhite' : 'H2BoldBlack',
    currencyFontType: isDark ? 'Label1LightWhite' : 'Label1LightBlack',
  } as const;
  return (
    <View style={styles.amounts}>
      <AmountWithDenomination amount={sumRewards(friends, 'HKD')} denomination="HKD" {...font} />
      {miles > 0 && <AmountWithDenomination amount={miles} denomination="ZEPHYR" signType="plus" {...font} />}
    </View>
  );
}

function MGMTotalRewardsEarnedV2Normal({ friends }: Props) {
  const t = useTranslation();
  const [, ...challenges] = useFigures(friends);
  return (
    <View style={styles.box}>
      <Amounts friends={friends} isDark={false} />
      <View style={styles.figures}>
        {challenges.map(({ label, count }, index) => (
          <Fragment key={label}>
            {index > 0 && <View style={styles.line} />}
            <View style={styles.figure}>
              <Text type="Label1LightBlack" textAlign="center">
                {label}
              </Text>
              <View style={styles.tag}>
                <Text type="Label2MediumBlack">{t('discover.mgm.total.completed', { count })}</Text>
              </View>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

function MGMTotalRewardsEarnedV2Plus({ friends }: Props) {
  return (
    <KivPlusContentBox px="M" py="L">
      <View style={styles.plus}>
        <Amounts friends={friends} isDark />
        <View style={styles.plusFigures}>
          {useFigures(friends).map(({ label, count }, index) => (
            <Fragment key={label}>
              {index > 0 && <View style={styles.line} />}
              <View style={styles.plusFigure}>
                <Text type="H3BoldWhite">{count}</Text>
                <Text type="Label2LightWhite" textAlign="center">
                  {label}
                </Text>
              </View>
            </Fragment>
          ))}
        </View>
      </View>
    </KivPlusContentBox>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: Spacings.L,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: 24,
  },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: Spacings.S,
  },
  figures: { alignSelf: 'stretch', flexDirection: 'row', marginTop: Spacings.M },
  figure: { flex: 1, alignItems: 'center', gap: Spacings.XS },
  line: { width: 1, marginHorizontal: Spacings.M, backgroundColor: Colors.Supporting.grey200 },
  tag: {
    overflow: 'hidden',
    paddingHorizontal: Spacings.XS,
    borderRadius: Spacings.S,
    backgroundColor: Colors.Supporting.highlight,
  },
  plus: { alignItems: 'center', gap: Spacings.SM },
  plusFigures: { flexDirection: 'row' },
  plusFigure: { width: 72, alignItems: 'center', gap: Spacings.XS },
});
