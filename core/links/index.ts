import { App, currentApp, settings } from '@/core/config';
import { Feature } from '@/core/features/featureNames';
import { hasFeatures } from '@/core/features/queries';
import { getBestAvailableLanguage } from '@/core/i18n/language';
import { parseAddress } from '@/core/rest/hosts';
import { wellFormed } from '@/core/shared/wellFormed';
import { device } from '@/platform/device/device';
import { openAddress, openInAppBrowser } from '@/platform/device/links';

const partsOf = (url: string) => {
  const [, page = '', query = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(url) ?? [];
  return { page, query, fragment };
};

function localized(url: string) {
  if (parseAddress(url)?.hostname !== settings.learningHost || !hasFeatures(Feature.localizeLearningLibrary))
    return url;
  const language = getBestAvailableLanguage();
  const { page, query, fragment } = partsOf(url);
  return `${page}?lang=${language === 'pt' ? 'pt-br' : language}${query && `&${query}`}${fragment}`;
}

/** Shows a page to read. Learning content comes in the app's language. */
export function openURL(url: string) {
  const open = device.os === 'ios' ? openInAppBrowser : openAddress;
  open(localized(url)).catch(ignored);
}

/** Opens an address that people or servers wrote, perhaps without "https://". */
export function openURLExternal(url: string) {
  openAddress(url)
    .catch(() => openAddress(`https://${url}`))
    .catch(ignored);
}

/** Nobody can do anything about a link that leads nowhere: the user sees that no page comes. */
function ignored() {}

/** Percent-encodes what may not stand in an address, and leaves the rest, also what is encoded already. */
const encoded = (text: string) => encodeURI(wellFormed(text)).replace(/%25([\da-f]{2})/gi, '%$1');

/** Tells the page which campaign and which text led to it. */
export function addUTMParams(url: string, content = '') {
  const campaign = currentApp() === App.Tarvel ? 'tarvel' : 'solvane';
  const { page, query, fragment } = partsOf(url);
  const parameters = `utm_source=app&utm_medium=referral&utm_campaign=${campaign}&utm_content=${encoded(content)}`;
  return `${page}?${query && `${query}&`}${parameters}${fragment}`;
}
