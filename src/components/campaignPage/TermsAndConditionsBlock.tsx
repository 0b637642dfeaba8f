/*
 * Draws a centred sentence with one pressable link inside it. The sentence is a template: the link
 * element is built first and handed to `translateWithJsx`, which puts it where `{ctaText}` stands.
 * The deprecated variant joins its three texts into such a template and goes the same way.
 */
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

type Props = {
  /** The link takes the place of `{ctaText}`. */
  description: string;
  ctaText: string;
  onPressCta: () => void;
};

export function TermsAndConditionsBlock({ description, ctaText, onPressCta }: Props) {
  const link = (
    <TextLink text={ctaText} type="Label2MediumGrey700" onPress={onPressCta} testID="Discovery_TnC_TextLink" />
  );
  return (
    <Text type="Label2LightGrey700" textAlign="center" testID="Discovery_TnC">
      {translateWithJsx(description, { ctaText: link })}
    </Text>
  );
}

type DeprecatedProps = { prefix: string; ctaText: string; postfix: string; onPressCta: () => void };

/** For pages whose sentence comes in three texts. */
export const DeprecatedTermsAndConditionsBlock = ({ prefix, postfix, ...link }: DeprecatedProps) => (
  <TermsAndConditionsBlock description={`${prefix}{ctaText}${postfix}`} {...link} />
);
