/*
 * Shows a fund's documents in a drawer, with the fund's name and isin on top, and opens the chosen
 * one on the PDF screen. The parent owns the visibility and supplies the documents. Titles and the
 * press action come from the hook in fundDocuments, which also tells the parent to dismiss the
 * drawer before it navigates.
 */
import './texts';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer, type ScrollViewDrawerAttribute } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FundDocumentRows } from './FundDocumentRows';
import { type FundDocument, useFundDocumentListItem } from './fundDocuments';

type Props = {
  ref?: Ref<ScrollViewDrawerAttribute>;
  isVisible: boolean;
  isin: string;
  /** Whose documents they are. */
  fundName: string;
  /**
   * The type serves as the row key, so it may occur only once in the list. Order matters too: the
   * position goes into the fallback title.
   */
  documents: readonly FundDocument[];
  onDismiss: () => void;
  onNavigateAway: () => void;
};

export function FundDocumentsDrawer({ ref, isVisible, isin, fundName, documents, onDismiss, onNavigateAway }: Props) {
  const t = useTranslation();
  const { translateDocumentListItemTitle, navigateToPDFDocumentScreen } = useFundDocumentListItem({
    isin,
    onNavigateAway,
    onDismiss,
  });

  return (
    <ScrollViewDrawer
      ref={ref}
      isVisible={isVisible}
      title={t('mutualFunds.product.document.title')}
      onDismiss={onDismiss}
    >
      <View style={styles.content}>
        <View style={styles.title}>
          <Text type="Label1BoldBlack">{fundName}</Text>
          <Text type="Label2LightGrey700">{isin}</Text>
        </View>
        <FundDocumentRows
          rows={documents.map((document, index) => ({
            key: document.type,
            title: translateDocumentListItemTitle(document.type, index, 'FundDocumentsDrawer'),
            // The document becomes a route parameter; the screen then fetches the file by isin and
            // type.
            onPress: () => navigateToPDFDocumentScreen(document),
          }))}
        />
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  title: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: Spacings.S },
});
