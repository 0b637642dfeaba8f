/*
 * Maps route names to the general settings screens, which are loaded together through one dynamic
 * import in the feature.
 */
import { AlternateAppIconsSettingsScreen } from './appearance/AlternateAppIconsSettingsScreen';
import { AppIconScreen } from './appearance/AppIconScreen';
import { AppThemeSettingsScreen } from './appearance/AppThemeSettingsScreen';
import { EditLanguageScreen } from './appearance/EditLanguageScreen';
import { AboutUsScreen } from './menus/AboutUsScreen';
import { AccountSettingsScreen } from './menus/AccountSettingsScreen';
import { AppSettingsScreen } from './menus/AppSettingsScreen';
import { SecuritySettingsScreen } from './menus/SecuritySettingsScreen';
import { SettingsScreen } from './menus/SettingsScreen';

/**
 * The keys must match the names that the feature passes to routesOf. They aren't always the
 * component's name: EditLanguage leads to EditLanguageScreen and AboutUs to AboutUsScreen.
 */
export const screens = {
  SettingsScreen: SettingsScreen,
  AccountSettingsScreen: AccountSettingsScreen,
  AppSettingsScreen: AppSettingsScreen,
  SecuritySettingsScreen: SecuritySettingsScreen,
  EditLanguage: EditLanguageScreen,
  AppThemeSettingsScreen: AppThemeSettingsScreen,
  AppIconScreen: AppIconScreen,
  AlternateAppIconsSettingsScreen: AlternateAppIconsSettingsScreen,
  AboutUs: AboutUsScreen,
};
