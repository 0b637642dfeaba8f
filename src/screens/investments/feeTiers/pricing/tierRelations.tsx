import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';

/** How the tier on show relates to the customer's own. With neither, it lies above. */
export type TierRelation = { isCurrentSelectionLowerThanCurrentTier: boolean; isSelectedTier: boolean };

export function TopSectionPill({ isCurrentSelectionLowerThanCurrentTier, isSelectedTier }: TierRelation) {
  const t = useTranslation();
  if (isCurrentSelectionLowerThanCurrentTier) return <View style={styles.noPill} />;
  if (!isSelectedTier) return <Text type="Label2MediumWhite">{t('investments.fee.tier.page.upgradeTo')}</Text>;
  return (
    <View style={[styles.pill, { backgroundColor: Colors.Label.frequency }]}>
      <Text type="Label2MediumBlack">{t('investments.fee.tier.page.current.tier')}</Text>
    </View>
  );
}

type CriteriaProps = TierRelation & { updateDateTime: string | undefined; tierCriteriaPillFontStyle: FontType };

export function TierCriteriaPill({
  isCurrentSelectionLowerThanCurrentTier,
  isSelectedTier,
  updateDateTime,
  tierCriteriaPillFontStyle,
}: CriteriaProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (isCurrentSelectionLowerThanCurrentTier) {
    return <Text type={tierCriteriaPillFontStyle}>{t('investments.fee.tier.page.tier.criteria')}</Text>;
  }
  if (!isSelectedTier) {
    return (
      <View style={[styles.pill, { backgroundColor: Colors.Label.progress }]}>
        <Text type="Label2MediumBlack">{t('investments.fee.tier.page.meet.tier.criteria')}</Text>
      </View>
    );
  }
  return (
    <View style={styles.lines}>
      <Text type={tierCriteriaPillFontStyle} textAlign="center">
        {t('investments.fee.tier.page.current.progress')}
      </Text>
      {updateDateTime && (
        <Text type={tierCriteriaPillFontStyle} textAlign="center">
          {t('investments.fee.tier.page.lastUpdatedAt', {
            date: dates.getLocalisedFormat('timeDayMonthYear', updateDateTime),
          })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  noPill: { height: Spacings.M },
  pill: { paddingHorizontal: Spacings.SM, paddingVertical: Spacings.XXS, borderRadius: Theme.borderRadius.xxl },
  lines: { alignItems: 'center' },
});
