/*
 * Turns a nullable highlight entry into an item whose fields are all filled, so that the screens
 * need no null checks. The two name lists drive the types of both the raw entry and the finished
 * item.
 */
import { isKivIcon, type KivIconName } from '#/designKit/icon/KivIconName';

/** Highlights that the app itself knows. */
export const HighlightSlug = { ActivateCard: 'activate-card', RegisterFPS: 'register-fps' } as const;
/**
 * The type shares its name with the object above and is the union of its values, 'activate-card'
 * or 'register-fps'.
 */
export type HighlightSlug = (typeof HighlightSlug)[keyof typeof HighlightSlug];

/**
 * `as const` keeps the names as literals for the types below. A name added here becomes a required
 * field of `HighlightItem`, so the compiler then asks for it in `formatHighlightItem` too.
 */
const TEXTS = [
  'title',
  'slug',
  'description',
  'longDescription',
  'gradient',
  'cardType',
  'primaryCtaUrl',
  'primaryCtaText',
  'secondaryCtaUrl',
  'secondaryCtaText',
] as const;
const ICONS = ['iconName', 'primaryCtaIcon', 'secondaryCtaIcon'] as const;

type TextName = (typeof TEXTS)[number];
type IconField = (typeof ICONS)[number];

type HighlightEntry = Partial<Record<TextName | IconField, string | null>> & {
  sys?: { id?: string | null } | null;
  backgroundImage?: { url?: string | null } | null;
};

export type HighlightItem = Record<TextName, string> &
  Record<IconField, KivIconName> & { id: string; backgroundImage: { uri: string } };

/**
 * Null, empty and unknown names all end as 'insight', so an icon added to the content later still
 * draws something in this app.
 */
const toIcon = (name: string | null | undefined): KivIconName => (name && isKivIcon(name) ? name : 'insight');

export function formatHighlightItem(entry: HighlightEntry | null | undefined): HighlightItem {
  // `?.` covers a missing entry and `??` a missing field.
  const text = (name: TextName) => entry?.[name] ?? '';
  return {
    id: entry?.sys?.id ?? '',
    title: text('title'),
    slug: text('slug'),
    description: text('description'),
    longDescription: text('longDescription'),
    gradient: text('gradient'),
    cardType: text('cardType'),
    primaryCtaUrl: text('primaryCtaUrl'),
    primaryCtaText: text('primaryCtaText'),
    secondaryCtaUrl: text('secondaryCtaUrl'),
    secondaryCtaText: text('secondaryCtaText'),
    iconName: toIcon(entry?.iconName),
    primaryCtaIcon: toIcon(entry?.primaryCtaIcon),
    secondaryCtaIcon: toIcon(entry?.secondaryCtaIcon),
    backgroundImage: { uri: entry?.backgroundImage?.url ?? '' },
  };
}
