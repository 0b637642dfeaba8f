/*
 * Turns each policy that overlaps the quoted trip into one line of text and shows the lines in a
 * yellow box.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import type { TravelQuoteQuery } from '../travel.generated';
import '../region/texts';
import './texts';

type Props = { covers: TravelQuoteQuery['travelQuote']['doubleCover'] };

/** Another region or a larger plan may be meant, so it only tells. */
export function DoubleCoverNotice({ covers }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const join = useJoinedNames();
  // Two policies give two lines, while several people on one policy share a line. The region
  // becomes part of a text key, so each region the quote can name needs a title in the region
  // texts.
  const lines = covers.map(({ policyId, region, fullNames, firstDay, lastDay }) =>
    t('insurance.travel.confirmPolicyDrawer.doubleCover.policy', {
      policyId,
      region: t(`insurance.travel.regionSelectModule.${region}.title`),
      names: join(fullNames),
      period: formatDateRange(firstDay, lastDay, locale),
    }),
  );
  return (
    <View style={styles.box}>
      <InsightsBox
        isVisible={covers.length > 0}
        type="yellow"
        hasPointer={false}
        title={t('insurance.travel.confirmPolicyDrawer.doubleCover.title')}
        description={lines.join('\n')}
      />
    </View>
  );
}

/**
 * The wrapper has this margin even with no covers. ConfirmTravelPolicyDrawer mounts the notice
 * only when there are some, so no gap is left.
 */
const styles = StyleSheet.create({ box: { marginBottom: Spacings.S } });
