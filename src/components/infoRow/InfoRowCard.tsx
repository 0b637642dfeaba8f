import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';

interface InfoRowCardProps {
  /** Joined to the card from above and below: they bring the round corners that the card gives up. */
  header?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}

/** The card around a list of rows. */
export function InfoRowCard({ header, footer, children }: InfoRowCardProps) {
  return (
    <View>
      {header}
      <Module
        moduleBodyStyle={[styles.body, Boolean(header) && styles.underHeader, Boolean(footer) && styles.overFooter]}
      >
        {children}
      </Module>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: Spacings.M },
  underHeader: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  overFooter: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
