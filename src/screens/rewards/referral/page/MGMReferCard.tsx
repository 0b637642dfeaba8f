/*
 * Shows what a referral earns the customer, with the code to copy, in a normal look or that of the
 * plan. MGMReferCard ties the copy action to the code and picks the card. Both cards take their
 * title from the same hook and end in the same code box, so the rules for amounts and copying live
 * in one place.
 */
import { StyleSheet, View } from 'react-native';
import { CopyButton } from '#/components/copyButton/CopyButton';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useOnCopyMGMCode } from '../useOnCopyMGMCode';
import { KivPlusContentBox } from './KivPlusContentBox';
import type { MgmCampaignQuery } from './mgmPage.generated';
import './texts';

type Reward = NonNullable<MgmCampaignQuery['mgmCurrentCampaign']>['challenges'][number]['referrerReward'];

/**
 * Code and reward may be undefined, so the parts below must render without them.
 */
type CardProps = { code: string | undefined; reward: Reward | undefined; isInMiles: boolean; onCopyPress: () => void };

/**
 * Callers can't pass onCopyPress, as it is made here from the same code that the card shows. The
 * two looks are different component types, so a change of plan mounts a new card instead of
 * updating the old one.
 */
export function MGMReferCard({ hasKivPlus, ...props }: Omit<CardProps, 'onCopyPress'> & { hasKivPlus: boolean }) {
  const onCopyPress = useOnCopyMGMCode(props.code);
  const Card = hasKivPlus ? MGMReferPlusCard : MGMReferNormalCard;
  return <Card {...props} onCopyPress={() => void onCopyPress()} />;
}

/**
 * Miles need both the choice and a mileage above zero. With isInMiles set, a rewardMileage of 0
 * and a rewardAmount of 200, the title names the 200 in cash.
 */
function useTitle({ reward, isInMiles }: Pick<CardProps, 'reward' | 'isInMiles'>) {
  const t = useTranslation();
  return isInMiles && reward?.rewardMileage
    ? t('discover.mgmReferCard.title.miles', { amount: formatCurrency(reward.rewardMileage, null, undefined, 0) })
    : t('discover.mgmReferCard.title', { amount: amountWithCurrency(reward?.rewardAmount, 'HKD', 0) });
}

/**
 * The title hook is called within the JSX but still counts as a hook of this component, so it must
 * not move behind a condition.
 */
function MGMReferNormalCard(props: CardProps) {
  const t = useTranslation();
  return (
    <Gradient gradient={Gradients.Benefit.Cashback} direction="topLeftToBottomRight" style={styles.card}>
      <Text type="H2BoldWhite" role="heading" textAlign="center">
        {useTitle(props)}
      </Text>
      <Text type="Label1LightWhite" textAlign="center" mt="S">
        {t('discover.mgmReferCard.desc')}
      </Text>
      <CodeBox {...props} />
    </Gradient>
  );
}

/**
 * The heading role sits on the View around the gradient text, which also centres it. The frame and
 * its gradient come from KivPlusContentBox, so the card style isn't used here.
 */
function MGMReferPlusCard(props: CardProps) {
  const t = useTranslation();
  return (
    <KivPlusContentBox px="L" py="L">
      <Text type="Label2MediumKivPlus" textAlign="center">
        {t('discover.mgmReferCard.plusTag')}
      </Text>
      <View role="heading" style={styles.plusTitle}>
        <GradientText type="H2BoldWhite" colors={Gradients.KivPlus.Stroke} textAlign="center">
          {useTitle(props)}
        </GradientText>
      </View>
      <Text type="Label1LightWhite" textAlign="center" mt="S">
        {t('discover.mgmReferCard.desc')}
      </Text>
      <CodeBox {...props} />
    </KivPlusContentBox>
  );
}

/**
 * Has a white background of its own, so the black text stays readable on either card.
 */
function CodeBox({ code, onCopyPress }: Pick<CardProps, 'code' | 'onCopyPress'>) {
  const t = useTranslation();
  return (
    <View style={styles.codeBox}>
      <Text type="Label1LightBlack">{t('discover.mgmReferCard.shareCode')}</Text>
      <View style={styles.code}>
        <Text type="H3MediumBlack">{code}</Text>
        <CopyButton aria-label={t('discover.mgmReferCard.copy')} onPress={onCopyPress} />
      </View>
    </View>
  );
}

/**
 * Hiding the overflow on the normal card keeps its gradient within the rounded corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: Spacings.L, borderRadius: Spacings.L },
  plusTitle: { alignItems: 'center' },
  codeBox: {
    alignItems: 'center',
    gap: Spacings.S,
    marginTop: Spacings.L,
    paddingTop: Spacings.SM,
    paddingBottom: Spacings.ML,
    paddingHorizontal: Spacings.L,
    borderRadius: Spacings.M,
    backgroundColor: Colors.Primary.white,
  },
  code: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
