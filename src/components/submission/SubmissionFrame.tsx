import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { UndecidedPage, type UndecidedPageOptions } from './UndecidedPage';

type Props = UndecidedPageOptions & { submission: SubmissionState; children: ReactNode };

/** Stands around a whole screen that submits, bar included. The screen keeps its state while a page takes its place. */
export function SubmissionFrame({ submission, children, ...options }: Props) {
  const { page } = submission;
  return (
    <>
      <View style={page ? styles.hidden : styles.screen} aria-hidden={page !== undefined}>
        {children}
        <DoubleTapShield />
      </View>
      {page && <UndecidedPage {...options} {...submission} page={page} />}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, hidden: { display: 'none' } });
