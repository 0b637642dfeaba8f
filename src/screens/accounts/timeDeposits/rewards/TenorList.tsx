/*
 * Lays out the terms as a radio group of tiles that wrap into a grid. A tile gets its own item
 * together with the shared selection, reward type and disabled state, and its press goes straight
 * to the caller's onSelectProduct. For the cash reward a legend follows below.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TenorLegend } from './TenorLegend';
import { TenorTile } from './TenorTile';
import type { TenorItem } from './useTenorItems';

type Props = {
  tenors: readonly TenorItem[];
  selectedProductId: string;
  onSelectProduct: (productId: string) => void;
  rewardType: TimeDepositInterestType;
  isDisabled?: boolean;
  /** The smallest deposit that earns the best rate, in words. */
  bestRateFrom?: string;
};

export function TenorList({ tenors, onSelectProduct, bestRateFrom, ...shared }: Props) {
  const t = useTranslation();
  const title = t('accounts.timeDeposit.openingV2.tenor.list.title', { rewardType: shared.rewardType });

  // The legend gets just the terms that can pay cash. A miles-only term has a cashTenor too, but
  // its tile shows no marks, so counting it could explain a mark that isn't on the page.
  return (
    <View>
      <Text type="Label1LightBlack" textAlign="center" mb="SM">
        {title}
      </Text>
      <View role="radiogroup" aria-label={title} style={styles.grid}>
        {tenors.map((tenor) => (
          <TenorTile key={tenor.id} {...tenor} {...shared} onSelect={onSelectProduct} />
        ))}
      </View>
      {shared.rewardType === TimeDepositInterestType.Cash && (
        <TenorLegend
          bestRateFrom={bestRateFrom}
          tenors={tenors
            .filter(({ rewardTypes }) => rewardTypes.includes(shared.rewardType))
            .map(({ cashTenor }) => cashTenor)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S } });
