/*
 * Shows the interest tiers of one currency in a drawer, with a button to the full interest screen.
 * The owner controls visibility, and useInterestTiers supplies the rows along with their loading
 * and error state. Whether the currency earns anything decides both the introduction and whether a
 * list follows it.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { InterestTiersList } from './InterestTiersList';
import { useInterestTiers } from './useInterestTiers';
import '../rules/texts';
import './texts';
import { StyleSheet } from 'react-native';
import { Text } from '#/designKit/text/Text';

type Props = { isVisible: boolean; hide: () => void; currency: string };

export function InterestRateDrawer({ isVisible, hide, currency }: Props) {
  const t = useTranslation();
  // Runs with the drawer component itself, so it isn't tied to `isVisible`.
  const { tiers, earnsInterest, isLoading, hasError, refetch } = useInterestTiers(currency);

  // Closes the drawer before navigating, so that it isn't still open when the customer comes back.
  function openEarnings() {
    hide();
    NavigationService.navigateWithParams(Routes.InterestEarning);
  }

  // The introduction waits for settled tiers; otherwise the text for a currency without interest
  // could appear while the answer is still unknown.
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('accounts.baseRate.title')}
      onDismiss={hide}
      primaryBtn={{ label: t('accounts.interest.seeAll'), onPress: openEarnings }}
      contentContainerStyle={styles.content}
    >
      {hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />}
      {isLoading && <LoadingWheel />}
      {tiers && !hasError && !isLoading && (
        <Text type="Label1LightBlack">
          {t(earnsInterest ? 'accounts.baseRate.description' : 'accounts.baseRate.none')}
        </Text>
      )}
      {earnsInterest && (
        <>
          <InterestTiersList tiers={tiers} currency={currency} />
          <Text type="Label2LightGrey700">{t('accounts.baseRate.note')}</Text>
        </>
      )}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacings.S, paddingHorizontal: Spacings.ML } });
