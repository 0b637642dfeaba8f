import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

type Link = { text: string; onPress: () => void };

type Props = { linkText: string; kfsTextLink: Link; tncTextLink?: Link; contentTheme?: 'light' | 'dark' };

/** A line that asks the customer to read a loan's documents, with a link to each. */
export function KeyFactsAndTermsAndConditionsLinks({ linkText, kfsTextLink, tncTextLink, contentTheme }: Props) {
  const isDark = contentTheme === 'dark';
  const linkType = isDark ? 'Label2MediumWhite' : undefined;

  return (
    <Text type={isDark ? 'Label2LightWhite' : 'Label2LightGrey700'}>
      {linkText} <TextLink type={linkType} {...kfsTextLink} />
      {tncTextLink && ' · '}
      {tncTextLink && <TextLink type={linkType} {...tncTextLink} />}
    </Text>
  );
}
