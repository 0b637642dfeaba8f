/*
 * Shows a list of offers that can be narrowed by category and country, with pull-to-refresh around
 * it. Both choices are state here and go into the offers hook, which returns the filtered offers
 * and also the country codes that the country filter is built from. The country gets its first
 * value from the customer's location, once the countries are known, and later values from the
 * filter. One launcher is shared by the press handler and the popup for external links.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { useOnCampaignPress } from '../../campaigns/cards/useOnCampaignPress';
import { CategoryListLoadingSkeleton } from '../categories/CategoryListLoadingSkeleton';
import { CategoryPills } from '../categories/CategoryPills';
import { ALL_CATEGORIES_KEY, useAllKivPicksCategoryItems } from '../categories/useCategoryItems';
import { CountryFilter } from './CountryFilter';
import { EVERYWHERE_KEY, useAutoFilterCountry, useCountryItems } from './countries';
import { JoinInvitation } from './JoinInvitation';
import { OfferList } from './OfferList';
import { useKivPicksOffers } from './useKivPicksOffers';

/** The hub's KivPicks tab. */
export function OfferSection() {
  const t = useTranslation();
  const [category, setCategory] = useState<string>(ALL_CATEGORIES_KEY);
  // Undefined means that nobody has chosen yet, which differs from a choice of everywhere: the
  // offers are the same, but only undefined leaves room for the automatic choice below.
  const [country, setCountry] = useState<string>();
  const { items: categories } = useAllKivPicksCategoryItems();
  const referenceData = useGetReferenceDataFromService();
  const picks = useKivPicksOffers({ category, country: country ?? EVERYWHERE_KEY });
  const countries = useCountryItems(picks.countryCodes);
  const areCountriesKnown = picks.isComplete && !referenceData.isLoading;
  // The automatic choice happens once, so it has to wait for all offers and the reference data; a
  // customer's country that arrives later would already have been replaced by everywhere. A
  // country picked by hand in the meantime also skips it, so that it is not overwritten.
  useAutoFilterCountry(countries, setCountry, !areCountriesKnown || country !== undefined);
  const refresh = usePullToRefresh([picks.refetch]);
  const launcher = useLaunchUrl();
  const onCampaignPress = useOnCampaignPress('Rewards hub - KivPicks', launcher);

  // One failed source is enough for this block, so it can accompany offers of the other source.
  // Retrying asks for both sources and the ranking again.
  const failure = picks.hasError ? (
    <ErrorBlock
      imageSize="MODULE"
      titleWhenOnline={t('discover.rewards.hub.kivPicksOffers.list.error')}
      onRetryPress={picks.refetch}
    />
  ) : undefined;

  const header = (
    <>
      <JoinInvitation />
      <View style={styles.categories}>
        {picks.isLoading ? (
          <CategoryListLoadingSkeleton containerStyle={styles.loading} />
        ) : (
          <CategoryPills items={categories} selected={category} onSelect={setCategory} />
        )}
      </View>
      <View style={styles.divider}>
        <Divider />
      </View>
      <View style={styles.country}>
        <CountryFilter countries={countries} value={country} onChange={setCountry} />
      </View>
    </>
  );

  // onCampaignPress returns a handler for the campaign, hence the second pair of brackets, which
  // runs it at once.
  return (
    <>
      <PullToRefresh {...refresh}>
        <OfferList
          offers={picks.offers}
          isLoading={picks.isLoading}
          categories={categories}
          openCampaign={(campaign) => onCampaignPress(campaign)()}
          header={header}
          failure={failure}
        />
      </PullToRefresh>
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}

const styles = StyleSheet.create({
  categories: { paddingHorizontal: Spacings.L },
  loading: { marginTop: Spacings.L },
  divider: { height: Spacings.XL, justifyContent: 'center' },
  country: { paddingHorizontal: Spacings.L },
});
