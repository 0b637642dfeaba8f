import './texts';
import '#/domain/rewards/texts';
import { StyleSheet, View } from 'react-native';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Icon } from '#/designKit/icon/Icon';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { CreditCardFooter } from '#/domain/rewards/programme/CreditCardFooter';
import { DebitCardBody } from '#/domain/rewards/programme/DebitCardBody';
import { navigateToCVP3SpendingReward } from '#/domain/rewards/programme/navigation';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useEarnedThisMonth } from '#/domain/rewards/programme/useEarnedThisMonth';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';
import { useCVPTooltipText } from './useCVPTooltipText';

/** Where the tooltip points, from its left edge. */
export const POINTER_X = 32;

/** What the card earns, and the way to its details. Nothing until that is known. */
export function RewardEntryCard() {
  const t = useTranslation();
  const { isLinkedToCredit } = useCurrentLinkedAccount();
  const { data } = useCvpProgramData();
  const cashback = useEarnedThisMonth('Cashback');
  const unlimited = useUnlimitedCashbackInfo();
  const tooltip = useCVPTooltipText();
  if (!data) return null;

  const programme = data.customerCvpProgramType;
  const isCashbackReward = programme === CvpProgramType.Cashback;
  const chooseProgramme = () =>
    NavigationService.navigateWithParams(isLinkedToCredit ? Routes.CVP3Intro : Routes.CVP3DebitIntro);
  const isUnlimitedKnown = !unlimited.isLoading && !unlimited.hasError;

  return (
    <Card onPress={programme ? navigateToCVP3SpendingReward : undefined} testID="RewardEntryCard">
      <View style={styles.header}>
        <Text type="H4MediumBlack" role="heading">
          {t('cards.cvp.entry.title')}
        </Text>
        {programme && <Icon name="chevronForward" size={20} />}
      </View>
      {programme ? (
        <View style={styles.body}>
          <DebitCardBody earnedReward={cashback.amount} isCashbackReward={isCashbackReward} />
        </View>
      ) : (
        <View style={styles.choice}>
          <Text type="Label1LightGrey700">{t('cards.cvp3.spendingReward.none.description')}</Text>
          <Button label={t('cards.cvp3.intro.cta')} size="SM" onPress={chooseProgramme} />
        </View>
      )}
      {tooltip ? (
        <View style={styles.tooltip}>
          <InsightsBubble
            isVisible
            title={tooltip}
            isFullWidth
            pointerPosition="top"
            arrowStyle={{ left: POINTER_X }}
          />
        </View>
      ) : null}
      {isCashbackReward && isLinkedToCredit && isUnlimitedKnown && <CreditCardFooter {...unlimited} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacings.L,
    paddingBottom: Spacings.M,
  },
  body: { paddingBottom: Spacings.S },
  choice: { alignItems: 'flex-start', gap: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  tooltip: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
});
