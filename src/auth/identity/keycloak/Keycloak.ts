import { config } from '#/core/config/config';
import { operationCanceled } from '#/core/graphql/links/operationControl';
import { type Cookies, cookieStore } from '#/platform/http/cookieStore';
import { generateCodeVerifier } from '../pkce';

export class KeycloakClass {
  /** The path of the step that comes next. */
  actionUrl = '';
  private codeVerifier = '';
  private suspended: { actionUrl: string; codeVerifier: string; cookies: Cookies } | undefined;

  getCodeVerifier(): string {
    this.codeVerifier ||= generateCodeVerifier();
    return this.codeVerifier;
  }

  cleanCodeVerifier(): void {
    // A journey that was put aside may have gone on since.
    if (this.isSuspendedUnderWay()) this.suspend();
    this.codeVerifier = '';
  }

  /** Waits for an answer to this journey. One that comes after another has started must not touch that one. */
  async answer<Response>(request: Promise<Response>): Promise<Response> {
    const { codeVerifier } = this;
    const response = await request;
    if (this.codeVerifier !== codeVerifier) throw operationCanceled('Another journey has taken the place of this one');
    return response;
  }

  /** Puts the journey aside, so that it survives another one that runs in between. */
  suspend(): void {
    const { actionUrl, codeVerifier } = this;
    this.suspended = { actionUrl, codeVerifier, cookies: cookieStore.get(config.keycloakAuthUrls.authenticateUrl) };
  }

  reset(): void {
    this.actionUrl = '';
    this.codeVerifier = '';
    this.suspended = undefined;
  }

  /** Does nothing while no other journey has run: every reply moves the journey on, a refusal too. */
  resume(): void {
    if (!this.suspended || this.isSuspendedUnderWay()) return;
    const { actionUrl, codeVerifier, cookies } = this.suspended;
    this.actionUrl = actionUrl;
    this.codeVerifier = codeVerifier;
    for (const cookie of Object.values(cookies)) cookieStore.set(config.keycloakAuthUrls.baseUrl, cookie);
  }

  private isSuspendedUnderWay(): boolean {
    return this.suspended?.codeVerifier === this.codeVerifier;
  }
}

/** The one journey that is under way. Starting another discards it. */
export const Keycloak = new KeycloakClass();
