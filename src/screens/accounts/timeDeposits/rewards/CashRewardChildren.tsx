/*
 * Draws the inside of a cash tile for one term: its label, its rate and the marks of a better
 * rate. A customer flag chooses between two layouts. Without it, the special tiers show as
 * gradient text with an icon before the label. With it, the label is plain, and a pill and a
 * corner mark tell the customer more. The rate goes through the same text component in both
 * layouts, and the marks are exported so that the legend draws the very same ones.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import type { CashTenor } from '#/domain/deposits/products/getEffectiveRewards';

/**
 * Merges the flag's name into the shared interface for type checking; nothing of it remains at run
 * time.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    time_deposit_v2_phase_2: true;
  }
}

const MARK_SIZE = 16;
const LOCK_SIZE = 14;
const { TDSpecialOfferIcon, TdRainbow, TdNewFund, Td400Fund } = Gradients.Deposit;

export const NewFundsMark = () => (
  <GradientIcon iconName="setAGoal" width={MARK_SIZE} height={MARK_SIZE} gradient={TDSpecialOfferIcon} />
);
export const SpecialRateMark = () => (
  <GradientIcon iconName="newYearsEve" width={MARK_SIZE} height={MARK_SIZE} gradient={TdRainbow} />
);
export const LockMark = () => <Icon name="lockOn" size={LOCK_SIZE} color={Colors.Supporting.grey700} />;

type Props = { cashTenor: CashTenor; label: string; cashText: string; cashPillText: string };

export function CashRewardChildren({ cashTenor, label, cashText, cashPillText }: Props) {
  const t = useTranslation();
  const hasPills = useIsCustomerFeatureFlagEnabled('time_deposit_v2_phase_2');
  const { isNewFunds, isHighTicket, effectiveRate, upToTotalRate } = cashTenor;
  const tier = { isNewFunds, isHighTicket };
  // A text of nothing but spaces counts as blank and gives null, so no empty line takes up room in
  // either layout.
  const rate = cashText.trim() ? <CashInterestText {...tier} label={cashText} fontType="H4BoldGrey700" /> : null;

  // This layout ignores cashPillText and shows no lock, even where the rates differ.
  if (!hasPills) {
    return (
      <>
        <CashInterestText {...tier} label={label} fontType="Label1MediumGrey700" withGradientIcon />
        {rate}
      </>
    );
  }

  // The lock appears when effectiveRate differs from upToTotalRate: 0.03 against 0.04 shows it,
  // 0.04 against 0.04 doesn't. It sits inside the pill, so a blank pill text takes the lock away
  // too. The new funds mark is positioned absolutely and shifts none of the text.
  return (
    <>
      <Text type="Label1MediumGrey700">{label}</Text>
      {rate}
      {cashPillText.trim() ? (
        <View style={[styles.row, styles.pill, isHighTicket && styles.highTicketPill]}>
          {effectiveRate !== upToTotalRate && <LockMark />}
          <Text type="Label2MediumGrey700" numberOfLines={1} adjustsFontSizeToFit>
            {cashPillText}
          </Text>
        </View>
      ) : null}
      {isNewFunds && (
        <View role="img" aria-label={t('accounts.timeDeposit.openingV2.tenor.legend.newFunds')} style={styles.mark}>
          <NewFundsMark />
        </View>
      )}
    </>
  );
}

type TextProps = Pick<CashTenor, 'isNewFunds' | 'isHighTicket'> & {
  label: string;
  fontType: FontType;
  withGradientIcon?: boolean;
};

/**
 * With neither flag the text is plain, and no icon is drawn even if withGradientIcon is set. With
 * both flags the high ticket colours win, as isHighTicket is the one tested for the gradient.
 */
function CashInterestText({ isNewFunds, isHighTicket, label, fontType, withGradientIcon }: TextProps) {
  const t = useTranslation();
  if (!isNewFunds && !isHighTicket) return <Text type={fontType}>{label}</Text>;

  return (
    <View style={styles.row}>
      {withGradientIcon && (
        <View role="img" aria-label={t('accounts.timeDeposit.openingV2.tenor.legend.special')}>
          <SpecialRateMark />
        </View>
      )}
      <GradientText type={fontType} colors={isHighTicket ? Td400Fund : TdNewFund} useAngle angle={180}>
        {label}
      </GradientText>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: Spacings.SM, right: Spacings.SM },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  pill: {
    maxWidth: '100%',
    marginTop: Spacings.XS,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.grey100,
  },
  highTicketPill: { backgroundColor: Colors.Supporting.lightAmber },
});
