import { useTooltipV2 } from '#/components/tutorialTooltip/useTooltipV2';
import { setAppStrings } from '#/core/state/appSlice';
import { TooltipKey } from '#/core/state/TooltipKey';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useDashboardTooltip, useHasTutorialTexts } from './useDashboardTooltip';

const titles = (steps: number[]) =>
  Object.fromEntries(steps.map((step) => [`common.tutorial.tooltip.page.${step}.title`, { 'en-US': `Page ${step}` }]));

const useTutorial = () =>
  useTooltipV2({ tooltipType: TooltipKey.APP_V2_TUTORIAL, shouldRegisterTooltip: useHasTutorialTexts() });

// Whatever is registered and not shown holds back the tooltips and prompts behind it.
it.each([
  [[1, 2, 3], [TooltipKey.APP_V2_TUTORIAL]],
  [[1, 2], null],
])('with texts for the pages %j the tutorial registers as %j', async (steps, registered) => {
  const store = createTestStore();
  store.dispatch(setAppStrings(titles(steps)));
  await renderHookWithApp(useTutorial, { store });
  expect(store.getState().app.registeredTooltips).toEqual(registered);
});

it.each([
  [1, 3, ['Page 1', 'Next', 'Skip']],
  [3, 3, ['Page 3', 'Got it', 'Skip']],
  [1, 1, ['Page 1', undefined, undefined]],
  [0, 3, ['', 'Next', 'Skip']],
])('step %i of %i reads %j', async (step, maxSteps, expected) => {
  const store = createTestStore();
  store.dispatch(setAppStrings(titles([1, 2, 3])));
  const { result } = await renderHookWithApp(() => useDashboardTooltip(step, jest.fn(), jest.fn(), maxSteps), {
    store,
  });
  const { title, primaryButton, tertiaryButton } = result.current;
  expect([title, primaryButton?.label, tertiaryButton?.label]).toEqual(expected);
});
