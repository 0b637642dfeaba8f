/*
 * A card with a heading, a description and room for further content, used for the unlocked and the
 * mission sections alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Texts arrive translated. Without headerPill the card starts at the title.
 */
type Props = { headerPill?: string; title: string; description: string; children?: ReactNode };

export function RateSectionV2({ headerPill, title, description, children }: Props) {
  return (
    <Card disableShadow px="M" py="M">
      {headerPill && <Pill type={PillType.POSITIVE} text={headerPill} containerStyle={styles.pill} />}
      <Text type="H4BoldBlack" role="heading">
        {title}
      </Text>
      <Text type="Label1LightGrey700" mt="XXS">
        {description}
      </Text>
      {children}
    </Card>
  );
}

/**
 * Keeps the pill as wide as its text instead of stretching it across the card.
 */
const styles = StyleSheet.create({ pill: { alignSelf: 'flex-start', marginBottom: Spacings.S } });
