/*
 * Draws a text in which one stretch can be pressed, by cutting the string around the link's words
 * and nesting a link between the two remainders.
 */
import { Text, type TextProps } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import type { FontType } from '#/designKit/typography/FontType';

type Props = Omit<TextProps, 'type' | 'children'> & {
  text: string;
  textType: FontType;
  /** The first occurrence of `linkText` becomes the link. */
  link?: { linkText: string; onPress: () => void; textType?: FontType };
};

export function TextWithTextLink({ text, textType, link, ...textProps }: Props) {
  // Empty link words must not reach `indexOf`, which would find them at 0 and draw a link without
  // words. With -1 the whole text is drawn plain, so words that do not occur lose the link but no
  // text.
  const start = link?.linkText ? text.indexOf(link.linkText) : -1;

  return (
    <Text type={textType} {...textProps}>
      {link && start >= 0 ? (
        <>
          {text.slice(0, start)}
          <TextLink text={link.linkText} type={link.textType ?? textType} onPress={link.onPress} />
          {text.slice(start + link.linkText.length)}
        </>
      ) : (
        text
      )}
    </Text>
  );
}
