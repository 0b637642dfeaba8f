import { ColorsHex as Hex } from './ColorsHex';

/** Two or more colours, from the start point to the end point. */
export type GradientColors = readonly [string, string, ...string[]];

const stops = (...colors: GradientColors): GradientColors => colors;

export const GradientsMainTypes = {
  BrandDebit: 'BrandDebit',
  Credit: 'Credit',
  S1BlueBlue: 'S1BlueBlue',
  S2BluePurple: 'S2BluePurple',
  S3PinkOrange: 'S3PinkOrange',
  S4BlueGreen: 'S4BlueGreen',
  S5PurpleBlue: 'S5PurpleBlue',
  HighlightBranding: 'HighlightBranding',
  S6PurplePink: 'S6PurplePink',
  S7PinkYellow: 'S7PinkYellow',
  LoanLightBlue: 'LoanLightBlue',
  Lumen: 'Lumen',
} as const;
export type GradientsMainTypes = keyof typeof GradientsMainTypes;

export const GradientsTextTypes = {
  T1BlueGreen: 'T1BlueGreen',
  T2PinkPurple: 'T2PinkPurple',
  T3PurpleBlue: 'T3PurpleBlue',
  T4BluePurple: 'T4BluePurple',
  T5PinkOrange: 'T5PinkOrange',
  T6PurplePink: 'T6PurplePink',
  Debit: 'Debit',
  Credit: 'Credit',
  RecurringRemit: 'RecurringRemit',
  RecurringCrossBorder: 'RecurringCrossBorder',
} as const;
export type GradientsTextTypes = keyof typeof GradientsTextTypes;

export const GradientsBenefitTypes = {
  Cashback: 'Cashback',
  Interest: 'Interest',
  Laisee: 'Laisee',
} as const;
export type GradientsBenefitTypes = keyof typeof GradientsBenefitTypes;

const Main: Record<GradientsMainTypes, GradientColors> = {
  BrandDebit: stops(Hex.GRADIENT_DARK_BLUE, Hex.BRAND),
  Credit: stops(Hex.CREDIT, Hex.CREDIT_TO_BRAND, Hex.BRAND),
  S1BlueBlue: stops(Hex.GRADIENT_DARK_BLUE, Hex.HOUSING),
  S2BluePurple: stops(Hex.GRADIENT_DARK_BLUE, Hex.ENTERTAINMENT),
  S3PinkOrange: stops(Hex.GRADIENT_DARK_PINK, Hex.CASH_ADVANCE),
  S4BlueGreen: stops(Hex.GRADIENT_DARK_BLUE, Hex.SALARY),
  S5PurpleBlue: stops(Hex.GRADIENT_DARK_PURPLE, Hex.HEALTH_WELLNESS),
  HighlightBranding: stops(Hex.HIGHLIGHT, Hex.BRAND),
  S6PurplePink: stops(Hex.GRADIENT_DARK_PURPLE, Hex.DIGITAL_WALLETS),
  S7PinkYellow: stops(Hex.GRADIENT_DARK_PINK, Hex.TRANSPORT),
  LoanLightBlue: stops(Hex.CREDIT_TO_BRAND, Hex.TRAVEL),
  Lumen: stops(Hex.GRADIENT_DARK_PURPLE, Hex.SHOPPING),
};

const Text: Record<GradientsTextTypes, GradientColors> = {
  // These stand side by side, as on the transfer hub, so all of them rise quietly from the same dark blue.
  T1BlueGreen: stops(Hex.GRADIENT_DARK_BLUE, Hex.BRAND),
  T2PinkPurple: stops(Hex.GRADIENT_DARK_BLUE, Hex.GRADIENT_DUSK_PLUM),
  T3PurpleBlue: stops(Hex.GRADIENT_DARK_BLUE, Hex.GRADIENT_DUSK_BLUE),
  T4BluePurple: stops(Hex.GRADIENT_DARK_BLUE, Hex.GRADIENT_DUSK_PURPLE),
  T5PinkOrange: stops(Hex.GRADIENT_DARK_BLUE, Hex.GRADIENT_DUSK_ROSE),
  T6PurplePink: stops(Hex.CREDIT, Hex.DIGITAL_WALLETS),
  Debit: stops(Hex.ZEPHYR, Hex.BRAND),
  Credit: stops(Hex.CREDIT, Hex.CREDIT_TO_BRAND),
  RecurringRemit: stops(Hex.REMIT_EXPRESS, Hex.BRAND),
  RecurringCrossBorder: stops(Hex.INVESTMENTS, Hex.REMIT_EXPRESS),
};

