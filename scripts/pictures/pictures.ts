import {
  backdrop,
  badge,
  cardFace,
  cardStack,
  discSpot,
  glyph,
  type Picture,
  productFace,
  scene,
  scratchCard,
  spot,
  walletMark,
  wordmark,
} from './compose.ts';

const BLUE = '#0C2B4E';
const PURPLE = '#2C1A5E';
const PINK = '#8E1B56';
const BRAND = '#00756B';
const INK = '#0F1C24';
const SLATE = '#2B3A44';
const CHAMPAGNE = '#D9BE8C';

// Black texts stand on the pale and the gold ones, white or champagne on all others.
const duskFace = (dusk: string, sign: string) => productFace([BLUE, dusk], sign);
const paleFace = (ends: readonly [string, string], sign: string) => productFace(ends, sign, BLUE);
const kivPlusFace = (sign: string) => productFace([INK, SLATE], sign, CHAMPAGNE);
const goldFace = (sign: string) => productFace(['#F4E8CD', CHAMPAGNE], sign, INK);

const SCRATCH_CARDS = {
  Generic: ['wrapped-gift', 'sparkles', 'coin', 'crown', 'glowing-star', 'balloon'],
  Festive: ['party-popper', 'confetti-ball', 'clinking-glasses', 'trophy', 'musical-notes', 'birthday-cake'],
  Christmas: ['christmas-tree', 'snowflake', 'bell', 'deer', 'snowman', 'candle'],
  Cny: ['red-envelope', 'red-paper-lantern', 'tangerine', 'firecracker', 'cherry-blossom', 'horse-face'],
} as const;

const SCRATCH_CARD_GROUNDS = {
  Generic: [
    [PURPLE, '#6A3FD1'],
    [BLUE, '#2457D6'],
    [PINK, '#D9487E'],
    [BLUE, BRAND],
    [PURPLE, '#8E1B56'],
    [BLUE, '#1F8FB3'],
  ],
  Festive: [
    [PINK, '#D9662B'],
    [PURPLE, '#B04AC4'],
    [BLUE, '#1F8FB3'],
    [PINK, '#8A3FD1'],
    [BLUE, BRAND],
    [PURPLE, '#2457D6'],
  ],
  Christmas: [
    ['#0B4634', '#138A5E'],
    ['#7A1420', '#C8322B'],
    [BLUE, '#2E7FA8'],
    ['#0B4634', BRAND],
    ['#7A1420', '#B92552'],
    [BLUE, '#3A5FB8'],
  ],
  Cny: [
    ['#8E1B2C', '#D9482B'],
    ['#7A1420', '#C8322B'],
    ['#A8481F', '#E08A2E'],
    ['#8E1B2C', '#B92552'],
    ['#7A1420', '#D9662B'],
    ['#A81F2D', '#E0632E'],
  ],
} as const;

type ScratchCardFamily = keyof typeof SCRATCH_CARDS;

const scratchCardOf = (family: ScratchCardFamily, index: number) =>
  scratchCard(
    SCRATCH_CARD_GROUNDS[family][index] ?? [BLUE, BRAND],
    SCRATCH_CARDS[family][index] ?? 'wrapped-gift',
    family === 'Cny' ? '#F3CF85' : undefined,
  );

const scratchCardsOf = (family: ScratchCardFamily) =>
  Object.fromEntries(
    SCRATCH_CARDS[family].map((_, index) => [`scratchCard${family}${index + 1}`, scratchCardOf(family, index)]),
  );

const MGM_SCRATCH_CARD = scratchCard([PINK, '#E0632E'], 'people-hugging');

