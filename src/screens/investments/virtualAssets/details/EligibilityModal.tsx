/*
 * Explains in a drawer who may trade virtual assets. The caller owns the visibility, and closing
 * the drawer only calls hide.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Without onCTAPress the drawer has no button and just informs. The button doesn't close the
 * drawer by itself, so a handler that leads elsewhere has to call hide first, as the details
 * screen does.
 */
type Props = { isVisible: boolean; hide: () => void; onCTAPress?: () => void };

export function EligibilityModal({ isVisible, hide, onCTAPress }: Props) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('investments.va.eligibility.drawer.header')}
      onDismiss={hide}
      contentContainerStyle={styles.body}
    >
      <Markdown>{t('investments.va.eligibility.drawer.content')}</Markdown>
      {onCTAPress && (
        <Button type="secondary" size="SM" label={t('investments.va.eligibility.drawer.cta')} onPress={onCTAPress} />
      )}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L, gap: Spacings.M } });
