/*
 * Lays out the page of a single rule: navigation bar, icon and name, then the note, the children
 * and a card of rows, with the buttons handed to StepTemplate. It holds no state and decides
 * nothing about the rule; callers such as an editor put their inputs in as children.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { ConfirmationRow } from '#/domain/payments/transfers/confirmation/confirmationRows';

/**
 * The button props are taken from StepTemplate's own type, so they follow it if it changes.
 */
export type RulePageProps = Pick<ComponentProps<typeof StepTemplate>, 'primaryBtn' | 'secondaryBtn'> & {
  title: string;
  icon: ReactNode;
  /** Of whoever is paid. */
  name: string;
  note?: ReactNode;
  /**
   * Each row is copied with dynamicFlex { key: 0 }, which replaces any value the row brings along.
   * The caller's rows are not altered.
   */
  rows: readonly ConfirmationRow[];
  children?: ReactNode;
};

/** The page of one rule. `children` stand between the name and the rows. */
export function RulePage({ title, icon, name, note, rows, children, ...buttons }: RulePageProps) {
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={title} />
      <StepTemplate {...buttons}>
        <View style={styles.header}>
          {icon}
          <Text type="H3MediumBlack" role="heading" textAlign="center">
            {name}
          </Text>
        </View>
        {note}
        {children}
        <Card disableShadow py="S">
          <KeyValueItems keyValues={rows.map((row) => ({ ...row, dynamicFlex: { key: 0 } }))} />
        </Card>
      </StepTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  header: { alignItems: 'center', gap: Spacings.S },
});
