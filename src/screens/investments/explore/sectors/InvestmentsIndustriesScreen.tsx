/*
 * Shows the sectors of one market as cards that can be reordered by gain. The market comes from
 * the route and the order from local state; both go into usePopularSectors, whose result is spread
 * into PopularSectorsList. Pressing a card opens the stock list of that sector, and the button in
 * the header opens the same market's sectors as a plain list.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { InvestmentIndustrySectorsPerformanceOverviewOrderBy as OrderBy } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { ListOrdering } from './ListOrdering';
import { PopularSectorsList } from './PopularSectorsList';
import { usePopularSectors } from './usePopularSectors';
import { usePopularSectorsOrderingOptions } from './usePopularSectorsOrderingOptions';

/** The sectors of a market as cards, by their gain of a day or a week. */
export function InvestmentsIndustriesScreen({ route }: ScreenProps<'InvestmentsIndustries'>) {
  const t = useTranslation();
  const { exchangeCountryCode } = route.params;
  // Starts with the gain of one day. A choice in ListOrdering changes this state, and the next
  // render asks for the sectors in the new order.
  const [orderBy, setOrderBy] = useState<OrderBy>(OrderBy.PercentageGain1d);
  const options = usePopularSectorsOrderingOptions();
  const sectors = usePopularSectors(exchangeCountryCode, orderBy);

  return (
    <GroundPage
      title={t(`investments.explore.sectors.title.${exchangeCountryCode}`)}
      rightComponent={{
        icon: 'hamburger',
        label: t('investments.explore.sectors.asList'),
        // Passes on the market but not the chosen order.
        onPress: () =>
          NavigationService.navigateWithParams(Routes.InvestmentsIndustrySectorList, { exchangeCountryCode }),
      }}
    >
      <View style={styles.ordering}>
        <ListOrdering options={options} selectedKey={orderBy} onSelect={setOrderBy} />
      </View>
      <PopularSectorsList
        {...sectors}
        onPressSector={(industrySector) =>
          NavigationService.navigateWithParams(Routes.InvestmentsStockList, { exchangeCountryCode, industrySector })
        }
      />
    </GroundPage>
  );
}

const styles = StyleSheet.create({ ordering: { paddingVertical: Spacings.M } });
