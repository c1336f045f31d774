export { Trans } from 'react-i18next';
export { SupportedLocales } from '@/translations/tables';
export { bidiIsolate, directionMarkOf, insertedText } from './bidi';
export { i18nInstance, t } from './i18nInstance';
export { getBestAvailableLanguage, isLanguageRightToLeft } from './language';
export { lowerCase, upperCase } from './letterCase';
export { NamespaceLoader, namespaces } from './NamespaceLoader';
export { formatTrackTileMessage, setupTrackTileTranslations } from './trackTileMessages';
