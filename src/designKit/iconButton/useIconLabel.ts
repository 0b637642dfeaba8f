/*
 * Finds the words for a button that shows only an icon, by way of a table from icon names to text
 * keys.
 */
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import './texts';

/**
 * Partial, because many icons have no single meaning. Icons may share a text, as "close" and
 * "dismiss" do, and the "common" keys are defined elsewhere than in this folder's texts.
 */
const LABELS: Partial<Record<KivIconName, TextKey>> = {
  add: 'designKit.icon.add',
  alert: 'designKit.icon.notifications',
  arrowLeft: 'common.back',
  chat: 'designKit.icon.chat',
  chevronBack: 'common.back',
  chevronForward: 'common.cta.next',
  clear: 'designKit.icon.clear',
  close: 'common.cta.close',
  copy: 'designKit.icon.copy',
  dismiss: 'common.cta.close',
  edit: 'common.cta.edit',
  filter: 'designKit.icon.filter',
  hamburger: 'designKit.icon.menu',
  help2: 'designKit.icon.help',
  moreHz: 'designKit.icon.more',
  moreInfo: 'designKit.icon.moreInfo',
  refresh: 'designKit.icon.refresh',
  search: 'common.search',
  searchHistory: 'designKit.icon.history',
  settings: 'designKit.icon.settings',
  share: 'common.share',
  statement: 'designKit.icon.statements',
  tick: 'common.cta.done',
  trash: 'designKit.icon.delete',
};

/** What a screen reader says for a button that shows only this icon, if the icon has a common meaning. */
export function useIconLabel(icon: KivIconName): string | undefined {
  const t = useTranslation();
  const key = LABELS[icon];
  // Without a key the result is undefined, and the button then needs a label from its caller.
  return key && t(key);
}
