import './texts';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';

type Category = { contentfulLabel: TextKey; iconName: KivIconName };

const OTHERS: Category = { contentfulLabel: 'common.icons.transactionCategory.Others.label', iconName: 'moreHz' };

export const activityCategoryMap: Readonly<Record<string, Category | undefined>> = {
  BillsUtilities: { contentfulLabel: 'common.icons.transactionCategory.BillsUtilities.label', iconName: 'utilities' },
  Entertainment: { contentfulLabel: 'common.icons.transactionCategory.Entertainment.label', iconName: 'videoPlay' },
  FoodDrinks: { contentfulLabel: 'common.icons.transactionCategory.FoodDrinks.label', iconName: 'foodDrinks' },
  Groceries: { contentfulLabel: 'common.icons.transactionCategory.Groceries.label', iconName: 'groceries' },
  Interest: { contentfulLabel: 'common.icons.transactionCategory.Interest.label', iconName: 'investments' },
  OwnAccountTransfer: {
    contentfulLabel: 'common.icons.transactionCategory.OwnAccountTransfer.label',
    iconName: 'balanceTransfer',
  },
  PeerTransfer: { contentfulLabel: 'common.icons.transactionCategory.PeerTransfer.label', iconName: 'peerPeer' },
  Rent: { contentfulLabel: 'common.icons.transactionCategory.Rent.label', iconName: 'home' },
  Salary: { contentfulLabel: 'common.icons.transactionCategory.Salary.label', iconName: 'salary' },
  Shopping: { contentfulLabel: 'common.icons.transactionCategory.Shopping.label', iconName: 'shopping' },
  TimeDeposit: { contentfulLabel: 'common.icons.transactionCategory.TimeDeposit.label', iconName: 'timeDeposit' },
  TransportAuto: { contentfulLabel: 'common.icons.transactionCategory.TransportAuto.label', iconName: 'transportAuto' },
  Travel: { contentfulLabel: 'common.icons.transactionCategory.Travel.label', iconName: 'travel' },
  Wellness: { contentfulLabel: 'common.icons.transactionCategory.Wellness.label', iconName: 'workout' },
  Zephyr: { contentfulLabel: 'common.icons.transactionCategory.Zephyr.label', iconName: 'Zephyr' },
  Others: OTHERS,
};

// The bank chooses the category, and may know more of them than this version does.
const categoryOf = (categoryId: string) => activityCategoryMap[categoryId.replace('#', '')] ?? OTHERS;

export const getCategoryLabel = (t: TranslationFunction, categoryId: string) =>
  t(categoryOf(categoryId).contentfulLabel);

export const getCategoryIconName = (categoryId: string) => categoryOf(categoryId).iconName;
