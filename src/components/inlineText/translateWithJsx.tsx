import { Fragment, type ReactElement, type ReactNode } from 'react';
import { PlatformText } from '#/designKit/text/PlatformText';
import { Text } from '#/designKit/text/Text';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import type { FontType } from '#/designKit/typography/FontType';

const PLACEHOLDER = /(\{.+?\})/;

export type PlaceholderRendererProps = {
  /** With its braces. */
  placeholder: string;
  placeholderKey: string;
};

type Values = Readonly<Record<string, ReactNode>> | ((props: PlaceholderRendererProps) => ReactNode);

type Options = {
  /** For use outside a `Text`: the typography of the plain parts. */
  explicitFontType?: FontType;
  skipSpaceSegments?: boolean;
};

/** A translated sentence with elements in place of its "{placeholders}". Put it inside a `Text`. */
export function translateWithJsx(
  sentence: string,
  values: Values,
  { explicitFontType, skipSpaceSegments }: Options = {},
): ReactElement {
  const plain = (key: string, text: string) =>
    explicitFontType ? (
      <Text key={key} type={explicitFontType}>
        {text}
      </Text>
    ) : (
      <PlatformText key={key} maxFontSizeMultiplier={MAX_TEXT_GROWTH}>
        {text}
      </PlatformText>
    );

  // Splitting leaves the placeholders at the odd places.
  const parts = sentence.split(PLACEHOLDER).map((part, index) => {
    if (index % 2 === 0) return skipSpaceSegments && part.trim() === '' ? null : plain(`text-${index}`, part);

    const placeholderKey = part.slice(1, -1);
    if (typeof values !== 'function' && !Object.hasOwn(values, placeholderKey)) return plain(`invalid-${index}`, part);

    const key = `${placeholderKey}-${index}`;
    const element =
      typeof values === 'function' ? values({ placeholder: part, placeholderKey }) : values[placeholderKey];
    if (typeof element === 'string' || typeof element === 'number') return plain(key, String(element));
    return <Fragment key={key}>{element}</Fragment>;
  });

  return <>{parts}</>;
}
