/** The launcher icons among which a customer may choose. */
export type AppIcons = {
  isSupported(): Promise<boolean>;
  getAppIcon(): Promise<string>;
  setAppIcon(name: string): Promise<void>;
};
