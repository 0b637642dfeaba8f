/*
 * Lays out one section of a drawer: a heading, a description and further children, each optional.
 * The font names are exported so that other drawer texts can match.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const INFORMATION_DRAWER_SECTION_TITLE_FONT = 'Label1BoldBlack';
export const INFORMATION_DRAWER_SECTION_BODY_FONT = 'BodyLightGrey700';

export type InformationDrawerSectionProps = {
  title?: string;
  description?: ReactNode;
  /** The description is an element that lays itself out. */
  descriptionWithoutTextWrapper?: boolean;
  children?: ReactNode;
};

export function InformationDrawerSection({
  title,
  description,
  descriptionWithoutTextWrapper,
  children,
}: InformationDrawerSectionProps) {
  // Without this, an empty section would still take up its bottom margin.
  if (!title && !description && !children) return null;

  // A plain string gets its `Text` even with `descriptionWithoutTextWrapper`, because a bare
  // string can't stand in a `View`.
  return (
    <View style={{ marginBottom: description ? Spacings.XL : Spacings.M }}>
      {title ? (
        <Text type={INFORMATION_DRAWER_SECTION_TITLE_FONT} role="heading" mb="XS">
          {title}
        </Text>
      ) : null}
      {description && descriptionWithoutTextWrapper && typeof description === 'object' ? (
        description
      ) : (
        <Text type={INFORMATION_DRAWER_SECTION_BODY_FONT} mb={children ? 'XS' : undefined}>
          {description}
        </Text>
      )}
      {children}
    </View>
  );
}
