/*
 * Shows the tab components with live selection, including a loading view, a single tab and a
 * disabled one. Each selected key is held in state, passed down as selectedTab and replaced by the
 * key the component hands back. The tab view also carries content: three lists of a thousand rows,
 * long enough to show how paging copes with heavy pages.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AnimatedTabs } from '#/components/animatedTabs/AnimatedTabs';
import { BaseAnimatedTabs } from '#/components/animatedTabs/BaseAnimatedTabs';
import { ScrollableAnimatedTabs } from '#/components/animatedTabs/ScrollableAnimatedTabs';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { Colors } from '#/designKit/colors/Colors';
import { Pill } from '#/designKit/pill/Pill';
import { KRVTabView } from '#/designKit/tabView/KRVTabView';
import { Specimen, useSample } from '../Specimen';

/**
 * Used by both the row style and getItemLayout. The two must agree, or the list would scroll to
 * the wrong offsets and leave gaps.
 */
const ROW_HEIGHT = 48;
const ROWS = Array.from({ length: 1000 }, (_, index) => index + 1);

/**
 * Because the layout is computed, the list can place a row without measuring those before it:
 * index 10 starts at 10 * 48 = 480. String works as the key extractor since it ignores the index
 * passed as second argument, and the numbers 1 to 1000 are distinct. A windowSize of 5 keeps about
 * two screens rendered on either side of the visible one.
 */
function LongList({ name }: { name: string }) {
  return (
    <FlatList
      testID={`list of ${name}`}
      data={ROWS}
      windowSize={5}
      keyExtractor={String}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <InfoRow label={`${name} ${item}`} value={`${item}.00 HKD`} />
        </View>
      )}
    />
  );
}

export function Tabs() {
  const sample = useSample();
  const [page, setPage] = useState('paid');
  // Shared by two specimens. The single tab has a fixed selection but still calls setSection, so
  // pressing it moves the AnimatedTabs above back to 'performance'.
  const [section, setSection] = useState('performance');
  const [market, setMarket] = useState('0');

  // Tabs appear in the order the keys are written. The translated title also names the list, so
  // its testID changes with the language: 'list of Paid' in English.
  const pages = Object.entries({
    paid: sample('Paid', '已付款'),
    scheduled: sample('Scheduled', '已預約'),
    returned: sample('Returned', '已退回'),
  }).map(([key, title]) => ({ key, title, content: <LongList name={title} /> }));
  const sections = [
    { key: 'performance', label: sample('Performance', '表現') },
    { key: 'breakdown', label: sample('Breakdown', '分佈') },
    { key: 'profile', label: sample('Profile', '概覽') },
  ];
  // One string per language is split into labels, so a label can't contain a plain comma. Keys are
  // positions, '0' to '5', which is why market starts at '0' and why both languages need the same
  // order.
  const markets = sample(
    'Overview,Hong Kong stocks,US stocks,ETFs,IPOs,Watchlist',
    '總覽,港股,美股,交易所買賣基金,新股認購,自選名單',
  )
    .split(',')
    .map((label, index) => ({ key: String(index), label }));

  return (
    <>
      <Specimen name="KRVTabView" height={300}>
        <KRVTabView tabs={pages} selectedTab={page} onTabChange={setPage} />
      </Specimen>
      <Specimen name="KRVTabView, loading" height={60}>
        <KRVTabView tabs={[]} selectedTab="" onTabChange={setPage} isLoading />
      </Specimen>
      <Specimen name="ScrollableAnimatedTabs" height={46}>
        <ScrollableAnimatedTabs items={markets} selectedTab={market} onTabPress={setMarket} />
      </Specimen>
      <Specimen name="AnimatedTabs">
        <AnimatedTabs
          items={sections}
          selectedTab={section}
          onTabPress={setSection}
          fontFocused="Label1BoldBlack"
          fontNotFocused="Label1LightBlack"
          lineBackgroundColor={Colors.Supporting.grey200}
          lineWidth={2.5}
        />
      </Specimen>
      <Specimen name="One tab">
        <BaseAnimatedTabs items={sections.slice(0, 1)} selectedTab="performance" onTabPress={setSection} />
      </Specimen>
      <Specimen name="Light tabs, with a badge and a disabled one" isDark>
        <BaseAnimatedTabs
          theme="light"
          selectedTab="election"
          onTabPress={() => {}}
          items={[
            {
              key: 'election',
              label: sample('Election', '選擇'),
              badge: <Pill type="SUPPORTING" text={sample('New', '最新')} />,
            },
            { key: 'history', label: sample('History', '紀錄'), isDisabled: true },
          ]}
        />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 24 } });
