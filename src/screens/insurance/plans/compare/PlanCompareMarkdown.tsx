/*
 * Renders a comparison table from markdown, with its own rules for rows, cells and emphasis. The
 * rules for rows and cells both rely on isSectionRow, so a row with text in its first cell alone
 * becomes one highlighted band.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Markdown } from '#/designKit/markdown/Markdown';
import type { MarkdownNode } from '#/designKit/markdown/parseMarkdown';
import type { MarkdownRules } from '#/designKit/markdown/types';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/** The parser fills up a row that spans its columns with empty cells. */
const isSectionRow = ({ children: [, ...others] }: MarkdownNode) =>
  others.every(({ children }) => children.length === 0);

export const markdownRules: MarkdownRules = {
  tr({ node, index, children }) {
    // The plan buttons above the table name its columns.
    if (index === 0) return null;
    // A row with a single cell counts as a section row too, since every() is true for an empty
    // list.
    return (
      <View role="row" style={isSectionRow(node) ? styles.highlightedRow : styles.tr}>
        {children}
      </View>
    );
  },
  td({ parent, index, children }) {
    // Dropping the empty cells lets the first one, with its flex of 1, fill the row instead of a
    // third of it in a table of three columns.
    if (index > 0 && parent && isSectionRow(parent)) return null;
    return (
      <View style={styles.td}>
        <Text role="cell" type="Label1LightBlack" textAlign="center">
          {children}
        </Text>
      </View>
    );
  },
  // Bold and italic parts return their bare children, so they take the style of the cell.
  strong: ({ children }) => children,
  em: ({ children }) => children,
};

export function PlanCompareMarkdown({ children }: { children: string }) {
  return (
    <Markdown rules={markdownRules} style={{ table: { borderWidth: 0 } }}>
      {children}
    </Markdown>
  );
}

const styles = StyleSheet.create({
  tr: { flexDirection: 'row', gap: Spacings.SM, paddingVertical: Spacings.M, paddingHorizontal: Spacings.SM },
  td: { flex: 1 },
  highlightedRow: { flexDirection: 'row', padding: Spacings.S, backgroundColor: Colors.Supporting.grey200 },
});
