import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

export function useOrderPreview() {
  const confirmOrderDrawerVisibility = useIsVisible();
  const orderAmountDrawerVisibility = useIsVisible();
  return {
    confirmOrderDrawerVisibility,
    orderAmountDrawerVisibility,
    handlePreviewOrder: confirmOrderDrawerVisibility.show,
  };
}
