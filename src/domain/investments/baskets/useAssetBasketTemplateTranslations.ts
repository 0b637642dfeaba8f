/*
 * Finds the title, description, information and icon address of a basket template under a key
 * built from its source and name. The hook returns a plain function, so a component can translate
 * a whole list of templates without calling hooks in a loop.
 */
import '../texts';
import './texts';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import type { BasketTemplateIdentifier } from './BasketTemplateIdentifier';

const LOG = {
  logNamespace: 'Investment asset basket template translations',
  squad: Squad.INVESTMENTS,
  journey: Journey.INVESTMENT_ASSET_BASKET,
};

/**
 * A run of capitals stops before the one that starts a capitalised word: "AIRobotics" splits into
 * "AI" and "Robotics". Letters without case, such as Chinese ones, and digits form words of their
 * own; spaces and signs match nothing and drop out.
 */
const WORDS = /\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{Lo}+|\p{N}+/gu;

/** "AI & Robotics" is "AiRobotics" in the keys of its texts. */
export function convertNameToDynamicKey(name: string): string {
  // Apostrophes go first, or "Women's" would split in two and give "WomenS" instead of "Womens". A
  // name without letters or digits gives an empty key.
  const words = name.replaceAll(/['’]/g, '').match(WORDS) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()).join('');
}

/** What editors say about a basket. Without their texts it goes by its name. */
export function useAssetBasketTemplateTranslations() {
  const t = useTranslation();
  const dynamicT = useDynamicTranslation();

  return ({ source, name }: BasketTemplateIdentifier) => {
    const base = `investments.assetBasket.${source}.${convertNameToDynamicKey(name)}`;
    const unknown = t('investments.unknown');
    return {
      title: dynamicT(`${base}.title`, { ...LOG, fallback: name }),
      description: dynamicT(`${base}.description`, { ...LOG, fallback: unknown }),
      information: dynamicT(`${base}.information`, { ...LOG, fallback: unknown }),
      iconUri: dynamicT(`${base}.icon`, { ...LOG, fallback: '', skipLog: true }),
    };
  };
}
