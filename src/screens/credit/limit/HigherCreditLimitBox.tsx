import { navigateToCreditLimitIncrease } from '#/domain/credit/navigation/accountNavigation';
import './texts';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { CreditAccountLimitIncreaseApplicationStatus as Status } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { isCliApplicationStatusInVerify } from './isCliApplicationStatusInVerify';
import { useLatestLimitApplication, useLimitIncreaseBar, useLimitOffer } from './limitHooks';
import { ReminderKeys, useCountReminder } from './useCountReminder';

const navigateToCreditPortfolioReview = () => NavigationService.navigateWithParams(Routes.CreditPortfolioReview);

const WORDING = {
  offer: ['offerTitle', 'offerDescription', 'offerButton'],
  open: ['openTitle', 'openDescription', 'openButton'],
  ask: ['title', 'description', 'button'],
} as const;

/** The way to more than the approved limit: the bank's offer, an application under way, or a new one. */
export function HigherCreditLimitBox() {
  const t = useTranslation();
  const { data: offer, ...offerQuery } = useLimitOffer();
  const { data: application, ...applicationQuery } = useLatestLimitApplication();
  const bar = useLimitIncreaseBar();
  const { isLoading, hasError } = combineQueries(offerQuery, applicationQuery);
  const unchanged = useCountReminder(
    ReminderKeys.CREDIT_SHOW_LIMIT_UNCHANGED_REMINDER,
    application?.status === Status.Rejected ? application.id : undefined,
  );
  // Not having read them is not having none: a new application must not be offered in their place.
  if (isLoading || hasError) return null;

  const isOpen = isCliApplicationStatusInVerify(application?.status ?? null);
  const kind = isOpen ? 'open' : offer ? 'offer' : 'ask';
  const [title, description, button] = WORDING[kind];

  return (
    <View style={styles.boxes}>
      <InsightsBox
        isVisible={unchanged.isVisible}
        type="yellow"
        hasPointer={false}
        borderRadius={Theme.borderRadius.xl}
        title={t('lending.creditLimit.unchanged.title')}
        description={t('lending.creditLimit.unchanged.description')}
        onDismiss={unchanged.dismiss}
      />
      {kind === 'ask' && bar ? (
        <View style={styles.box}>
          <Text type="Label1BoldBlack">{bar.title}</Text>
          <Text type="Label1LightBlack">{bar.description}</Text>
        </View>
      ) : (
        <View style={styles.box}>
          <Text type="Label1BoldBlack">
            {t(`lending.creditLimit.higher.${title}`, { limit: inHkd(offer?.recommendedLimit ?? 0) })}
          </Text>
          <Text type="Label1LightBlack">{t(`lending.creditLimit.higher.${description}`)}</Text>
          <View style={styles.button}>
            <Button
              size="SM"
              type="secondary"
              label={t(`lending.creditLimit.higher.${button}`)}
              onPress={kind === 'offer' ? navigateToCreditPortfolioReview : navigateToCreditLimitIncrease}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  box: {
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.lightRoyalPurple,
  },
  button: { alignSelf: 'flex-end', marginTop: Spacings.M },
});
