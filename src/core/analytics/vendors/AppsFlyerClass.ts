import { Journey, Logger, Squad } from '#/core/log/Logger';
import { type AppsFlyerSdk, appsFlyerSdk, type DeepLinkValue } from '#/platform/attribution/appsFlyerSdk';
import type { EventParameters } from '../EventDefinition';

/** Does nothing until it has been enabled, so that callers need not know whether this build uses it. */
export class AppsFlyerClass {
  private static readonly instance = new AppsFlyerClass();

  private sdk?: AppsFlyerSdk;
  private deepLinkValue?: DeepLinkValue;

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
      await this.sdk?.initSdk({
        onDeepLink: (value) => {
          this.deepLinkValue = value;
        },
      });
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

  setAdditionalData(data: object): void {
    this.sdk?.setAdditionalData(data);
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

  performOnDeepLinking(url: string): void {
    this.sdk?.performOnDeepLinking(url);
  }

  /** Hands each value out once, or it would decide where every later link leads. */
  getDeepLinkValue(): DeepLinkValue | undefined {
    const value = this.deepLinkValue;
    this.deepLinkValue = undefined;
    return value;
  }
}
