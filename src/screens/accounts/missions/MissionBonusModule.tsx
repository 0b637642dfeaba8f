/*
 * Stacks the two bonus sentences, the mission chips and the terms statement. One hook supplies the
 * missions, the finished texts and the press handlers, so this component just lays them out.
 */
import { Card } from '#/designKit/card/Card';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { Markdown } from '#/designKit/markdown/Markdown';
import { BrandCard } from '../detail/BrandCard';
import { KivBonusTnC } from './KivBonusTnC';
import { MissionChips } from './MissionChips';
import { useCasaMissionBonus } from './useCasaMissionBonus';

/**
 * Both rule sets are built once at module level, so renders reuse the same objects.
 */
const savingMarkdownStyle = createTextRules('H4BoldWhite', 'H3BoldWhite');
const earnMarkdownStyle = createTextRules('Label2MediumWhite', 'H4BoldWhite');

/** What the missions add to the base rate. Nothing while there are none to show. */
export function MissionBonusModule() {
  const { missions, savingText, earnText, getOnPress, isLoading } = useCasaMissionBonus();
  // An empty list hides the texts and the terms too, as they make no sense without missions.
  if (isLoading || missions.length === 0) return null;
  return (
    <>
      <BrandCard>
        <Markdown rules={savingMarkdownStyle} mergeStyle={false}>
          {savingText}
        </Markdown>
        <Markdown rules={earnMarkdownStyle} mergeStyle={false}>
          {earnText}
        </Markdown>
      </BrandCard>
      <Card disableShadow px="M" py="XS">
        <MissionChips missions={missions} getOnPress={getOnPress} />
      </Card>
      <KivBonusTnC />
    </>
  );
}
