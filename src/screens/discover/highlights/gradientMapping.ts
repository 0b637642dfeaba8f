/*
 * Translates the gradient name in a highlight's content into the colours of the design kit. The
 * name is first checked against the known ones, then mapped to the kit's own name, and that is
 * looked up in the kit's colour map.
 */
import type { GradientColors } from '#/designKit/colors/Gradients';
import { GRADIENT_COLORS_MAP, type GradientName } from '#/designKit/gradientView/gradientNames';

/** The gradients that a highlight may ask for. */
export const Gradients = {
  EntertainmentToDarkBlue: 'entertainmentToDarkBlue',
  EducationToPurple: 'educationToPurple',
  MoneyInToDarkBlue: 'moneyInToDarkBlue',
  TransportToDarkPink: 'transportToDarkPink',
  HealthToPurple: 'healthToPurple',
  BrandToDarkBlue: 'brandToDarkBlue',
  HousingToDarkBlue: 'housingToDarkBlue',
  SalaryToDarkBlue: 'salaryToDarkBlue',
  DarkPinkToCashAdvan: 'darkPinkToCashAdvance',
  S1BlueBlue: 'S1BlueBlue',
  S2BluePurple: 'S2BluePurple',
  S3PinkOrange: 'S3PinkOrange',
  S4BlueGreen: 'S4BlueGreen',
  S5PurpleBlue: 'S5PurpleBlue',
  S6PurplePink: 'S6PurplePink',
  S7PinkYellow: 'S7PinkYellow',
} as const;
export type Gradients = (typeof Gradients)[keyof typeof Gradients];

/**
 * Many names are the same on both sides, but not all: 'educationToPurple' is the kit's
 * 'educationToDarkPurple'. The `Record` type makes the compiler ask for an entry here whenever a
 * gradient is added above.
 */
const KIT_NAMES: Record<Gradients, GradientName> = {
  entertainmentToDarkBlue: 'entertainmentToDarkBlue',
  educationToPurple: 'educationToDarkPurple',
  moneyInToDarkBlue: 'ownAccountTransferToDarkBlue',
  transportToDarkPink: 'transportToDarkPink',
  healthToPurple: 'healthWellnessToDarkPurple',
  brandToDarkBlue: 'BrandDebit',
  housingToDarkBlue: 'housingToDarkBlue',
  salaryToDarkBlue: 'salaryToDarkBlue',
  darkPinkToCashAdvance: 'cashAdvanceToDarkPink',
  S1BlueBlue: 'S1BlueBlue',
  S2BluePurple: 'S2BluePurple',
  S3PinkOrange: 'S3PinkOrange',
  S4BlueGreen: 'S4BlueGreen',
  S5PurpleBlue: 'S5PurpleBlue',
  S6PurplePink: 'S6PurplePink',
  S7PinkYellow: 'S7PinkYellow',
};

/**
 * `Object.hasOwn` looks at the table's own keys only. With `in`, a name such as 'toString' would
 * pass through the prototype, and the lookup would give no colours.
 */
const isGradient = (name: string): name is Gradients => Object.hasOwn(KIT_NAMES, name);

/** A name that the app does not know gets the gradient of most highlights. */
export const gradientMapping = (name: string): GradientColors =>
  GRADIENT_COLORS_MAP[isGradient(name) ? KIT_NAMES[name] : 'S1BlueBlue'];
