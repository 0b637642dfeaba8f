/*
 * Lays out the form of a one-time exchange from state that is already worked out: the two amount
 * cards on top, and below them either an error card or the price breakdown with its countdown and
 * discount pills. It keeps no state and sends no request of its own; typing and swapping go back
 * through `inputs`.
 */
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { Flow } from '../flow/Flow';
import { MarkupDiscountPill } from '../flow/MarkupDiscountPill';
import { QuoteCountdown } from '../flow/PillInfo';
import { RequestErrorCard } from '../flow/RequestErrorCard';
import { ExchangeSides } from '../pickers/ExchangeSides';
import type { OneTimeExchange } from './useOneTimeExchange';

export function OneTimeFields({
  exchange: { sides, inputs, live, problem, markupInfo },
}: {
  exchange: OneTimeExchange;
}) {
  const { quote, pricingMode, hasError, endsAt } = live;

  // With neither a quote nor an error, the amounts count as loading. A failed request ends that,
  // so no card keeps waiting above the error card.
  return (
    <View style={styles.fields}>
      <ExchangeSides sides={sides} inputs={inputs} isLoading={!quote && !hasError} errorMessage={problem} />
      {hasError ? (
        <RequestErrorCard />
      ) : (
        <>
          <Flow
            sellCurrency={sides.sell.currency}
            buyCurrency={sides.buy.currency}
            pricingMode={pricingMode}
            quote={quote}
            inputData={inputs.inputData}
          />
          <View style={styles.pills}>
            <QuoteCountdown endsAt={endsAt} />
            <MarkupDiscountPill markupInfo={markupInfo} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: Spacings.SM },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S },
});
