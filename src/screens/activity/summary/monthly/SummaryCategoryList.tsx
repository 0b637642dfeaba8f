/*
 * Lists a month's earnings as a grid of cards, one for each currency, under a common heading. A
 * press on a card opens the activity list, narrowed down to what that card has counted: its
 * currency, categories and time span. The same list also covers loading and an empty month,
 * depending on whether items is missing or has no entries.
 */
import '../texts';
import { View } from 'react-native';
import { ActivityMovement } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MonthlySummary } from '#/domain/activities/summary/monthly/useCategorySummaryData';
import { CurrencyAmountCard, CurrencyAmountLoadingCard } from './CurrencyAmountCard';

type SummaryItem = MonthlySummary['currencies'][number];

export function SummaryCategoryCard({ item }: { item: SummaryItem }) {
  const t = useTranslation();
  // With "Interest" alone the movement is Credit; with "Interest" and "Cashback" it stays
  // undefined, and no direction is asked for. An empty list also gives Credit, since every() is
  // true when there is nothing to test.
  const { amount, currency, categories, fromTimestamp, toTimestamp, numberOfTransactions } = item;
  // The interest that a credit line charges is no part of what savings earn.
  const movement = categories.every((category) => category === 'Interest') ? ActivityMovement.Credit : undefined;
  return (
    <CurrencyAmountCard
      amount={amount}
      currency={currency}
      description={t('transactions.summaryCategoryCard.earningsCount', { numOfEarnings: String(numberOfTransactions) })}
      onPress={() =>
        NavigationService.push(Routes.ActivitiesTabScreen, {
          currency,
          categories,
          movement,
          fromTimestamp,
          toTimestamp,
        })
      }
    />
  );
}

/** A month's earnings in each currency. Without `items` it is still loading. */
export function SummaryCategoryList({ items }: { items: readonly SummaryItem[] | undefined }) {
  const t = useTranslation();
  // Missing items and an empty list must not be mixed up: the first draws two placeholders, one
  // for each column, the second the text and no cards. Cards are keyed by currency, so a currency
  // may occur only once in a month; placeholders have none and use their index.
  return (
    <View>
      <Text type="H4MediumBlack" role="heading" mx="XS" mb="S">
        {t('insights.categories.detail.byCurrency')}
      </Text>
      {items?.length === 0 && (
        <Text type="Label1LightGrey700" mx="XS">
          {t('insights.categories.detail.none')}
        </Text>
      )}
      <NonScrollableList<SummaryItem | undefined>
        isGrid
        columns={2}
        gap={Spacings.SM}
        data={items ?? [undefined, undefined]}
        keyExtractor={({ item, index }) => item?.currency ?? index}
        renderItem={({ item }) => (item ? <SummaryCategoryCard item={item} /> : <CurrencyAmountLoadingCard />)}
      />
    </View>
  );
}
