/*
 * Shows the first few sectors as a horizontal row of small cards, with ways to the stocks of one
 * sector and to the full industry list. Data and status come from the parent, which calls
 * usePopularSectors; this component just cuts the list, lays out the cards and navigates. It does
 * no sorting, so which sectors appear depends on the order the parent asked for.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Theme } from '#/designKit/theme/Theme';
import { HorizontalCardListModule } from '../modules/HorizontalCardListModule';
import { PopularSectorsListItem } from '../sectors/PopularSectorsListItem';
import type { usePopularSectors } from '../sectors/usePopularSectors';

/**
 * An upper limit: slice returns what there is when fewer sectors arrive, so four sectors give four
 * cards.
 */
const SECTOR_COUNT = 6;
const CARD_WIDTH = 152;

type Props = ReturnType<typeof usePopularSectors> & {
  exchangeCountryCode: InvestmentExchangeCountryCode;
  onPressInfo: () => void;
};

/** The sectors that have gained most today. */
export function SectorsModule({ sectors, exchangeCountryCode, onPressInfo, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  // Just the code and the change are handed to the card. With isComplex left at its default of
  // false it draws the plain content, which has no room for a leading stock at this width.
  return (
    <HorizontalCardListModule
      header={t('investments.explore.stocks.sectors.title')}
      items={sectors.slice(0, SECTOR_COUNT)}
      isLoading={isLoading}
      hasError={hasError}
      refetch={refetch}
      keyExtractor={({ sectorCode }) => sectorCode}
      renderItem={({ item: { sectorCode, percentageChange } }) => (
        <View style={styles.card}>
          <PopularSectorsListItem
            sectorCode={sectorCode}
            percentageChange={percentageChange}
            isLoading={false}
            onPress={() =>
              NavigationService.navigateWithParams(Routes.InvestmentsStockList, {
                exchangeCountryCode,
                industrySector: sectorCode,
              })
            }
          />
        </View>
      )}
      renderLoadingItem={() => (
        <View style={styles.card}>
          <PopularSectorsListItem isLoading />
        </View>
      )}
      onPressInfo={onPressInfo}
      onPressViewAll={() => NavigationService.navigateWithParams(Routes.InvestmentsIndustries, { exchangeCountryCode })}
    />
  );
}

/**
 * The wrapper draws the outline with the same corner radius as the card inside it, so the two must
 * change together. In React Native the border counts within the width: 152 less 1 on each side
 * leaves 150 for the card.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
});
