/*
 * Explains the interest tiers of a currency in a drawer, next to the customer's total balance in
 * it. The exported component splits its props between a frame, which has the title and the terms
 * button, and a body, which loads the data. The balance may come from the owner; otherwise the
 * body uses the one from useTotalCurrencyBalance. Tiers and total must both be ready before any
 * text appears.
 */
import type { ReactNode } from 'react';
import { useLaunchUrlWithPopup } from '#/components/hooks/useLaunchUrlWithPopup';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { escapeMarkdown } from '#/designKit/markdown/escapeMarkdown';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import { InterestTiersList } from './InterestTiersList';
import { useInterestTiers } from './useInterestTiers';
import { useTotalCurrencyBalance } from './useTotalCurrencyBalance';
import './texts';
import '../rules/texts';
import { StyleSheet } from 'react-native';
import { Text } from '#/designKit/text/Text';

/**
 * Built once at module level, so Markdown gets the same object on every render.
 */
const rules = createTextRules('Label1LightBlack', 'Label1BoldBlack', { textAlign: 'center', mb: 'S' });

type FrameProps = { isVisible: boolean; hide: () => void; showTnCButton?: boolean };
type BodyProps = { currency: string; totalBalanceValue?: number };

/**
 * Whatever isn't named here goes to the frame, so a new body prop has to be picked out explicitly.
 */
export function InterestRateTierDrawer({ currency, totalBalanceValue, ...frame }: FrameProps & BodyProps) {
  return (
    <DrawerWrapper {...frame}>
      <InterestRateTierDrawerComponent currency={currency} totalBalanceValue={totalBalanceValue} />
    </DrawerWrapper>
  );
}

/**
 * The terms button is shown unless the owner turns it off.
 */
function DrawerWrapper({ isVisible, hide, showTnCButton = true, children }: FrameProps & { children: ReactNode }) {
  const t = useTranslation();
  // The link is itself a text, so it can differ by language. `popupAlert` has to be rendered below
  // for the hook's popup to appear.
  const { onPressCta, popupAlert } = useLaunchUrlWithPopup(t('accounts.balanceTierHkd.termsAndConditions.link'));
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('accounts.balanceTierHkd.title')}
      onDismiss={hide}
      onBackButtonPress={hide}
      secondaryBtn={
        showTnCButton ? { label: t('transactions.cashback.drawer.tocButton.label'), onPress: onPressCta } : undefined
      }
      contentContainerStyle={styles.content}
    >
      {children}
      {popupAlert}
    </ScrollViewDrawer>
  );
}

function InterestRateTierDrawerComponent({ currency, totalBalanceValue }: BodyProps) {
  const t = useTranslation();
  const show = useShownAmount();
  // Tested against undefined, so a given balance of 0 still counts as given and is shown as 0.
  const isGiven = totalBalanceValue !== undefined;
  const rates = useInterestTiers(currency);
  // Hooks can't be called conditionally, so this one runs either way and is told whether the total
  // is already there.
  const total = useTotalCurrencyBalance(currency, isGiven);

  // One retry covers both sources. With a given balance the second entry is just `true`, which
  // Promise.all accepts, and the total isn't fetched.
  if (rates.hasError || total.hasError) {
    return (
      <ErrorBlock imageSize="MODULE" onRetryPress={() => Promise.all([rates.refetch(), isGiven || total.refetch()])} />
    );
  }
  if (rates.isLoading || total.isLoading) return <LoadingWheel />;
  // The amount is escaped because it goes into a Markdown text, where characters of its own could
  // be read as formatting.
  return (
    <>
      <Markdown rules={rules} mergeStyle={false}>
        {t(rates.earnsInterest ? 'accounts.balanceTierHkd.description' : 'accounts.balanceTierHkd.noInterest', {
          balance: escapeMarkdown(show(totalBalanceValue ?? total.value, currency)),
        })}
      </Markdown>
      {rates.earnsInterest && (
        <>
          <InterestTiersList tiers={rates.tiers} currency={currency} />
          <Text type="Label2LightGrey700" mt="S">
            {t('accounts.baseRate.note')}
          </Text>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacings.L } });
