import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { Text } from '#/designKit/text/Text';

type Props = {
  /** May have an "{amount}". */
  sentence: string;
  amount?: string;
  isKivPlus: boolean;
};

/** How a product stands, at the right end of a dark card's tagline. */
export function CardStanding({ sentence, amount, isKivPlus }: Props) {
  const [light, bold] = isKivPlus
    ? (['Label1LightKivPlus', 'Label1BoldKivPlus'] as const)
    : (['Label1LightWhite', 'Label1BoldWhite'] as const);
  return (
    <Text type={light} numberOfLines={1} hasTabularFigures>
      {translateWithJsx(sentence, { amount: <Text type={bold}>{amount}</Text> })}
    </Text>
  );
}
