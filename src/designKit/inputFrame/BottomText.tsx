import { Text } from '#/designKit/text/Text';

const FONTS = {
  helper: 'Label2LightGrey700',
  error: 'Label2LightNegative',
  success: 'Label2LightPositive',
  errorOnDark: 'Label1MediumWhite',
} as const;

export type BottomTextKind = keyof typeof FONTS;

type Props = { text?: string; kind: BottomTextKind; id?: string; isCentred?: boolean };

/** The message under a field. An error is announced as it appears. */
export function BottomText({ text, kind, id, isCentred }: Props) {
  if (!text) return null;
  const isError = kind === 'error' || kind === 'errorOnDark';
  return (
    <Text
      key={kind}
      id={id}
      type={FONTS[kind]}
      role={isError ? 'alert' : undefined}
      aria-live="polite"
      textAlign={isCentred ? 'center' : 'left'}
      mt="XS"
      mx="M"
    >
      {text}
    </Text>
  );
}
