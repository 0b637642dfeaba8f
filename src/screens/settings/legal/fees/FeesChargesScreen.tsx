/*
 * Fetches one tariff in the customer's language and shows it as a list of sections of which at
 * most one is open. The outer component deals with the parameters, the loading and the failure,
 * and mounts `Tariff` only once there is data. `Tariff` holds the ID of the open section and hands
 * the setter to every section, so opening one closes another.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { FeesChargesSection } from './FeesChargesSection';
import type { FeesChargesQuery } from './fees.generated';
import { useFeesChargesQuery } from './fees.generated';

export function FeesChargesScreen({ route }: ScreenProps<'FeesCharges'>) {
  const { entryId, sectionId } = route.params;
  const query = useFeesChargesQuery({ variables: { id: entryId, locale: useLocale() } });
  const { data: tariff, isLoading, refetch } = useQueryState(query, (data) => data.feesCharges);

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  // Also covers an answer without a tariff, as for an unknown entry, not only a failed request.
  if (!tariff) return <FullscreenError withNavbar refetch={refetch} />;
  // With no sections and no `sectionId` this is `undefined`, and nothing starts open.
  return <Tariff tariff={tariff} firstOpenId={sectionId ?? tariff.sections[0]?.sectionId} />;
}

function Tariff({
  tariff,
  firstOpenId,
}: {
  tariff: NonNullable<FeesChargesQuery['feesCharges']>;
  firstOpenId?: string;
}) {
  // The initial value counts only on mount, which is why this state lives below the loading check:
  // before the data is there, the first section isn't known. An ID that matches no section leaves
  // all of them closed.
  const [openSectionId, setOpenSectionId] = useState(firstOpenId);

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={tariff.title} />
      <ScrollView contentContainerStyle={styles.content}>
        {tariff.sections.map(({ sectionId, title, items }) => (
          <FeesChargesSection
            key={sectionId}
            id={sectionId}
            title={title}
            items={items}
            isOpen={sectionId === openSectionId}
            setOpenSectionId={setOpenSectionId}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { paddingTop: Spacings.S, paddingHorizontal: Spacings.L, paddingBottom: Spacings.XXL },
});
