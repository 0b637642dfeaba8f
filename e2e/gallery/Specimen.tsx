import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocale } from '#/core/texts/useLocale';

interface Props {
  name: string;
  children: ReactNode;
  /** For pages and bars, which fill what they are given: a box of this height without side margins. */
  height?: number;
  isDark?: boolean;
}

/** One component in one state, under its name. Tests find it by that name as its test id. */
export function Specimen({ name, children, height, isDark }: Props) {
  return (
    <View testID={name} style={isDark && styles.dark}>
      <Text style={[styles.name, isDark && styles.nameOnDark]}>{name}</Text>
      <View style={height ? [styles.page, { height }] : styles.body}>{children}</View>
    </View>
  );
}

/** Picks the sample text of the gallery's language. */
export function useSample() {
  const locale = useLocale();
  return (en: string, zh: string) => (locale === 'zh-Hant' ? zh : en);
}

const styles = StyleSheet.create({
  dark: { backgroundColor: '#0F1C24' },
  name: { paddingHorizontal: 24, paddingVertical: 8, fontSize: 11, fontFamily: 'monospace', color: '#5A6672' },
  nameOnDark: { color: '#A9B2B9' },
  body: { paddingHorizontal: 24, paddingBottom: 16, gap: 12 },
  page: { overflow: 'hidden', borderColor: '#CDD4D8', borderTopWidth: 1, borderBottomWidth: 1 },
});
