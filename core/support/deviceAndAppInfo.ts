/*
 * Collects the facts about app, device and locale that support needs, as an object or as labelled
 * lines of text. The version is put together once at load, the rest on each call.
 */
import { isCurrentAppZQ } from '@/core/config';
import { getLocaleCountryCode } from '@/core/units';
import { device } from '@/platform/device/device';
import { getLocales } from '@/platform/device/locale';

export const fullVersion = `${device.version} (${device.buildNumber})`;

export const appNameAndVersion = () => `${isCurrentAppZQ() ? 'Solvane' : 'Tarvel'} v${fullVersion}`;

/**
 * Asynchronous because of the device name. Language codes are joined by commas and repeated ones
 * are kept, so two English locales give "en,en".
 */
export const deviceAndAppInfo = async () => ({
  appVersion: appNameAndVersion(),
  osName: device.systemName,
  osVersion: device.systemVersion,
  osPlatform: device.os,
  device: `${await device.deviceName()} - ${device.model}`,
  language: getLocales()
    .map((locale) => locale.languageCode)
    .join(),
  country: getLocaleCountryCode(),
});

export async function deviceAndAppInfoBodyDetails() {
  const info = await deviceAndAppInfo();
  return [
    `App Version: ${info.appVersion}`,
    `OS Name: ${info.osName}`,
    `OS Version: ${info.osVersion}`,
    `Device: ${info.device}`,
    `Language: ${info.language}`,
    `Country: ${info.country}`,
  ].join('\n');
}
