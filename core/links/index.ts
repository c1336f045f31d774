import { App, currentApp, settings } from '@/core/config';
import { Feature } from '@/core/features/featureNames';
import { hasFeatures } from '@/core/features/queries';
import { getBestAvailableLanguage } from '@/core/i18n/language';
import { wellFormed } from '@/core/links/encodeText';
import { withScheme } from '@/core/links/withScheme';
import { parseUrl } from '@/core/rest/urls';
import { device } from '@/platform/device/device';
import { openInAppBrowser, openLink } from '@/platform/device/links';

const partsOf = (url: string) => {
  const [, page = '', query = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(url) ?? [];
  return { page, query, fragment };
};

function localized(url: string) {
  if (parseUrl(url)?.hostname !== settings.learningHost || !hasFeatures(Feature.localizeLearningLibrary)) return url;
  const language = getBestAvailableLanguage();
  const { page, query, fragment } = partsOf(url);
  return `${page}?lang=${language === 'pt' ? 'pt-br' : language}${query && `&${query}`}${fragment}`;
}

/** Opens a web page. Learning content opens in the app's language. */
export function openURL(url: string) {
  const open = device.os === 'ios' ? openInAppBrowser : openLink;
  open(localized(url)).catch(ignored);
}

/** Opens a URL from a user or a server, which may lack "https://". */
export function openURLExternal(url: string) {
  openLink(withScheme(url)).catch(ignored);
}

/** A broken link isn't worth an alert or a report: the user can see that no page opens. */
function ignored() {}

/** Percent-encodes the characters that a URL doesn't allow, without encoding existing escapes twice. */
const encoded = (text: string) => encodeURI(wellFormed(text)).replace(/%25([\da-f]{2})/gi, '%$1');

/** Adds the UTM parameters that attribute the visit to this app and to `content`. */
export function addUTMParams(url: string, content = '') {
  const campaign = currentApp() === App.Tarvel ? 'tarvel' : 'solvane';
  const { page, query, fragment } = partsOf(url);
  const parameters = `utm_source=app&utm_medium=referral&utm_campaign=${campaign}&utm_content=${encoded(content)}`;
  return `${page}?${query && `${query}&`}${parameters}${fragment}`;
}
