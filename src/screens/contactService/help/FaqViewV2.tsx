/*
 * Shows the questions found for a set of tags, the primary ones first and the related ones under
 * their own heading. The sections come from useFaqSections; until they exist a loading wheel takes
 * the whole view. Both lists are drawn by the same row function and share one open question.
 */
import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { FaqTopics } from '#/components/moreMenu/FaqMainTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Icon } from '#/designKit/icon/Icon';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { SectionHeaderComponent } from '#/designKit/sectionHeader/SectionHeader';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { FaqListItem } from './FaqListItem';
import type { FaqEntry } from './getFaqsForIdentifier';
import { FaqSections, useFaqSections } from './useFaqSections';

/**
 * The placeholder text is split off so that only the tags reach the query. When given, it shows a
 * hint between the two lists and also suppresses the empty state.
 */
export function FaqViewV2({ placeHolderText, ...topics }: FaqTopics & { placeHolderText?: string }) {
  const t = useTranslation();
  const { sections, refetch } = useFaqSections(topics);
  // A single id serves both lists, so opening a question closes the one open before, even in the
  // other list. Undefined means that all are closed.
  const [openId, setOpenId] = useState<string>();

  // Only missing sections count as loading. Sections with empty lists pass on to the empty state
  // below.
  if (!sections) {
    return (
      <View style={styles.loading}>
        <LoadingWheel />
      </View>
    );
  }

  const { PrimaryFaqs: primary, RelatedQuestion: related } = sections;
  // Pressing the open question clears the id, pressing another replaces it. The index counts
  // within the given list, so each list drops the separator of its own last row: with three
  // entries, 0 and 1 are below 2 and keep it, while 2 does not.
  const rows = (entries: FaqEntry[]) =>
    entries.map(({ identifier, title, description }, index) => (
      <FaqListItem
        key={identifier}
        question={title}
        answer={description}
        isOpen={identifier === openId}
        onPress={() => setOpenId(identifier === openId ? undefined : identifier)}
        showSeparator={index < entries.length - 1}
      />
    ));

  // The empty state with its retry button needs both lists to be empty and no placeholder text.
  // With no primary and two related questions the sum is 2, so the related list shows alone.
  return (
    <ScrollView>
      <View testID={FaqSections.PrimaryFaqs}>{rows(primary)}</View>
      {placeHolderText ? (
        <View testID={FaqSections.NeedMoreHelp} style={styles.hint}>
          <Icon name="headset" size={Spacings.XL} color={Colors.Primary.brand} />
          <Text type="Label1MediumBlack">{placeHolderText}</Text>
        </View>
      ) : null}
      {related.length > 0 && (
        <View testID={FaqSections.RelatedQuestion}>
          <SectionHeaderComponent title={t('faqs.related')} />
          {rows(related)}
        </View>
      )}
      {!placeHolderText && primary.length + related.length === 0 && (
        <View style={styles.empty}>
          <NoItemsView
            imageType="noResult"
            title={t('faqs.empty.title')}
            description={t('faqs.empty.description')}
            buttonProps={{ label: t('faqs.empty.retry'), type: 'secondary', onPress: refetch }}
          />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', marginTop: 80 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    marginVertical: Spacings.M,
    marginHorizontal: Spacings.L,
    padding: Spacings.ML,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
  empty: { marginTop: Spacings.XXL, marginHorizontal: Spacings.L },
});
