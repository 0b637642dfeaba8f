import { useState } from 'react';

export type Visibility = {
  isVisible: boolean;
  show: () => void;
  hide: () => void;
  toggle: () => void;
  setIsVisible: (isVisible: boolean) => void;
};

/** Whether an overlay is shown. The functions stay the same for the life of the caller. */
export function useIsVisible(initial = false): Visibility {
  const [isVisible, setIsVisible] = useState(initial);
  const [operations] = useState(() => ({
    show: () => setIsVisible(true),
    hide: () => setIsVisible(false),
    toggle: () => setIsVisible((latest) => !latest),
  }));

  return { isVisible, setIsVisible, ...operations };
}
