/*
 * Paints a named background as a diagonal gradient with one of a few white motifs over it. Each
 * name maps to a pair of gradient and motif, so many backgrounds share a handful of drawings. The
 * motifs are elements made once when the module loads, and each use places one in its own Svg.
 */
import { StyleSheet } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import type { BackgroundPatternType } from './patterns';

const { white } = Colors.Primary;

/** White shapes in a square of 100, laid over a gradient. */
const MOTIFS = {
  glow: <Circle cx={92} cy={8} r={56} fill={white} fillOpacity={0.1} />,
  discs: (
    <G fill={white} fillOpacity={0.22}>
      <Circle cx={72} cy={30} r={36} />
      <Circle cx={30} cy={76} r={42} />
    </G>
  ),
  rings: (
    <G fill="none" stroke={white} strokeOpacity={0.26} strokeWidth={9}>
      <Circle cx={68} cy={68} r={16} />
      <Circle cx={68} cy={68} r={36} />
      <Circle cx={68} cy={68} r={56} />
    </G>
  ),
  waves: (
    <G fill={white} fillOpacity={0.2}>
      <Path d="M0 52C28 24 58 76 100 36V100H0Z" />
      <Path d="M0 76C34 50 60 94 100 62V100H0Z" />
    </G>
  ),
};

const { Main, Benefit, Deposit } = Gradients;

/**
 * The record type demands an entry for each pattern name, so a new name does not compile until it
 * has a gradient and a motif. Names may share one of the two and differ in the other: Circle1 and
 * RewardHubV2 have the same gradient, but discs and rings.
 */
const DRAWINGS: Record<BackgroundPatternType, [GradientColors, keyof typeof MOTIFS]> = {
  Zephyr: [Main.S1BlueBlue, 'waves'],
  Borrow: [Main.S5PurpleBlue, 'glow'],
  CardCredit: [Main.Credit, 'discs'],
  CashBackBg: [Benefit.Cashback, 'glow'],
  Circle1: [Main.S2BluePurple, 'discs'],
  Circle2: [Main.S3PinkOrange, 'discs'],
  InvestmentAccount: [Gradients.Investments.Stock.Fill, 'glow'],
  LoanApplication: [Main.LoanLightBlue, 'glow'],
  KivAccount: [Main.BrandDebit, 'glow'],
  KivCredit: [Main.Credit, 'glow'],
  KivCreditV2: [Main.Credit, 'waves'],
  PayrollHub: [Main.S4BlueGreen, 'glow'],
  Promotions: [Main.S6PurplePink, 'glow'],
  Reward: [Main.S7PinkYellow, 'glow'],
  RewardDashboard: [Main.S7PinkYellow, 'discs'],
  RewardHub: [Main.S7PinkYellow, 'rings'],
  RewardHubBanner: [Main.S7PinkYellow, 'waves'],
  RewardHubV2: [Main.S2BluePurple, 'rings'],
  Ring1: [Main.S1BlueBlue, 'rings'],
  Ring2: [Main.S6PurplePink, 'rings'],
  SharedAccount1: [Main.S4BlueGreen, 'discs'],
  SharedAccount2: [Main.S5PurpleBlue, 'rings'],
  SharedAccount3: [Main.S6PurplePink, 'waves'],
  SharedAccount4: [Deposit.Td400Fund, 'discs'],
  Lumen: [Main.Lumen, 'glow'],
  TimeDeposit1: [Benefit.Interest, 'glow'],
  TimeDeposit2: [Main.S1BlueBlue, 'waves'],
  TimeDeposit3: [Main.S4BlueGreen, 'rings'],
  TimeDeposit4: [Deposit.TdNewFund, 'waves'],
  TimeDeposit5: [Deposit.TdNewFund, 'rings'],
  TimeDeposit6: [Deposit.Td400Fund, 'waves'],
  TimeDeposit7: [Deposit.Td400Fund, 'rings'],
  Woosh1: [Main.S4BlueGreen, 'waves'],
  Woosh2: [Main.S3PinkOrange, 'waves'],
  InsuranceHub: [Gradients.Insurance.Stroke, 'glow'],
  NewFunds: [Deposit.TdNewFund, 'glow'],
};

/** Fills its parent. */
export function BackgroundPattern({ type, borderRadius }: { type: BackgroundPatternType; borderRadius?: number }) {
  // The type must be a key of DRAWINGS, since taking apart an undefined entry would throw.
  const [colors, motif] = DRAWINGS[type];

  // "slice" scales the square of 100 until it covers the box and crops the rest evenly. A box of
  // 300 by 150 scales by 3 and shows only heights 25 to 75, so the rings' centre at 68, 68 lands
  // at 204, 129. Motifs therefore lose their top and bottom on wide banners, but are never
  // stretched.
  return (
    <SafeLinearGradient
      aria-hidden
      testID={`BackgroundPattern-${type}`}
      colors={colors}
      useAngle
      angle={135}
      style={[StyleSheet.absoluteFill, styles.pattern, { borderRadius }]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="xMidYMid slice">
        {MOTIFS[motif]}
      </Svg>
    </SafeLinearGradient>
  );
}

/**
 * The clipping makes `borderRadius` cut the motif as well as the gradient. Without pointer events,
 * touches pass through to what lies behind the pattern.
 */
const styles = StyleSheet.create({ pattern: { overflow: 'hidden', pointerEvents: 'none' } });
