/*
 * Shows the result of a finished request: a ticked header with the amount as its headline, and the
 * details as rows on a card. Callers supply translated titles and prepared rows, so nothing here
 * depends on which request flow it was. Done leaves the screen.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ConfirmationRow } from '#/domain/payments/transfers/confirmation/confirmationRows';

type Props = {
  title: string;
  description?: string;
  amount: number;
  currency: string;
  /**
   * Rendered in the given order, with a divider before each row but the first: three rows get two
   * dividers. A row's own props are spread last, so they override the padding and flex set here.
   */
  rows: readonly ConfirmationRow[];
  /**
   * Optional content placed under the card, outside the rows and their dividers.
   */
  belowCard?: ReactNode;
};

export function RequestResult({ title, description, amount, currency, rows, belowCard }: Props) {
  const t = useTranslation();
  const headline = <Amount fontSize="l" amount={amount} currencyLabel={currency} />;
  return (
    <ConfirmationTemplate
      headerDisplay={{ iconName: 'tick', title, description, headline }}
      childrenStyle={styles.card}
      belowCard={belowCard}
      primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}
    >
      {rows.map((row, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two people can have one name, and the rows never move
        <Fragment key={position}>
          {position > 0 && <Divider />}
          <KeyValueField py="SM" dynamicFlex={{ key: 0 }} {...row} />
        </Fragment>
      ))}
    </ConfirmationTemplate>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: Spacings.XS } });