const Benefit: Record<GradientsBenefitTypes, GradientColors> = {
  Cashback: stops(Hex.GRADIENT_DARK_PINK, Hex.CASHBACK),
  Interest: stops(Hex.GRADIENT_DARK_BLUE, Hex.INTEREST),
  // Ends white, for black texts.
  Laisee: stops(Hex.GRADIENT_LAISEE_START, Hex.WHITE),
};

export const Gradients = {
  Main,
  Text,
  Benefit,
  Deposit: {
    Td: stops(Hex.SELECTION, Hex.LIGHT_ROYAL_BLUE),
    TdNewFund: stops(Hex.GRADIENT_DARK_PURPLE, Hex.CREDIT),
    Td400Fund: stops(Hex.GRADIENT_DARK_PINK, Hex.GIFTS_DONATIONS),
    TdRainbow: stops(Hex.DIGITAL_WALLETS, Hex.CREDIT, Hex.BLUE, Hex.BRAND),
    TDSpecialOfferIcon: stops(Hex.CREDIT, Hex.GRADIENT_DARK_PURPLE),
    TDSpecialOfferText: stops(Hex.GRADIENT_DARK_PINK, Hex.CASHBACK),
  },
  Investments: {
    Stock: { Fill: stops(Hex.GRADIENT_DARK_BLUE, Hex.HOUSING), Stroke: stops(Hex.HOUSING, Hex.TRAVEL) },
    CorePortfolio: {
      Fill: stops(Hex.GRADIENT_DARK_BLUE, Hex.INTEREST),
      Stroke: stops(Hex.INTEREST, Hex.HEALTH_WELLNESS),
    },
    Fund: { Fill: stops(Hex.GRADIENT_DARK_PURPLE, Hex.CREDIT), Stroke: stops(Hex.CREDIT, Hex.HOUSING) },
    Crypto: { Fill: stops(Hex.GRADIENT_DARK_PINK, Hex.CASH_ADVANCE), Stroke: stops(Hex.CASH_ADVANCE, Hex.TRANSPORT) },
    TierPricingBasic: stops(Hex.GREY200, Hex.GRADIENT_INVEST_INTRO_LIGHT_BLUE),
    TierPricingAdvance: stops(Hex.ZEPHYR, Hex.BRAND),
    TierPricingPro: stops(Hex.GRADIENT_DARK_PURPLE, Hex.CREDIT),
    TierPricingElite: stops(Hex.GRADIENT_INVESTMENT_TIER_PRICING_ELITE_START, Hex.GRADIENT_KIV_PLUS_TAG_START),
  },
  Insurance: {
    Stroke: stops(Hex.BLUE, Hex.TIME_DEPOSIT),
    Background: stops(Hex.LIGHT_ROYAL_BLUE, Hex.SELECTION),
  },
  Lending: {
    BalconProgressSubmitted: stops(Hex.GRADIENT_DARK_PURPLE, Hex.CREDIT),
    BalconProgressDocumentUpload: stops(Hex.CREDIT, Hex.CREDIT_TO_BRAND),
    BalconProgressReview: stops(Hex.CREDIT_TO_BRAND, Hex.TIME_DEPOSIT),
    BalconProgressApprove: stops(Hex.TIME_DEPOSIT, Hex.SALARY),
    BorrowingHubBannerBalanceConsolidation: stops(Hex.GRADIENT_DARK_PURPLE, Hex.CREDIT_TO_BRAND),
  },
  KivPlus: {
    Stroke: stops(Hex.GRADIENT_KIV_PLUS_STROKE_START, Hex.GRADIENT_KIV_PLUS_STROKE_END),
    Fill: stops(Hex.BLACK, Hex.GRADIENT_KIV_PLUS_FILL_END),
    Tag: stops(Hex.GRADIENT_KIV_PLUS_TAG_START, Hex.GRADIENT_KIV_PLUS_TAG_END),
    BenefitsPill: stops(Hex.GRADIENT_KIV_PLUS_BENEFITS_PILL_1, Hex.GRADIENT_KIV_PLUS_BENEFITS_PILL_2),
  },
  KivPicks: { Pill: stops(Hex.LIGHT_ROYAL_PURPLE, Hex.SELECTION) },
  RewardsHub: { MyProgressCard: stops(Hex.LIGHT_ROYAL_PURPLE, Hex.LIGHT_ROYAL_BLUE) },
} as const;

/** Nothing uses it yet. */
export const GradientsReversed = {
  Main: Object.fromEntries(Object.entries(Main).map(([name, colors]) => [name, [...colors].reverse()])),
};
