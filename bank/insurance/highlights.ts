import { CONTENT_HOST } from '../content/contentHost.ts';
import { asPng, drawingOf, PICTURE_FONT } from '../content/published/pictures.ts';
import type { ContentTexts, HttpRoute } from '../frame/domain.ts';

const GROUNDS = ['#E3ECFF', '#E3F5F0', '#FFF4DF'];

/** `picture` is a name from `@iconify-json/fluent-emoji-flat`. A line holds about 17 letters, or 8 characters. */
type Highlight = { picture: string; en: readonly string[]; zh: readonly string[] };

const writeLine = (line: string, index: number) =>
  `<text x="16" y="${118 + 19 * index}" font-family="${PICTURE_FONT}" font-size="13" font-weight="600" fill="#0F1C24">${line.replaceAll('&', '&amp;')}</text>`;

/**
 * The pictures of a product page: the content strings that name them, from `<keyPrefix>.1`, those that say their words,
 * and their route.
 */
export function publishHighlights(name: string, keyPrefix: string, highlights: readonly Highlight[]) {
  const address = (index: number, language: string) =>
    `${CONTENT_HOST}/highlights/${name}/${index}.${language}.png?w=444`;
  const texts: ContentTexts = Object.fromEntries(
    highlights.flatMap(({ en, zh }, index) => [
      [`${keyPrefix}.${index + 1}`, { en: address(index, 'en'), zh: address(index, 'zh') }],
      [`${keyPrefix}.${index + 1}.words`, { en: en.join(' '), zh: zh.join('') }],
    ]),
  );

  const route: HttpRoute = {
    method: 'GET',
    path: `/highlights/${name}/*`,
    async handle(request) {
      const url = new URL(request.url);
      const [, place, language] = /\/(\d)\.(en|zh)\.png$/.exec(url.pathname) ?? [];
      const highlight = highlights[Number(place)];
      if (!highlight) return new Response('Not found.', { status: 404 });

      const parts = [
        `<rect width="148" height="176" fill="${GROUNDS[Number(place) % GROUNDS.length]}"/>`,
        `<g transform="translate(16 20) scale(2)">${await drawingOf(highlight.picture)}</g>`,
        ...highlight[language === 'zh' ? 'zh' : 'en'].map(writeLine),
      ];
      return asPng(url, '0 0 148 176', parts.join(''));
    },
  };
  return { texts, route };
}
