/*
 * Puts a centred title and description above a question's input, inside the shared form template.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';

/**
 * Title and description are taken out of the template's own props because they are drawn here,
 * among its children.
 */
type Props = Omit<UserInputTemplateProps, 'title' | 'description'> & {
  /** A text, or a title that is ready to show. */
  title?: ReactNode;
  description?: string;
};

/** One question of the investments, with the form's buttons below it. */
export function InvestmentUserInputTemplate({ title, description, children, ...template }: Props) {
  // A string title becomes a heading, while a ready node is placed as it is. A title without a
  // description gets a small spacer instead.
  return (
    <UserInputTemplate {...template}>
      {typeof title === 'string' && title ? (
        <Text type="H3LightGrey700" role="heading" textAlign="center" mx="L" mt="M">
          {title}
        </Text>
      ) : (
        title
      )}
      {title && !description ? <View style={{ height: Spacings.XS }} /> : null}
      {description ? (
        <Text type="BodyLightGrey700" textAlign="center" mx="L" mt="S" mb="M">
          {description}
        </Text>
      ) : null}
      {children}
    </UserInputTemplate>
  );
}
