/*
 * Shows a module with three placeholder rows, a divider and one more row.
 */
import { StyleSheet } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { MODULE_BODY_PADDING, Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingInfoRows } from './LoadingInfoRows';

/** Nothing uses it yet. */
export function LoadingInformation({ headerTitle }: { headerTitle?: string }) {
  // The divider stands here because LoadingInfoRows puts dividers only between its own groups, and
  // each of these has just one. The two ids keep the row keys apart.
  return (
    <Module headerTitle={headerTitle} moduleBodyStyle={styles.body}>
      <LoadingInfoRows id="LoadingInformation1" numsInfoSkeleton={[3]} />
      <Divider mb="M" />
      <LoadingInfoRows id="LoadingInformation2" numsInfoSkeleton={[1]} />
    </Module>
  );
}

// The last row brings its own space below.
const styles = StyleSheet.create({ body: { paddingBottom: MODULE_BODY_PADDING - Spacings.M } });
