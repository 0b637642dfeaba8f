/*
 * Gathers the rows of a confirmation card under one name, so that callers write them as members of
 * the group. Transactions and payment rules both go through `SummaryRow` and share `RowAmount`,
 * differing in icon, subtitle and sign. `Category` lists key and value fields, and `Divider` draws
 * a line between parts. Nothing here holds state; what is shown follows from the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { KeyValueField, type KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';
import { type RowIcon, SummaryRow } from './SummaryRow';
import './texts';

/** Any other category shows as a transfer, unless the caller names an icon. */
const CATEGORY_ICONS: Readonly<Record<string, KivIconName>> = {
  BillsUtilities: 'utilities',
  CreditPayment: 'credit',
  FeesCharges: 'feesCharges',
  GiftsDonations: 'giftsDonations',
  Investments: 'investments',
  TimeDeposit: 'timeDeposit',
};

type TransactionDetailsProps = {
  title: string;
  /** Negative for money out. */
  amount: number;
  currency: string;
  /** An instant as ISO 8601 text. */
  date: string;
  category?: string;
  /**
   * Puts the pending label before the time in the subtitle.
   */
  isPending?: boolean;
  /**
   * Takes precedence over the icon of the category.
   */
  icon?: RowIcon;
};

function TransactionDetails({
  title,
  amount,
  currency,
  date,
  category = '',
  isPending,
  icon,
}: TransactionDetailsProps) {
  // Must run on each render, pending or not, as hooks cannot be called conditionally.
  const t = useTranslation();
  const time = useDayjsi18n().getLocalisedFormat('timeDayMonth', date);

  // The icon is chosen in three steps: the caller's own, then the one for the category, then the
  // transfer. `Investments` without an `icon` gives `investments`, while a category missing from
  // the table gives `bankTransfer`. The sign type here is `all`, as the direction of the money
  // matters.
  return (
    <SummaryRow
      icon={icon ?? { iconName: CATEGORY_ICONS[category] ?? 'bankTransfer' }}
      title={title}
      subtitle={isPending ? `${t('components.confirmation.pending')} · ${time}` : time}
      amount={<RowAmount amount={amount} currency={currency} signType="all" />}
    />
  );
}

/** A payment rule as its feature words it, for example "Rent" and "Monthly, from 1 March". */
type RuleSummary = { title: string; description?: string; amount?: number; currency?: string; icon?: RowIcon };

/**
 * The amount is compared with `undefined` so that an amount of 0 is still shown. Without an amount
 * the prop becomes `false`, which React draws as nothing.
 */
function RuleDetails({ rule: { title, description, amount, currency, icon } }: { rule: RuleSummary }) {
  return (
    <View style={styles.rule}>
      <SummaryRow
        icon={icon ?? { iconName: 'recurring' }}
        title={title}
        subtitle={description}
        amount={amount !== undefined && <RowAmount amount={amount} currency={currency} signType="never" />}
      />
    </View>
  );
}

/**
 * Fixes the type styles in one place, so amounts look the same in transactions and rules.
 */
function RowAmount({ amount, currency, signType }: { amount: number; currency?: string; signType: 'all' | 'never' }) {
  return (
    <Amount
      amount={amount}
      currencyLabel={currency}
      signType={signType}
      fontType="Label1BoldBlack"
      currencyFontType="Label2LightGrey700"
    />
  );
}

/**
 * `compact` drops the vertical margin around each field.
 */
type CategoryProps = { categories: readonly KeyValueProps[]; spacingStyle?: 'compact' };

/**
 * The position is part of the key because two fields may have the same title: two called "Fee"
 * become `0-Fee` and `1-Fee`. `multipleLines` stands before the spread, so a field can override
 * it.
 */
function Category({ categories, spacingStyle }: CategoryProps) {
  const rows = categories.map((field, place) => ({ field, key: `${place}-${field.keyTitle}` }));
  return rows.map(({ field, key }) => (
    <View key={key} style={spacingStyle !== 'compact' && styles.roomy}>
      <KeyValueField multipleLines {...field} />
    </View>
  ));
}

function Divider() {
  return <View style={styles.divider} />;
}

/**
 * A plain wrapper, which also serves as the object that carries the row components.
 */
function Group({ children }: { children: ReactNode }) {
  return <View>{children}</View>;
}

/** The rows in the card of a `ConfirmationTemplate`. */
export const ConfirmationFieldGroup = Object.assign(Group, { TransactionDetails, RuleDetails, Category, Divider });

const styles = StyleSheet.create({
  rule: { paddingTop: Spacings.M, paddingBottom: Spacings.S },
  roomy: { marginVertical: 5 },
  divider: { height: 1, marginVertical: Spacings.S, backgroundColor: Colors.Supporting.grey200 },
});
