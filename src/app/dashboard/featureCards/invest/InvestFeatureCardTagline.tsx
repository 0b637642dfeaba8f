/*
 * Draws the investments card's tagline, with its markdown rendered inside the shared tagline
 * frame. isKivPlus selects the text rules and is also passed to the frame, so the two change
 * together.
 */
import { rulesLabel1KivPlus, rulesLabel1White } from '#/components/inlineText/labelRules';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { CardTagline } from '../CardTagline';
import './texts';

export type InvestFeatureCardTaglineProps = {
  /** In markdown. */
  tagline: string;
};

/**
 * The flag comes from whoever renders the card, as useInvestCard supplies the tagline alone.
 */
export function InvestFeatureCardTagline({
  tagline,
  isKivPlus,
}: InvestFeatureCardTaglineProps & { isKivPlus: boolean }) {
  const t = useTranslation();
  return (
    <CardTagline icon="investments" label={t('investments.dashboard.invest.cardName')} isKivPlus={isKivPlus} isRepeated>
      <Markdown rules={isKivPlus ? rulesLabel1KivPlus : rulesLabel1White} mergeStyle={false}>
        {tagline}
      </Markdown>
    </CardTagline>
  );
}
