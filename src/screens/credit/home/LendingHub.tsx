/*
 * Lists the borrowing products a customer can apply for, with a credit boost row last when there
 * is an amount for it. `useBorrowingEntries` supplies the rows and their actions, `HubEntry` lays
 * out a row, and `HubContainer` adds the heading and card around them. With no rows at all the
 * whole section disappears, heading included.
 */
import './texts';
import { Children, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { formatDecimal } from '#/components/numbers/decimalText';
import { roundDownToThousands } from '#/components/numbers/rounding';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { Section } from './CreditPage';
import { openCreditBoost, useBorrowingEntries } from './useBorrowingEntries';

const ICON_SIZE = 32;

export function LendingHub() {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  const { entries, boostAmount } = useBorrowingEntries();
  const size = getResponsiveValue(ICON_SIZE);

  // The boost uses a ternary ending in `null`, not `&&`. An amount of 0 would otherwise be
  // rendered as a child, and `HubContainer` would count it as a row.
  return (
    <HubContainer>
      {entries.map(({ id, icon, gradient, title, description, onPress }) => (
        <HubEntry
          key={id}
          title={t(title)}
          description={t(description)}
          button={{ label: t('lending.creditAccount.apply.button'), onPress }}
        >
          <GradientIcon iconName={icon} gradient={gradient} width={size} height={size} />
        </HubEntry>
      ))}
      {boostAmount ? (
        <HubEntry
          title={t('lending.hub.creditBoost.title', { amount: formatDecimal(roundDownToThousands(boostAmount)) })}
          button={{ label: t('lending.hub.creditBoost.button'), onPress: openCreditBoost }}
        >
          <Image aria-hidden source={getImage('boost')} style={{ width: size, height: size }} />
        </HubEntry>
      ) : null}
    </HubContainer>
  );
}

function HubContainer({ children }: { children: ReactNode }) {
  const t = useTranslation();
  // `Children.toArray` flattens the mapped rows and drops `null`. No entries and no boost give
  // length 0 and so no section; two entries with a boost give 3. Counting the raw children would
  // not work, as the empty list and the `null` are children too.
  if (Children.toArray(children).length === 0) return null;
  return (
    <Section>
      <Text type="H4MediumBlack" role="heading" mb="S">
        {t('lending.hub.title')}
      </Text>
      <Card disableShadow>
        <DividedRows>{children}</DividedRows>
      </Card>
    </Section>
  );
}

/**
 * `children` is the picture at the start of the row, and `description` is left out for the boost.
 */
type EntryProps = { title: string; description?: string; button: ButtonRecord; children: ReactNode };

/**
 * The product rows have the same button text, so the title is added to the accessible name to tell
 * them apart. `button` is spread last, so an `aria-label` of its own would win over this one.
 */
function HubEntry({ title, description, button, children }: EntryProps) {
  return (
    <View style={styles.entry}>
      {children}
      <View style={styles.texts}>
        <Text type="Label1BoldBlack">{title}</Text>
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
      <Button type="secondary" size="SM" aria-label={`${button.label}: ${title}`} {...button} />
    </View>
  );
}

/**
 * `flex: 1` lets the texts take the space between picture and button, so long ones wrap instead of
 * pushing the button out.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
