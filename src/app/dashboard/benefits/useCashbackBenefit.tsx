/*
 * Works out what the card tile shows and where a press on it leads. Three sources feed it: the
 * reward programme, the state of the offer, and the customer's eligibility for unlimited cashback.
 * The content is chosen from them in a fixed order: an error, a choice still to be made, miles,
 * then cashback. The result has the shape that the shared rate tile takes, with the figure already
 * wrapped as an element.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { View } from 'react-native';
import { floatToPercent } from '#/components/numbers/percentages';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToCVP3Selection, navigateToCVP3SpendingReward } from '#/domain/rewards/programme/navigation';
import { facadeRewardRate, ORIGIN_CASHBACK_RATE, UNLOCKED_CASHBACK_RATE } from '#/domain/rewards/programme/rewardRates';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';
import { useCVPEnabled } from '#/screens/rewards/programme/useCVPEnabled';
import { BenefitFigure } from './BenefitIndicatorComponent';
import { BENEFIT_GRADIENT, NO_FIGURE } from './benefitLook';

/**
 * How many times larger the unlocked rate is than the original one. With a factor of 2, for
 * example, a rate of 0.01 would be advertised as up to 0.02. Decimal keeps binary rounding errors
 * out of the displayed percentage.
 */
const UNLOCKING_FACTOR = Decimal.div(UNLOCKED_CASHBACK_RATE, ORIGIN_CASHBACK_RATE);

const TITLE_WIDTH = 56;

const openCashback = () => NavigationService.navigateWithParams(Routes.CashbackDetail);

/** What the card earns: cashback, miles, or nothing before the customer has chosen. */
export function useCashbackBenefit() {
  const t = useTranslation();
  const programme = useCvpProgramData();
  const offer = useCVPEnabled();
  const unlimited = useUnlimitedCashbackInfo();

  // Undefined both before the data arrives and when the customer has not chosen, so the code below
  // also checks `programme.data` to tell the two apart.
  const chosen = programme.data?.customerCvpProgramType;
  // Stays undefined if the chosen type is not among the programmes; the cashback branch then falls
  // back to a fixed rate.
  const programmeRate = programme.data?.programs.find(({ type }) => type === chosen)?.rewardRate;

  // The order matters. Errors come first, because a failed request could otherwise pass for a
  // missing choice or show a default rate as if it were the customer's own.
  function getContent() {
    if (programme.error || unlimited.hasError) {
      return { title: t('dashboard.benefits.card'), figure: NO_FIGURE, subtitle: t('dashboard.benefits.unavailable') };
    }
    if (programme.data && !chosen) {
      return {
        title: t('dashboard.benefits.card'),
        figure: t('dashboard.benefits.card.choose'),
        subtitle: t('dashboard.benefits.card.kinds'),
      };
    }
    // For miles the figure is an amount in HKD, the spending that earns one mile, and not a
    // percentage.
    if (chosen === CvpProgramType.Zephyr) {
      return {
        title: t('dashboard.benefits.miles'),
        figure: `${facadeRewardRate(programmeRate, chosen)} HKD`,
        subtitle: t('dashboard.benefits.miles.forOne'),
      };
    }
    // `??` keeps a programme rate of 0 and falls back for null or undefined alone. The fallback
    // depends on whether the customer is eligible for unlimited cashback.
    const rate = programmeRate ?? (unlimited.isEligible ? UNLOCKED_CASHBACK_RATE : ORIGIN_CASHBACK_RATE);
    return { title: t('dashboard.benefits.cashback'), figure: floatToPercent(rate), subtitle: getCondition(rate) };
  }

  // Eligibility is tested first, so a customer who already has unlimited cashback is not shown the
  // higher rate as something still to reach.
  function getCondition(rate: number) {
    if (unlimited.isEligible) return t('dashboard.benefits.cashback.unlimited');
    return offer.isCVP2Enabled
      ? t('dashboard.benefits.cashback.upTo', { rate: floatToPercent(UNLOCKING_FACTOR.times(rate)) })
      : t('dashboard.benefits.cashback.purchases');
  }

  // The tile can be pressed while it loads, so presses are dropped until the programme is known.
  // Without an active CVP3 the cashback page opens; with one, a customer who has not chosen goes
  // to the selection, and the rest go to the spending reward.
  function onPress() {
    if (programme.loading) return;
    if (!programme.isCvp3Active) openCashback();
    else if (programme.data && !chosen) navigateToCVP3Selection();
    else navigateToCVP3SpendingReward();
  }

  const { figure, ...texts } = getContent();
  // One source still loading keeps the skeleton in place of the figure, so defaults picked by
  // `getContent` in the meantime are not seen.
  return {
    ...texts,
    // Until the programme is known, the tile promises neither cashback nor miles.
    titleComponent: programme.loading ? (
      <View role="img" aria-label={t('dashboard.benefits.card')}>
        <RectangleLoadingSkeleton width={TITLE_WIDTH} height={Spacings.SM} borderRadius="circular" />
      </View>
    ) : undefined,
    background: Colors.Primary.white,
    gradient: BENEFIT_GRADIENT,
    onPress,
    children: <BenefitFigure>{figure}</BenefitFigure>,
    isLoading: programme.loading || offer.isLoading || unlimited.isLoading,
  };
}
