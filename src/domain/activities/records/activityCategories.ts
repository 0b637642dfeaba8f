/*
 * Gives each spending category its label, icon and colour. The category arrives as free text, so
 * the three getters first pass it through convertStringToActivityCategory, which settles on a key
 * of the map or on "Others". That makes the lookups after it certain to find an entry.
 */
import './categoryTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import type { KivIconName } from '#/designKit/icon/KivIconName';

/**
 * Each pair is the icon's name and then the colour, and the getters read them by position, so the
 * order matters. The keys also form the ActivityCategory type and the ends of the label keys, so a
 * new category needs its own text under common.icons.transactionCategory. "Others" has to stay, as
 * unknown names end there.
 */
const activityCategoryMap = {
  Zephyr: ['Zephyr', ColorsHex.ZEPHYR],
  ATM: ['atmCashWithdrawal', ColorsHex.ATM],
  BillsUtilities: ['utilities', ColorsHex.BILLS_UTILITIES],
  Borrowed: ['borrow', ColorsHex.CREDIT],
  CashAdvance: ['cashLoan', ColorsHex.CASH_ADVANCE],
  Cashback: ['rewards', ColorsHex.CASHBACK],
  LumenPoints: ['Lumen', ColorsHex.ENTERTAINMENT],
  CreditPayment: ['creditCard', ColorsHex.CREDIT_PAYMENT],
  CurrencyConversion: ['currencies', ColorsHex.CREDIT_TO_BRAND],
  DigitalWallets: ['wallet', ColorsHex.DIGITAL_WALLETS],
  Education: ['education', ColorsHex.INVESTMENTS],
  Entertainment: ['videoPlay', ColorsHex.ENTERTAINMENT],
  ExpressRemit: ['Remit', ColorsHex.REMIT_EXPRESS],
  FeesCharges: ['feesCharges', ColorsHex.FEES_CHARGES],
  FoodDrinks: ['foodDrinks', ColorsHex.FOOD_DRINKS],
  GiftsDonations: ['giftsDonations', ColorsHex.GIFTS_DONATIONS],
  Groceries: ['groceries', ColorsHex.GROCERIES],
  Insurance: ['insurance', ColorsHex.CREDIT_TO_BRAND],
  Interest: ['investments', ColorsHex.INTEREST],
  Investments: ['investmentFunds', ColorsHex.INVESTMENTS],
  InvestCorporateAction: ['statement', ColorsHex.INVESTMENTS],
  InvestDigitalAssetTrading: ['investCrypto', ColorsHex.INVESTMENTS],
  InvestStockTrading: ['Stocks', ColorsHex.INVESTMENTS],
  InvestMutualFundTrading: ['investmentMutualFundTrading', ColorsHex.INVESTMENTS],
  LoanRepayment: ['borrow', ColorsHex.CREDIT_PAYMENT],
  MerchantPayment: ['qrCode', ColorsHex.TAX],
  MilesRewardReversal: ['Zephyr', ColorsHex.FEES_CHARGES],
  Octopus: ['tap', ColorsHex.TRANSPORT],
  Others: ['moreHz', ColorsHex.GREY700],
  OwnAccountTransfer: ['balanceTransfer', ColorsHex.ATM],
  Paycation: ['Paycation', ColorsHex.CREDIT],
  PeerTransfer: ['peerPeer', ColorsHex.BRAND],
  Promotions: ['promotions', ColorsHex.GIFTS_DONATIONS],
  Rent: ['home', ColorsHex.HOUSING],
  Salary: ['salary', ColorsHex.SALARY],
  Shopping: ['shopping', ColorsHex.SHOPPING],
  Taxes: ['governmentTransfer', ColorsHex.TAX],
  TimeDeposit: ['timeDeposit', ColorsHex.TIME_DEPOSIT],
  TransportAuto: ['transportAuto', ColorsHex.TRANSPORT],
  Travel: ['travel', ColorsHex.TRAVEL],
  Wellness: ['workout', ColorsHex.HEALTH_WELLNESS],
} as const satisfies Record<string, readonly [KivIconName, string]>;

export type ActivityCategory = keyof typeof activityCategoryMap;

/**
 * Object.hasOwn looks at the map's own keys alone. With the "in" operator a text such as
 * "toString" would pass as a category, since objects inherit that name.
 */
const isActivityCategory = (text: string): text is ActivityCategory => Object.hasOwn(activityCategoryMap, text);

/** The bank chooses the category, and may know more of them than this version does. */
export function convertStringToActivityCategory(text: string): ActivityCategory {
  // Takes away the first "#" and nothing else: "#Travel" becomes "Travel" and is found, while
  // "travel" differs in case and ends as "Others", as an empty text does.
  const id = text.replace('#', '');
  return isActivityCategory(id) ? id : 'Others';
}

/**
 * The key is built from the converted name, so an unknown category shows the label of "Others"
 * rather than asking for a text that does not exist.
 */
export const getCategoryLabel = (t: TranslationFunction, categoryId: string) =>
  t(`common.icons.transactionCategory.${convertStringToActivityCategory(categoryId)}.label`);

export const getCategoryIconName = (categoryId: string): KivIconName =>
  activityCategoryMap[convertStringToActivityCategory(categoryId)][0];

export const getCategoryColor = (categoryId: string): string =>
  activityCategoryMap[convertStringToActivityCategory(categoryId)][1];
