/*
 * Runs a small four-screen flow through the flow controller: Name, Amount, Review, then a Success
 * modal. The controller supplies the current screen and the handlers; the heading uses the last
 * non-modal screen, so it keeps its text while the modal is open.
 */
import { FlowController } from '#/components/flowController/FlowController';
import type { ScreenNode } from '#/components/flowController/flowGraph';
import { SuccessScreenModal } from '#/components/successScreen/SuccessScreen';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Specimen, useSample } from '../Specimen';

/**
 * Declared from last to first because each node refers to the next one. The modal's visibility
 * compares by identity, so the graph must hold this very object, not a copy.
 */
const success: ScreenNode = { type: 'Success', isModalScreen: true, isExcludedFromProgressBar: true };
const review: ScreenNode = { type: 'Review', destinations: [success] };
const amount: ScreenNode = { type: 'Amount', destinations: [review] };
const name: ScreenNode = { type: 'Name', destinations: [amount] };

export function Flow() {
  const s = useSample();

  return (
    <Specimen name="Flow" height={560}>
      <FlowController titleTS="common.cta.edit" initialScreen={name}>
        {({ currentScreen, lastNonModalScreen, goNextHandlers: [goNext], goBackHandler }) => (
          <>
            <Text type="H2BoldBlack" role="heading" m="L">
              {lastNonModalScreen.type}
            </Text>
            <Button label={s('Next', '下一步')} onPress={goNext} mx="L" />
            <SuccessScreenModal
              isVisible={currentScreen === success}
              image="success"
              title={s('All set', '設定完成')}
              primaryBtn={{ label: s('Done', '完成'), onPress: goBackHandler }}
            />
          </>
        )}
      </FlowController>
    </Specimen>
  );
}
