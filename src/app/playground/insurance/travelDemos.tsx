/*
 * Wraps the travel insurance form parts so that each can be drawn with no props. The wrappers hold
 * the counts, region, dates and selection that the parts expect their owner to keep, and hand the
 * setters back as callbacks. Dates are reckoned in Hong Kong time, whatever the zone of the
 * device. The last import binds no name and is there for its side effects only.
 */
import { useState } from 'react';
import { toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import { TravelDurationType } from '#/domain/insurance/insuranceConstants';
import { AddOnListItem } from '#/screens/insurance/travel/addOns/AddOnListItem';
import { AddOnType } from '#/screens/insurance/travel/addOns/AddOnType';
import { NumberOfTravelersModule } from '#/screens/insurance/travel/counters/NumberOfTravelersModule';
import { DateRangeSelectModule } from '#/screens/insurance/travel/dates/DateRangeSelectModule';
import { RegionSelectModule } from '#/screens/insurance/travel/region/RegionSelectModule';
import { TravelRegions } from '#/screens/insurance/travel/region/TravelRegions';
import { SanctionedCountriesLink } from '#/screens/insurance/travel/region/useRegionSelectModuleProps';
import { TravelIdType } from '#/screens/insurance/travel/travelers/TravelerAgeGroup';
import { TravelerDetailsListItem } from '#/screens/insurance/travel/travelers/TravelerDetailsListItem';
import '#/screens/insurance/travel/dates/texts';

const doNothing = () => {};

/**
 * The position matters: the counts below are matched to these groups by index, not by title.
 */
const GROUPS = [
  { title: 'Adults', subtitle: 'age 18-69' },
  { title: 'Children', subtitle: 'age below 18' },
  { title: 'Seniors', subtitle: 'age 70+' },
];
/**
 * Given to each counter by itself, so it is the limit of one group and not of the whole party.
 */
const MAX_TRAVELERS = 15;

export function NumberOfTravelersModuleDemo() {
  // One zero for each group, so a group added above gets its count without a change here.
  const [counts, setCounts] = useState(GROUPS.map(() => 0));
  return (
    <NumberOfTravelersModule
      title="Number of travelers"
      subtitle="Let us know how many people are going on the trip."
      travelersCounters={GROUPS.map((group, index) => {
        // Copies the array and replaces one place, since React needs a new array to see the
        // change. With counts of 0, 0 and 0, a plus on Children calls set(1) at index 1 and gives
        // 0, 1 and 0.
        const set = (count: number) => setCounts(counts.map((earlier, place) => (place === index ? count : earlier)));
        return {
          ...group,
          counter: {
            amount: counts[index] ?? 0,
            maxAmount: MAX_TRAVELERS,
            // The new count is worked out from the number the counter passes in, not read from
            // counts.
            onPressIncrement: (shown) => set(shown + 1),
            onPressDecrement: (shown) => set(shown - 1),
          },
        };
      })}
    />
  );
}

const REGIONS = [
  { title: 'Asia', subtitle: 'across the region', value: TravelRegions.ASIA, numberOfCountriesText: '27' },
  { title: 'Worldwide', subtitle: 'around the world', value: TravelRegions.WORLDWIDE, numberOfCountriesText: '107' },
];

/**
 * Both items receive the same groupValue, the region now chosen, beside their own value. Picking
 * one changes region, and the next render passes the new groupValue to both.
 */
export function RegionSelectModuleDemo() {
  const [region, setRegion] = useState<TravelRegions>(TravelRegions.ASIA);
  return (
    <RegionSelectModule
      title="Choice of regional coverage"
      subtitle={<SanctionedCountriesLink onPress={doNothing} />}
      regionSelectItems={REGIONS.map((item) => ({ ...item, groupValue: region, onPressHyperlink: doNothing }))}
      onSelect={setRegion}
    />
  );
}

export function DateRangeSelectModuleDemo() {
  const t = useTranslation();
  const today = useHongKongToday();
  // Adds calendar days to today in Hong Kong and turns the result back into a day. If today is 1
  // January of a common year, daysOn(1) is 2 January and daysOn(90) is 1 April.
  const daysOn = (days: number) => toHongKongDay(toHongKongTime(today).add(days, 'day'));
  // Both dates start undefined, as nothing is picked yet; initialDate is passed separately and
  // does not fill them.
  const [startDate, setStartDate] = useState<string>();
  const [endDate, setEndDate] = useState<string>();
  // Also decides the subtitle: SINGLE has its own text, and any other type gets the annual one.
  // The date limits are the same for both.
  const [type, setType] = useState<TravelDurationType>(TravelDurationType.SINGLE);

  return (
    <DateRangeSelectModule
      title={t('insurance.travel.dateRangeSelectModule.title')}
      subtitle={t(
        type === TravelDurationType.SINGLE
          ? 'insurance.travel.dateRangeSelectModule.subtitle'
          : 'insurance.travel.dateRangeSelectModule.subtitle.annualTravel',
      )}
      minDate={today}
      maxDate={daysOn(90)}
      initialDate={daysOn(1)}
      startDate={startDate}
      endDate={endDate}
      setStartDate={setStartDate}
      setEndDate={setEndDate}
      travelDurationType={type}
      setTravelDurationType={setType}
    />
  );
}

/**
 * Shows two contrasting rows: a valid adult who holds an account and has an identity document, and
 * a senior with neither, marked as not valid.
 */
export function TravelerDetailsListItemDemo() {
  return (
    <>
      <TravelerDetailsListItem
        id="adult"
        title="Chan Ka Yan"
        subtitle="Adult"
        avatarName="Chan Ka Yan"
        isKivAccountHolder
        personalId={{ idType: TravelIdType.HKID, idNumber: 'A1234563' }}
        isValid
        onEdit={doNothing}
        onRemove={doNothing}
      />
      <TravelerDetailsListItem
        id="senior"
        title="Traveller 2"
        subtitle="Senior"
        isKivAccountHolder={false}
        isValid={false}
        onEdit={doNothing}
        onRemove={doNothing}
      />
    </>
  );
}

/**
 * The price of 88 against a full price of 110 is a 20% reduction, so the item has two different
 * prices to show.
 */
export function AddOnListItemDemo() {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <AddOnListItem
      offer={{
        __typename: 'TravelAddOnOffer',
        addOnId: 'winter-sports',
        type: AddOnType.COVERAGE,
        name: 'Winter sports',
        description: 'Covers skiing and snowboarding on marked slopes, with your own or hired gear.',
        price: 88,
        fullPrice: 110,
      }}
      isSelected={isSelected}
      onToggle={() => setIsSelected(!isSelected)}
    />
  );
}
