import { Journey, Logger, Squad } from '#/core/log/Logger';
import { type AppsFlyerSdk, appsFlyerSdk, type DeepLinkValue } from '#/platform/attribution/appsFlyerSdk';
import type { EventParameters } from '../EventDefinition';

/** How long a link waits for the SDK to say where it leads. */
const ANSWER_TIME = 3000;

/** Does nothing until it has been enabled, so that callers need not know whether this build uses it. */
export class AppsFlyerClass {
  private static readonly instance = new AppsFlyerClass();

  private sdk?: AppsFlyerSdk;
  private start?: Promise<void>;
  private additionalData = {};
  private deepLinkValue?: DeepLinkValue;
  private onAnswer = () => {};

  static getInstance(): AppsFlyerClass {
    return AppsFlyerClass.instance;
  }

  static setAFEnabled(): void {
    AppsFlyerClass.instance.sdk = appsFlyerSdk;
  }

  static resetCustomerIdentification(): void {
    AppsFlyerClass.instance.setCustomerId('');
    AppsFlyerClass.instance.identifyAppsFlyerUser('');
  }

  async init(): Promise<boolean> {
    try {
      this.start = this.sdk?.initSdk({
        onDeepLink: (value) => {
          this.deepLinkValue = value;
          this.onAnswer();
        },
      });
      await this.start;
      return this.sdk !== undefined;
    } catch (error) {
      const tag = { squad: Squad.MARKETING_TECH, journey: Journey.APP_INIT };
      Logger.error(error, { debugMessage: 'AppsFlyer did not start' }, tag);
      return false;
    }
  }

  async getAppsFlyerId() {
    return this.sdk?.getAppsFlyerId();
  }

  async getConversionData() {
    return this.sdk?.getConversionData();
  }

  /** Adds to what is there, since the SDK itself replaces the whole record. */
  setAdditionalData(data: object): void {
    this.additionalData = { ...this.additionalData, ...data };
    this.sdk?.setAdditionalData(this.additionalData);
  }

  setCustomerId(customerId: string): void {
    this.sdk?.setCustomerUserId(customerId);
  }

  identifyAppsFlyerUser(customerId: string): void {
    this.setAdditionalData({ customerId });
  }

  trackEvent(eventName: string, parameters: EventParameters): void {
    this.sdk?.logEvent(eventName, parameters);
  }

  /** Resolves once `getDeepLinkValue` has what this link stands for, if anything, or the SDK has taken too long. */
  async performOnDeepLinking(url: string): Promise<void> {
    const { sdk, start } = this;
    if (!sdk || !start) return;
    // What came for an earlier link, too late, must not decide where this one leads.
    this.deepLinkValue = undefined;
    await new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, ANSWER_TIME);
      this.onAnswer = () => {
        clearTimeout(timer);
        resolve();
      };
      start.then(() => sdk.performOnDeepLinking(url)).catch(this.onAnswer);
    });
  }

  /** Hands each value out once, or it would decide where every later link leads. */
  getDeepLinkValue(): DeepLinkValue | undefined {
    const value = this.deepLinkValue;
    this.deepLinkValue = undefined;
    return value;
  }
}
