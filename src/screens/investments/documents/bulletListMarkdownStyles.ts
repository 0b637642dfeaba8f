import type { MarkdownStyles } from '#/designKit/markdown/types';
import { Spacings } from '#/designKit/theme/Spacings';

/** Lists that stand close, as in a drawer. */
export const bulletListMarkdownStyles: MarkdownStyles = {
  bulletList: { marginVertical: 0 },
  listItem: { marginBottom: Spacings.S },
  listItemContent: { flex: 1 },
};
