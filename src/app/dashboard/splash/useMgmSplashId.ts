import { useOptionalText } from '#/core/texts/optionalText';

/** The splash screen for those whom a friend has brought. Editors name it; without a name there is none. */
export const useMgmSplashId = () => useOptionalText()('discover.splash.screen.mgm.id').trim();
