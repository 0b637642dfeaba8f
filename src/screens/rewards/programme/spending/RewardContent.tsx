/*
 * Shows what the customer's card earns under one programme: a card with the picture, the rate and
 * the earnings, and below it a list of rows that lead to the details. The programme chooses
 * between the cashback rows and the miles row, while the linked account decides the picture and
 * whether spending from credit is suggested. Figures and sentences come ready from
 * useRewardContent; the state of the unlimited offer is read here and handed to the picture and
 * the footer.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { openCredit } from '#/domain/credit/navigation/openCredit';
import { CreditCardFooter } from '#/domain/rewards/programme/CreditCardFooter';
import { DebitCardBody } from '#/domain/rewards/programme/DebitCardBody';
import { navigateToSpendingBenefit } from '#/domain/rewards/programme/navigation';
import type { CvpProgramDataQuery } from '#/domain/rewards/programme/programme.generated';
import { useIsCvpCampaignEnabled } from '#/domain/rewards/programme/useIsCvpCampaignEnabled';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';
import { CointrailNumbers } from './CointrailNumbers';
import { CvpTypeIcon } from './programmePictures';
import { useRewardContent } from './useRewardContent';

type Props = { data: CvpProgramDataQuery['cvpProgramData']; programme: CvpProgramType };

/**
 * Returns a handler instead of navigating, so open('CashbackDetail') can be called while rendering
 * and the navigation waits for the press. The union admits just the three routes that are opened
 * here without parameters.
 */
const open = (route: 'CashbackDetail' | 'PayrollDetailScreen' | 'ZephyrEarning') => () =>
  NavigationService.navigateWithParams(Routes[route]);

export function RewardContent({ data, programme }: Props) {
  const t = useTranslation();
  // The credit row at the end needs both values: a main card must exist and must not be linked to
  // credit yet. Testing the link alone would also offer the row to a customer who has no card.
  const { isLinkedToCredit, mainCard } = useCurrentLinkedAccount();
  // Until this has loaded its balances are zeros that mean "not known", so the footer waits for a
  // finished load without an error. The picture doesn't wait: it shows the ordinary rate until
  // eligibility is known.
  const unlimited = useUnlimitedCashbackInfo();
  const { isPayrollCvpEnabled } = useIsCvpCampaignEnabled();
  const content = useRewardContent(data, programme);
  // There are two layouts, not one for each programme: whatever isn't Cashback gets the single
  // Zephyr row and no credit footer. A further programme would therefore be shown as miles until
  // it has a branch of its own.
  const isCashback = programme === CvpProgramType.Cashback;
  const look = { isCashback, isCardLinkedToCreditAccount: isLinkedToCredit };

  return (
    <>
      <Card>
        <View style={styles.headline}>
          <CvpTypeIcon {...look} isEligibleHigherRate={unlimited.isEligible} />
          <CointrailNumbers value={content.headline} />
          <Text type="Label1LightGrey700" textAlign="center">
            {content.caption}
          </Text>
        </View>
        <DebitCardBody earnedReward={content.earnedCashback} isCashbackReward={isCashback} />
        {isCashback && !unlimited.isLoading && !unlimited.hasError && <CreditCardFooter {...unlimited} />}
      </Card>
      <Module headerTitle={t('cards.cvp3.spendingReward.details')} moduleBodyStyle={styles.rows}>
        {isCashback ? (
          <>
            <ListItem
              leftIcon="wallet"
              title={t('cards.cvp3.spendingReward.detail.cashback')}
              description={content.cashbackDescription}
              rightIcon="chevronForward"
              onPress={open('CashbackDetail')}
            />
            <ListItem
              leftIcon="shopping"
              title={t('cards.cvp3.spendingReward.detail.merchants')}
              rightIcon="chevronForward"
              onPress={navigateToSpendingBenefit}
            />
          </>
        ) : (
          <ListItem
            leftIcon="Zephyr"
            title={t('cards.cvp3.spendingReward.detail.miles')}
            rightIcon="chevronForward"
            onPress={open('ZephyrEarning')}
          />
        )}
        {isPayrollCvpEnabled && (
          <ListItem
            leftIcon="salary"
            title={t('cards.cvp3.spendingReward.detail.payroll')}
            description={t('cards.cvp3.spendingReward.detail.payroll.description')}
            rightIcon="chevronForward"
            onPress={open('PayrollDetailScreen')}
          />
        )}
        {mainCard && !isLinkedToCredit && (
          <ListItem
            leftIcon="credit"
            title={t('cards.cvp3.spendingReward.detail.credit')}
            description={t('cards.cvp3.spendingReward.detail.credit.description')}
            rightIcon="chevronForward"
            onPress={() => void openCredit()}
          />
        )}
      </Module>
    </>
  );
}

/**
 * Without horizontal padding the rows span the full width of the module's body, and the hidden
 * overflow clips what a row draws beyond it.
 */
const styles = StyleSheet.create({
  headline: { alignItems: 'center', gap: Spacings.S, padding: Spacings.L },
  rows: { paddingHorizontal: 0, paddingVertical: Spacings.XS, overflow: 'hidden' },
});
