/*
 * Draws one card of the application review: a heading with an optional action beside it, then the
 * items with a divider between neighbours. An empty list leaves the heading alone.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PersonalLoanCard } from '../PersonalLoanCard';

/**
 * The label, or the value when there is no label, becomes the React key, so it must be unique
 * within a card.
 */
type ReviewItem = { label?: string; value: string };

/**
 * The action is any node, such as a button, drawn at the far end of the heading row.
 */
type Props = { heading: string; items: readonly ReviewItem[]; action?: ReactNode };

export function PersonalLoanApplicationConfirmationReviewSectionCard({ heading, items, action }: Props) {
  return (
    <PersonalLoanCard containerStyle={styles.card}>
      <View style={styles.header}>
        <Text type="H4MediumBlack" role="heading">
          {heading}
        </Text>
        {action}
      </View>
      {items.map(({ label, value }, index) => (
        <Fragment key={label || value}>
          {index > 0 && <Divider />}
          <View style={styles.item}>
            {label ? <Text type="Label1LightGrey700">{label}</Text> : null}
            <Text type="Label1BoldBlack">{value}</Text>
          </View>
        </Fragment>
      ))}
    </PersonalLoanCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacings.S },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  item: { gap: Spacings.XXS },
});
