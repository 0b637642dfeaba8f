/*
 * Shows a heading with the asset's name and, where there is one, a description that can be folded
 * out. Without a name the block is left out altogether; without a description only the heading
 * stays.
 */
import './texts';
import '../../product/texts';
import { useState } from 'react';
import { CollapsibleToggle } from '#/components/toggle/CollapsibleToggle';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { stripSuffix } from '#/domain/investments/virtualAssets/symbols';

const COLLAPSED_LINES = 3;

export function AboutVA({ ric, longName }: { ric: string; longName?: string }) {
  const t = useTranslation();
  const dynamicT = useDynamicTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  // Stands below the hooks on purpose: returning before them would change how many run between
  // renders, which React doesn't allow.
  if (!longName) return null;

  // The key is built from the symbol without its suffix, so a new asset needs a text under that
  // name. Until then the fallback leaves out both the text and its toggle.
  const content = dynamicT(`investments.vaDetails.about.content.${stripSuffix(ric)}`, {
    fallback: '',
    logNamespace: 'About VA contents',
    squad: Squad.INVESTMENTS,
    journey: Journey.INVESTMENT_VA_DETAILS,
  });

  return (
    <Module>
      <Text type="H4MediumBlack" role="heading">
        {t('investments.vaDetails.about.title', { name: longName })}
      </Text>
      {content ? (
        <>
          <Text type="Label1LightGrey700" mt="S" numberOfLines={isExpanded ? undefined : COLLAPSED_LINES}>
            {content}
          </Text>
          <CollapsibleToggle
            text={t(isExpanded ? 'investments.stockDetails.cta.showLess' : 'investments.stockDetails.cta.showMore')}
            icon={isExpanded ? 'chevronUp' : 'chevronDown'}
            iconPosition="right"
            onPress={() => setIsExpanded(!isExpanded)}
          />
        </>
      ) : null}
    </Module>
  );
}
