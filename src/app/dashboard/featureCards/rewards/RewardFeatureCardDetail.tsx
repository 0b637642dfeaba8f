import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDisplayAmount } from '#/domain/accounts/data/useDisplayAmount';
import { CardDetail } from '../CardDetail';
import { FigureColumns } from '../FigureColumns';
import './texts';

/** In HKD. */
export type RewardFeatureCardDetailProps = {
  cashBackEarning?: number;
  cashRewardEarning?: number;
  interestEarning?: number;
};

function useFigures({ interestEarning, cashBackEarning, cashRewardEarning }: RewardFeatureCardDetailProps) {
  const t = useTranslation();
  return [
    { label: t('dashboard.rewardCard.interest'), value: useDisplayAmount(interestEarning) },
    { label: t('dashboard.rewardCard.cashback'), value: useDisplayAmount(cashBackEarning) },
    { label: t('dashboard.rewardCard.cashRewards'), value: useDisplayAmount(cashRewardEarning) },
  ];
}

export function RewardFeatureCardDetail(props: RewardFeatureCardDetailProps) {
  const t = useTranslation();
  return (
    <CardDetail>
      <FigureColumns figures={useFigures(props)} />
      <Text type="Label2LightWhite" mt="XS" numberOfLines={1}>
        {t('dashboard.rewardCard.period')}
      </Text>
    </CardDetail>
  );
}

export function RewardFeatureCardDetailExpanded(props: RewardFeatureCardDetailProps) {
  const t = useTranslation();
  return (
    <CardDetail>
      {useFigures(props).map(({ label, value }) => (
        <View key={label} style={styles.line}>
          <Text type="Label1LightWhite">{label}</Text>
          <Text type="Label1BoldWhite" hasTabularFigures>
            {value}
          </Text>
        </View>
      ))}
      <Text type="Label2LightWhite" mt="XS" numberOfLines={1}>
        {t('dashboard.rewardCard.period')}
      </Text>
    </CardDetail>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', justifyContent: 'space-between' } });
