/*
 * Prepares the props of the region module from the shared region, the texts and the number of
 * places. Choosing a region goes to `setRegion`, while the links just ask the caller to show a
 * section of the destination list.
 */
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { DESTINATION_COUNTS } from '../destinations/destinationCounts';
import { useRegion } from '../journey/RegionSelectProvider';
import type { RegionSelectModuleProps } from './RegionSelectModule';
import { DestinationCategoryEnum, TravelRegions, travelRegionMap } from './TravelRegions';
import './texts';

/**
 * The sentence is translated whole and the link then takes the place of its placeholder, so each
 * language can put the link where its grammar wants it.
 */
export function SanctionedCountriesLink({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  const text = t('insurance.travel.regionSelectModule.sanctionedCountries');
  return (
    <Text type="BodyLightGrey700">
      {translateWithJsx(t('insurance.travel.regionSelectModule.subtitle'), {
        sanctionedCountries: <TextLink type="BodyLightGrey700" text={text} onPress={onPress} />,
      })}
    </Text>
  );
}

export function useRegionSelectModuleProps(
  showDestinations: (section: DestinationCategoryEnum) => void,
): RegionSelectModuleProps {
  const t = useTranslation();
  const { region, isRegionChosen, setRegion } = useRegion();
  // Cards follow the order of `TravelRegions`, Asia first. `region` is passed on only once
  // `isRegionChosen` is true; otherwise a card would look selected before the customer has picked
  // one, while `useTravelQuote` still holds back the price.
  return {
    title: t('insurance.travel.regionSelectModule.title'),
    subtitle: (
      <SanctionedCountriesLink onPress={() => showDestinations(DestinationCategoryEnum.SANCTIONED_COUNTRIES)} />
    ),
    regionSelectItems: Object.values(TravelRegions).map((value) => ({
      title: t(`insurance.travel.regionSelectModule.${value}.title`),
      subtitle: t(`insurance.travel.regionSelectModule.${value}.subtitle`),
      value,
      groupValue: isRegionChosen ? region : undefined,
      numberOfCountriesText: t('insurance.travel.regionSelectModule.numberOfCountries', {
        count: DESTINATION_COUNTS[value],
      }),
      // The list is opened by section, not by region, hence the step through the map.
      onPressHyperlink: () => showDestinations(travelRegionMap[value]),
    })),
    onSelect: setRegion,
  };
}
