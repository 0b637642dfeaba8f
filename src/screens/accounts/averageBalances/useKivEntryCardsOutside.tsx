/*
 * Narrows the list of further actions for a currency to those with a subtitle, and hands back a
 * flag and a render function for them.
 */
import { View } from 'react-native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { MoreActionSection } from '../currencies/MoreActionSection';
import { useFxMainAccountDetailScreenV2MoreActions } from '../currencies/useFxMainAccountDetailScreenV2MoreActions';

/** The savings products that have a rate to offer just now. */
export function useKivEntryCardsOutside(currencyCode: CurrencyCode = CurrencyCode.HKD) {
  const { moreButtonList, moreActionButtonLoading } = useFxMainAccountDetailScreenV2MoreActions(currencyCode);
  const offers = moreButtonList.filter(({ subtitle }) => subtitle);
  // The flag stays false while loading, so the section need not draw a loading state of its own.
  return {
    showEntryCards: !moreActionButtonLoading && offers.length > 0,
    renderEntryCards: () => (
      <View>
        <MoreActionSection moreButtonList={offers} moreActionButtonLoading={false} />
      </View>
    ),
  };
}