/** Every picture of the app. Add a line and run `npm run pictures`. */
export const pictures: Record<string, Picture> = {
  // The card's reward programme
  programmeCashback: scene('coin', 'amber', 'sparkles'),
  programmeCashbackHigher: scene('money-bag', 'amber', 'sparkles'),
  programmeChoice: scene('wrapped-gift', 'jade', 'credit-card'),
  programmeDebitCard: scene('credit-card', 'jade', 'coin'),
  programmeLocked: scene('locked', 'amber', 'coin'),
  programmeMerchants: scene('shopping-bags', 'pink', 'coin'),
  programmeMiles: scene('airplane', 'blue', 'cloud'),
  programmeSupermarkets: scene('shopping-cart', 'jade', 'sparkles'),
  kivPlusCoffee: scene('hot-beverage', 'amber', 'sparkles'),
  kivPlusWelcome: scene('gem-stone', 'purple', 'sparkles'),
  shareKiv: scene('handshake', 'jade', 'sparkles'),

  // Results and states
  announcement: scene('megaphone', 'jade', 'sparkles'),
  comingSoon: scene('rocket', 'blue', 'sparkles'),
  createdGoal: scene('bullseye', 'jade', 'party-popper'),
  emptyState: scene('open-mailbox-with-lowered-flag', 'jade'),
  error: scene('electric-plug', 'amber', 'warning'),
  exchangeRate: scene('currency-exchange', 'jade', 'coin'),
  extraFees: scene('alarm-clock', 'amber', 'coin'),
  generalGoodbye: scene('waving-hand', 'amber'),
  maintenance: scene('hammer-and-wrench', 'blue', 'gear'),
  noActivity: scene('receipt', 'jade', 'coin'),
  noGoal: scene('snow-capped-mountain', 'blue', 'triangular-flag'),
  laiseeBackside: scene('red-envelope', 'jade', 'sparkles'),
  noPayee: scene('card-index', 'jade', 'sparkles'),
  noResult: scene('magnifying-glass-tilted-left', 'blue'),
  noRule: scene('spiral-calendar', 'purple', 'coin'),
  noTimeDeposit: scene('seedling', 'jade', 'coin'),
  offline: scene('satellite-antenna', 'blue', 'cloud'),
  payByCredit: scene('credit-card', 'purple', 'high-voltage'),
  placeholder: scene('framed-picture', 'grey'),
  promotions: scene('wrapped-gift', 'pink', 'sparkles'),
  sorry: scene('umbrella-with-rain-drops', 'blue'),
  success: scene('party-popper', 'jade', 'sparkles'),
  waiting2: scene('hourglass-not-done', 'amber'),
  welcomeBack: scene('house-with-garden', 'jade', 'balloon'),

  // Accident and life cover
  accidentCover: spot('umbrella'),
  paProductHighlights1: spot('shield'),
  paProductHighlights2: spot('adhesive-bandage'),
  paProductHighlights3: spot('globe-showing-asia-australia'),
  paProductHighlights4: spot('spiral-calendar'),
  lifeCover: spot('deciduous-tree'),
  lifeFixedPremium: spot('locked'),
  lifeNoMedical: spot('stethoscope'),

  // Rewards
  newFundDoubleRate: discSpot('trophy'),

  // Scratch cards
  ...scratchCardsOf('Generic'),
  ...scratchCardsOf('Festive'),
  ...scratchCardsOf('Christmas'),
  ...scratchCardsOf('Cny'),
  scratchCardMgm: MGM_SCRATCH_CARD,
  scratchCardsStackedGeneric: cardStack(scratchCardOf('Generic', 0)),
  scratchedCardsCount: cardStack({
    width: 180,
    height: 240,
    body: '<rect width="180" height="240" fill="#E3F5F0"/><rect x="10" y="10" width="160" height="220" rx="14" fill="none" stroke="#00756B" stroke-opacity=".35" stroke-width="3"/>',
  }),

  // Investing
  assetBasketThemes: spot('basket'),
  assetBasketInvestors: spot('crown'),
  investMutualFundsIntro: scene('bar-chart', 'purple', 'sparkles'),
  investCioFundsIntro: scene('compass', 'blue', 'chart-increasing'),
  cioWeeklyMarketViewBanner: cardFace([BLUE, '#2457D6'], { motif: 'chart-increasing' }),
  quillmereColor: walletMark('Quillmere', 300, 100, BLUE),
  orsano: walletMark('Orsano', 300, 100, PURPLE),
  investCryptoEtfPage: scene('chart-increasing', 'purple', 'coin'),

  // Campaigns
  zephyrRegisterSuccess: scene('admission-tickets', 'jade', 'sparkles'),
  zephyrRewardTarget: spot('bullseye'),
  zephyrBannerThumbnail: scene('airplane-departure', 'blue', 'link'),
  zephyrCampaignEnroll: scene('airplane', 'blue', 'link'),
  circleCash: spot('money-bag'),
  lumenThumbnail: scene('light-bulb', 'purple', 'link'),
  LumenLinkage: scene('light-bulb', 'purple', 'link'),
  LumenPending: scene('light-bulb', 'purple', 'magnifying-glass-tilted-left'),

  // Opening an account
  idDocumentHk: scene('identification-card', 'jade'),
  idDocumentChina: scene('identification-card', 'pink'),
  idDocumentOther: scene('globe-showing-asia-australia', 'blue'),
  onboardingJourneyTypeDebit: scene('purse', 'jade', 'coin'),
  onboardingJourneyTypeCredit: scene('credit-card', 'purple', 'sparkles'),
  onboardingJourneyTypeLoan: scene('money-bag', 'amber', 'coin'),
  onboardingBackground: backdrop([INK, INK], BRAND),
  onboardingTerms: scene('handshake', 'jade', 'sparkles'),
  onboardingScanCard: scene('identification-card', 'jade', 'camera'),
  onboardingScanPermit: scene('passport-control', 'blue', 'camera'),
  onboardingRewardCash: spot('dollar-banknote'),
  onboardingRewardMiles: spot('airplane'),

  // The questions of account opening
  questionBirthplace: scene('globe-showing-asia-australia', 'blue', 'round-pushpin'),
  questionFunds: scene('money-bag', 'amber', 'coin'),
  questionHome: scene('house', 'jade'),
  questionMail: scene('closed-mailbox-with-raised-flag', 'blue'),
  questionOccupation: scene('briefcase', 'purple'),
  questionPurpose: scene('compass', 'jade', 'sparkles'),
  questionTax: scene('classical-building', 'amber'),
  questionTransactions: scene('bar-chart', 'blue', 'coin'),
  travelRecord: scene('passport-control', 'blue', 'page-facing-up'),

  // Customer service
  chatWelcome: scene('speech-balloon', 'jade', 'waving-hand'),
  emoVeryDissatisfied: spot('angry-face'),
  emoDissatisfied: spot('slightly-frowning-face'),
  emoNeutral: spot('neutral-face'),
  emoSatisfied: spot('slightly-smiling-face'),
  emoVerySatisfied: spot('smiling-face-with-heart-eyes'),

  // Signing in, the phone and the profile
  appUpdate: scene('mobile-phone-with-arrow', 'blue', 'sparkles'),
  biometrics: scene('locked-with-key', 'jade', 'sparkles'),
  camera: scene('camera', 'purple'),
  email: scene('envelope-with-arrow', 'blue'),
  location: scene('world-map', 'jade', 'round-pushpin'),
  mobileVerification: scene('mobile-phone', 'blue', 'speech-balloon'),
  newDevice: scene('mobile-phone', 'jade', 'key'),
  onboardingPushNotifications: scene('bell', 'amber'),
  onboardingScheduleACall: scene('headphone', 'jade', 'speech-balloon'),
  security: scene('shield', 'blue', 'locked'),
  selfieGuideWhiteBackground: scene('selfie', 'jade', 'light-bulb'),
  settingLimits: scene('control-knobs', 'jade', 'coin'),
  thresholdInfo: scene('light-bulb', 'blue'),
  videoCall: scene('woman-office-worker', 'jade', 'speech-balloon'),

  // Closing the account
  OffboardingCashback: scene('money-with-wings', 'amber'),
  OffboardingNewFunds: scene('seedling', 'jade'),
  OffboardingZephyr: scene('airplane', 'blue'),
  offboardingBlockCard: scene('credit-card', 'blue', 'locked'),
  offboardingForfeitCashback: scene('money-with-wings', 'amber', 'coin'),

  // Cards
  cardInThePost: scene('open-mailbox-with-raised-flag', 'jade', 'credit-card'),
  cardReplacementFee: scene('credit-card', 'blue', 'coin'),
  paymentSwitchBill: scene('receipt', 'blue', 'credit-card'),
  supplementaryCard: scene('people-hugging', 'jade', 'credit-card'),

  // Beside a line of text
  merchantBroadband: spot('globe-with-meridians'),
  merchantMobile: spot('mobile-phone'),
  noticeCardRenewal: spot('credit-card'),
  noticeRepaymentDue: spot('spiral-calendar'),
  noticeRepaymentLate: spot('warning'),
  noticePositiveBalance: spot('money-bag'),
  creditSpent: spot('credit-card'),
  boost: spot('rocket'),
  wantToSayGoodbye: scene('waving-hand', 'blue', 'credit-card'),
  creditCreditClosureReady: scene('check-mark-button', 'jade', 'credit-card'),
  creditCreditClosureFails: scene('credit-card', 'amber', 'warning'),
  creditContinueToCreditClosure: scene('page-facing-up', 'blue', 'credit-card'),
  creditApplyBankStatementS1: scene('page-facing-up', 'blue', 'bank'),
  creditApplyBankStatementS2: scene('page-facing-up', 'jade', 'money-bag'),
  creditApplyBankStatementS3: scene('bookmark-tabs', 'blue', 'check-mark-button'),
  creditApplyTaxDemandNoteS1: scene('page-with-curl', 'purple', 'classical-building'),
  creditApplyTaxDemandAndBankStatementS3: scene('card-index-dividers', 'purple', 'bank'),
  creditApplyPayslip: scene('receipt', 'jade', 'briefcase'),
  creditApplyBills: scene('receipt', 'amber', 'light-bulb'),
  creditApplyAddress: scene('house', 'jade', 'round-pushpin'),
  creditApplyStudentId: scene('identification-card', 'blue', 'graduation-cap'),
  creditApplyUnknown: scene('open-file-folder', 'blue', 'paperclip'),
  creditLimitIncrease: scene('credit-card', 'purple', 'chart-increasing'),
  generalMoneyTransfer: scene('money-with-wings', 'jade', 'coin'),
  creditCashLoan: scene('money-bag', 'jade', 'coin'),
  repaymentSchedule: spot('spiral-calendar'),
  accountsYouOweApplyRepayRule: spot('tear-off-calendar'),
  repayFromAccount: scene('purse', 'jade', 'coin'),
  loanProductCash: spot('money-bag'),
  loanProductTopUp: spot('money-with-wings'),
  loanProductSplitPurchase: spot('shopping-bags'),
  loanProductSplitStatement: spot('receipt'),
  loanProductBalanceTransfer: spot('credit-card'),
  loanProductInstalment: spot('bank'),
  loanProductConsolidation: spot('puzzle-piece'),
  borrowingHubBannerBalanceConsolidation: scene('puzzle-piece', 'blue', 'coin'),
  borrowingHubBannerLoanOffer: spot('wrapped-gift'),
  borrowingHubBannerUnderReview: spot('hourglass-not-done'),
  borrowingHubBannerDocuments: spot('open-file-folder'),
  loanHubHeader: backdrop([PURPLE, '#6A3FD1'], '#FFFFFF'),
  phoneCallsConsent: spot('telephone-receiver'),
  noticeLoan: spot('clipboard'),
  noticeOverseas: spot('globe-showing-asia-australia'),
  rampletAccountIcon: spot('chart-increasing'),
  rampletLogo: spot('chart-increasing'),
  savingSimulatorBannerLogo: spot('abacus'),
  investmentsInvestments: scene('chart-increasing', 'jade', 'coin'),
  investmentsUploadDocuments: scene('open-file-folder', 'blue', 'memo'),
  investLogo: walletMark('Invest', 300, 100),
  investmentsTransferOut: scene('outbox-tray', 'jade', 'chart-increasing'),
  timeDepositBanner: spot('money-bag'),

  // Signs, in one colour so that they can be tinted
  backIcon: glyph('arrow-left'),
  backspace: glyph('backspace'),
  chevronDown: glyph('caret-down'),
  divide: glyph('divide'),
  exclamationMark: glyph('exclamation-mark'),
  file: glyph('file-text'),
  minus: glyph('minus'),
  multiply: glyph('x'),
  plus: glyph('plus'),
  tick: glyph('check'),
  xWhite: glyph('arrows-out-cardinal', '#FFFFFF'),

  // The wallet's cards
  creditDashboard: duskFace('#5B46A8', 'credit-card'),
  insuranceCard: paleFace(['#E3F5F0', '#CFE3F7'], 'umbrella'),
  investCard: duskFace('#1C6A88', 'chart-line-up'),
  kivCardBackground: cardFace([BLUE, BRAND]),
  kivCardBackgroundMetal: cardFace([SLATE, '#5A6672']),
  kivCardMetalV3: cardFace(['#05090C', SLATE], { line: CHAMPAGNE, motif: 'gem-stone' }),
  kivCardMetalV2: cardFace(['#05090C', SLATE], { line: CHAMPAGNE }),
  loanDashboard: duskFace('#3A5FB0', 'hand-coins'),
  payrollCard: paleFace(['#ECE5FB', '#D3DDF8'], 'briefcase'),
  rewardDashboard: duskFace('#8A3F66', 'gift'),
  kivPlusBorrowCard: kivPlusFace('hand-coins'),
  kivPlusCard: cardFace([INK, SLATE], { line: CHAMPAGNE }),
  kivPlusCreditCard: kivPlusFace('credit-card'),
  kivPlusInsureCard: goldFace('umbrella'),
  kivPlusInvestCard: kivPlusFace('chart-line-up'),
  kivPlusPayrollCard: goldFace('briefcase'),
  kivPlusRewardCard: kivPlusFace('gift'),
  kivPlusLoginBackground: backdrop([INK, SLATE], CHAMPAGNE),

  // Debt consolidation
  balconApplicationIntro: scene('credit-card', 'jade', 'sparkles'),
  balconApplicationSubmittedEn: scene('envelope-with-arrow', 'jade', 'sparkles'),
  balconApplicationSubmittedTc: scene('envelope-with-arrow', 'jade', 'sparkles'),
  ploanApplicationApproved: spot('party-popper'),
  ploanApplicationPreliminaryResultSuccess: scene('clipboard', 'jade', 'check-mark-button'),
  ploanApplicationResume: scene('memo', 'blue', 'bookmark'),
  ploanOfferIntro: scene('money-bag', 'jade', 'party-popper'),
  // Insurance claims
  insuranceClaim: scene('clipboard', 'blue', 'umbrella'),

  // The payment card
  cardDelivery: scene('closed-mailbox-with-raised-flag', 'blue', 'credit-card'),
  cardSuccessfulPageCardActivated: scene('credit-card', 'jade', 'party-popper'),
  noticeCardDelivery: spot('envelope-with-arrow'),
  noticeCardFallback: spot('ring-buoy'),
  noticeCardWallet: spot('mobile-phone'),
  overLimitSpend: scene('ring-buoy', 'jade', 'credit-card'),

  // Marks
  addToGooglePay: walletMark('+ Google Pay', 120, 40, INK),
  addToGooglePayTransparentBg: walletMark('+ Google Pay', 122, 26),
  applePayAdded: walletMark('Apple Pay', 88, 50, BRAND),
  googlePayAdded: walletMark('Google Pay', 88, 50, BRAND),
  depositProtectionSchemeLogo: badge('shield', ['存款保障計劃', 'Deposit Protection Scheme']),
  fpsLogo: scene('high-voltage', 'blue', 'coin'),
  kivCardBlackBlue: wordmark('#FFFFFF', { ground: INK }),
  kivLogoWhiteBlue: wordmark('#FFFFFF'),
};
