import { Activity, type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export type TabConfig<Key extends string = string> = { key: Key; label: string; Content: ComponentType };

type Props = { tabs: readonly TabConfig[]; selectedTab: string };

/** A tab mounts when it is first opened. Behind another it keeps its state, but none of its effects run. */
export function PersistedTabs({ tabs, selectedTab }: Props) {
  const [visited, setVisited] = useState<readonly string[]>([selectedTab]);
  if (!visited.includes(selectedTab)) setVisited([...visited, selectedTab]);

  return tabs
    .filter(({ key }) => visited.includes(key) || key === selectedTab)
    .map(({ key, Content }) => (
      <Activity key={key} mode={key === selectedTab ? 'visible' : 'hidden'}>
        <View role="tabpanel" style={styles.tab}>
          <Content />
        </View>
      </Activity>
    ));
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
