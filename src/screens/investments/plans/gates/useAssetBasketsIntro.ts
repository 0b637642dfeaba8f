import { useState } from 'react';
import { getItem, setItem } from '#/core/storage/storage';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    HAS_VIEWED_INTRODUCTION_OF_ASSET_BASKET: true;
  }
}

/** Baskets introduce themselves once on each phone, on the way to them. */
export function useAssetBasketsIntro({ onNavigateToBaskets }: { onNavigateToBaskets: () => void }) {
  const { isVisible: isInfoDrawerVisible, show: showInfoDrawer, hide } = useIsVisible();
  const [showCtaButton, setShowCtaButton] = useState(false);

  function hideInfoDrawer() {
    setShowCtaButton(false);
    hide();
  }

  return {
    isInfoDrawerVisible,
    showCtaButton,
    showInfoDrawer,
    hideInfoDrawer,
    async onPressViewBaskets() {
      // The introduction does no harm when it comes a second time.
      const hasViewedIntroduction = await getItem('HAS_VIEWED_INTRODUCTION_OF_ASSET_BASKET').catch(() => null);
      if (hasViewedIntroduction) return onNavigateToBaskets();
      setShowCtaButton(true);
      showInfoDrawer();
    },
    async onPressInfoDrawerCta() {
      hideInfoDrawer();
      await setItem('HAS_VIEWED_INTRODUCTION_OF_ASSET_BASKET', true);
      onNavigateToBaskets();
    },
  };
}
