/*
 * Describes what the detail of an activity can show, and builds the parts that different kinds of
 * activity share. `useCommonActivityData` turns a record into a first set of data: the icon from
 * its category, the look of the amount from its movement and status, and the texts in the user's
 * language. A caller can add to that or override it. For amounts that should bear no sign,
 * `getUnsignedAmount` gives a replacement that leaves the amount unconverted.
 */
import '../records/texts';
import type { ReactElement, ReactNode } from 'react';
import type { AmountProps } from '#/components/amount/Amount';
import type { IconCardProps } from '#/components/iconCardPage/IconCard';
import type { InfoRowProps } from '#/components/infoRow/InfoRow';
import { ActivityMovement } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { ActivityRecord } from '../records/ActivityRecord';
import { convertActivityAmount, getIsFailed } from '../records/activityAmounts';
import { getCategoryColor } from '../records/activityCategories';
import type { RowPill } from '../records/eligibility';
import type { ActivityCommonFragment, ActivityWordsFragment } from '../records/kinds.generated';
import { ActivityIcon } from '../rows/ActivityIcon';
import { getActivityStatusText } from '../statuses/activityStatuses';

export type ActivityButton = {
  label: string;
  icon: KivIconName;
  onPress: () => void;
  isDisabled?: boolean;
  isLoading?: boolean;
};

/** What a detail shows. */
export type ActivityData = {
  timestamp?: string | null;
  category?: string;
  title?: string;
  headerTitle?: string | ReactElement;
  pill?: RowPill;
  statusTitle?: string;
  statusDescription?: string;
  /** Why nothing was paid. */
  failureReason?: string;
  /**
   * Only these settings of an amount are open to a detail, and the currency's label is required.
   */
  amountComponentProps?: Pick<AmountProps, 'amount' | 'signType' | 'showColor' | 'isDisabled' | 'amountFormatter'> & {
    currencyLabel: string;
  };
  amountDescription?: ReactNode;
  /**
   * The one field that a detail cannot leave out.
   */
  icon: IconCardProps;
  /** Groups of rows. A row without a value is left out. */
  infoRows?: readonly (readonly (InfoRowProps | undefined)[])[];
  /** Joined to the card of rows from above and below. */
  infoHeader?: ReactNode;
  infoFooter?: ReactNode;
  listItemTitle?: string;
  listItems?: readonly ActivityRecord[];
};

type IconOptions = { category: string; withWhiteBorder?: boolean; merchantLogoId?: string | null; currency?: string };

/**
 * The category decides both the icon and the colour behind it. A logo and a flag are optional and
 * go to the icon as given, and without a white border the border colour is left undefined.
 */
export function getIconProps({ category, withWhiteBorder, merchantLogoId, currency }: IconOptions): IconCardProps {
  return {
    iconComponent: (
      <ActivityIcon size="LG" categoryId={category} merchantLogoId={merchantLogoId} rightBottomFlag={currency} />
    ),
    backgroundColor: getCategoryColor(category),
    tintColor: Colors.Primary.black,
    borderColor: withWhiteBorder ? Colors.Primary.white : undefined,
  };
}

/** In the language on screen. */
export function useActivityWords() {
  // Any language other than English gets the Chinese words.
  const isEnglish = useLocale() === SupportedLanguages.En;
  // A function comes back rather than a text, so that a component calls the hook once and may then
  // pick words inside conditions and loops. Missing words give undefined.
  return (words: ActivityWordsFragment | null | undefined) => (isEnglish ? words?.en : words?.zh);
}

/**
 * The reason is optional because a record may come without that field, and then the detail's
 * `failureReason` is undefined.
 */
type CommonRecord = ActivityCommonFragment & { failureReason?: ActivityWordsFragment | null };

/** What most details start from: the category's icon, the amount signed by its movement, the status and its reason. */
export function useCommonActivityData(record: CommonRecord) {
  const t = useTranslation();
  const inWords = useActivityWords();
  const { timestamp, category, amount, movement, currencyCode, status } = record;
  // Only a credit is coloured, and a failed activity is marked as disabled whatever its movement.
  // `satisfies` checks the shape but keeps the inferred type, so callers know that the title and
  // the amount are present, where `ActivityData` itself would make them optional.
  return {
    timestamp,
    category,
    title: t('transactions.activityDetail.general.defaultTitle'),
    icon: getIconProps({ category }),
    statusTitle: t(getActivityStatusText(status)),
    failureReason: inWords(record.failureReason),
    amountComponentProps: {
      amount: convertActivityAmount(amount, movement),
      currencyLabel: currencyCode,
      signType: 'all',
      showColor: movement === ActivityMovement.Credit,
      isDisabled: getIsFailed(status),
    },
  } satisfies ActivityData;
}

/** For money that stays the customer's, or has not moved. */
export const getUnsignedAmount = ({
  amount,
  currencyCode,
  status,
}: Pick<ActivityCommonFragment, 'amount' | 'currencyCode' | 'status'>) => ({
  amount,
  currencyLabel: currencyCode,
  isDisabled: getIsFailed(status),
});

/** Nothing, when a status has no text. */
export const translateIfAny = (t: TranslationFunction, key: TextKey | undefined) => key && t(key);
