import { DaonService } from '#/auth/authenticator/DaonService';
import { cookieStore } from '#/platform/http/cookieStore';
import { Keycloak } from './keycloak/Keycloak';

/** Drops what could carry a session or a journey on, and takes down a selfie that was under way. */
export async function abandonJourneys(): Promise<void> {
  cookieStore.clearAll();
  Keycloak.reset();
  await DaonService.enforceCameraClosure();
}
