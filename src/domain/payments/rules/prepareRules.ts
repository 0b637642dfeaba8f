import type { NamedRules } from './Rule';

export function prepareRules<Item extends NamedRules[Kind], Kind extends keyof NamedRules>(
  rules: readonly Item[],
  kind: Kind,
  onButtonPress?: (rule: Item) => void,
): (Item & { _ruleType: Kind; _onButtonPress?: () => void })[] {
  return rules.map((rule) => ({
    ...rule,
    _ruleType: kind,
    ...(onButtonPress && { _onButtonPress: () => onButtonPress(rule) }),
  }));
}
