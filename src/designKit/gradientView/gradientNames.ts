/*
 * Maps gradient names to their colours and reads such names from content. The name list is the
 * source for both the type and the reader, and the type in turn obliges the colour map to have an
 * entry for each name. Adding a gradient for content therefore means adding its name to the list
 * and its colours to the map.
 */
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import {
  type GradientColors,
  Gradients,
  type GradientsBenefitTypes,
  type GradientsMainTypes,
} from '#/designKit/colors/Gradients';
import { convertStringToType } from './convertStringToType';

/**
 * The names that content may use. The dotted ones are plain strings, matched whole and not
 * followed as paths.
 */
export const GRADIENT_TYPES = [
  'trustBlue',
  'housingToDarkBlue',
  'entertainmentToDarkBlue',
  'cashAdvanceToDarkPink',
  'ownAccountTransferToDarkBlue',
  'healthWellnessToDarkPurple',
  'educationToDarkPurple',
  'transportToDarkPink',
  'creditToTrustBlue',
  'salaryToDarkBlue',
  'S1BlueBlue',
  'S2BluePurple',
  'S3PinkOrange',
  'S4BlueGreen',
  'S5PurpleBlue',
  'S6PurplePink',
  'S7PinkYellow',
  'T1BlueGreen',
  'T2PinkPurple',
  'T3PurpleBlue',
  'T4BluePurple',
  'T5PinkOrange',
  'T6PurplePink',
  'Debit',
  'Credit',
  'RecurringRemit',
  'RecurringCrossBorder',
  'investment',
  'LoanLightBlue',
  'Gradients.Investments.Stock.Fill',
  'Gradients.Investments.CorePortfolio.Fill',
  'Gradients.Investments.Fund.Fill',
  'Gradients.Investments.Fund.Stroke',
  'Gradients.Investments.Crypto.Fill',
  'Gradients.Insurance.Stroke',
  'Gradients.Insurance.Background',
  'Lumen',
  'kivPlusStroke',
  'kivPlusFill',
  'kivPlusLinear',
  'kivPlusCalculationBorder',
] as const;

type GradientType = (typeof GRADIENT_TYPES)[number];

/**
 * Wider than the list: code may also use the main and benefit names, but the reader below turns
 * those into its fallback unless the list has them as well.
 */
export type GradientName = GradientType | GradientsMainTypes | GradientsBenefitTypes;

/**
 * Later entries replace earlier ones of the same name, so the order of the spreads matters. A
 * listed name without a line of its own gets its colours from one of the three spread groups.
 */
export const GRADIENT_COLORS_MAP: Readonly<Record<GradientName, GradientColors>> = {
  ...Gradients.Benefit,
  ...Gradients.Main,
  // After the main gradients: here "Credit" names the text gradient.
  ...Gradients.Text,
  trustBlue: [ColorsHex.HOUSING, ColorsHex.BRAND],
  housingToDarkBlue: [ColorsHex.HOUSING, ColorsHex.GRADIENT_DARK_BLUE],
  entertainmentToDarkBlue: [ColorsHex.ENTERTAINMENT, ColorsHex.GRADIENT_DARK_BLUE],
  cashAdvanceToDarkPink: [ColorsHex.CASH_ADVANCE, ColorsHex.GRADIENT_DARK_PINK],
  ownAccountTransferToDarkBlue: [ColorsHex.BRAND, ColorsHex.GRADIENT_DARK_BLUE],
  healthWellnessToDarkPurple: [ColorsHex.HEALTH_WELLNESS, ColorsHex.GRADIENT_DARK_PURPLE],
  educationToDarkPurple: [ColorsHex.DIGITAL_WALLETS, ColorsHex.GRADIENT_DARK_PURPLE],
  transportToDarkPink: [ColorsHex.TRANSPORT, ColorsHex.GRADIENT_DARK_PINK],
  creditToTrustBlue: [ColorsHex.CREDIT, ColorsHex.HOUSING],
  salaryToDarkBlue: [ColorsHex.SALARY, ColorsHex.GRADIENT_DARK_BLUE],
  investment: [ColorsHex.GRADIENT_DARK_BLUE, ColorsHex.INVESTMENTS],
  'Gradients.Investments.Stock.Fill': Gradients.Investments.Stock.Fill,
  'Gradients.Investments.CorePortfolio.Fill': Gradients.Investments.CorePortfolio.Fill,
  'Gradients.Investments.Fund.Fill': Gradients.Investments.Fund.Fill,
  'Gradients.Investments.Fund.Stroke': Gradients.Investments.Fund.Stroke,
  'Gradients.Investments.Crypto.Fill': Gradients.Investments.Crypto.Fill,
  'Gradients.Insurance.Stroke': Gradients.Insurance.Stroke,
  'Gradients.Insurance.Background': Gradients.Insurance.Background,
  kivPlusStroke: Gradients.KivPlus.Stroke,
  kivPlusFill: Gradients.KivPlus.Fill,
  kivPlusLinear: Gradients.KivPlus.Tag,
  kivPlusCalculationBorder: [ColorsHex.GRADIENT_KIV_PLUS_STROKE_START, ColorsHex.GREY200],
};

/**
 * Matching is exact and case-sensitive. Unlike an unknown direction, an unknown name still gives a
 * usable gradient, so callers need no check for undefined.
 */
export const convertStringToGradient = convertStringToType(GRADIENT_TYPES, 'S1BlueBlue');
