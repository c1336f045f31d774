/*
 * Hands i18next the table of texts for a language and namespace. `init` stores the registry from
 * the `backend` option, and `read` looks up the namespace, then the language, and calls back
 * before it returns.
 */
import type { BackendModule, ReadCallback, Services } from 'i18next';
import { type Namespace, type NamespaceTable, SupportedLocales, tableOf } from '@/translations/tables';

/**
 * A getter returns undefined for a language it doesn't support. Otherwise it returns a function,
 * so the table is fetched only when that is called.
 */
type Registry = Partial<Record<string, (language: string) => (() => NamespaceTable) | undefined>>;

/**
 * An unknown language gets the English table, so these getters never report one as unsupported.
 */
const tableGetter = (namespace: Namespace) => (language: string) => () =>
  tableOf(namespace, SupportedLocales.find((supported) => supported === language) ?? 'en');

export const trackTileTranslations = tableGetter('track-tile-ui');

export const namespaces: Registry = {
  translation: tableGetter('translation'),
  plurals: tableGetter('plurals'),
  'tk-widget': tableGetter('tk-widget'),
  'ovraapps-social': tableGetter('ovraapps-social'),
  'track-tile-ui': trackTileTranslations,
} satisfies Record<Namespace, unknown>;

/** A synchronous i18next backend, so that `t` works while modules load. */
export class NamespaceLoader implements BackendModule<{ namespaces: Registry }> {
  /**
   * i18next's `use` receives the class itself, not an instance, and reads the module type from it.
   */
  static readonly type = 'backend';
  readonly type = 'backend';
  readonly callbackApi = true;
  private namespaces: Registry = {};

  constructor(services?: Services, options?: { namespaces: Registry }) {
    // When created without arguments, the loader has an empty registry until `init` is called.
    if (services && options) this.init(services, options);
  }

  init(_services: Services, options: { namespaces: Registry }) {
    this.namespaces = options.namespaces;
  }

  read(language: string, namespace: string, callback: ReadCallback) {
    const tables = this.namespaces[namespace];
    const table = tables?.(language);
    if (!tables) callback(new Error(`Unable to find namespace ${namespace}`), null);
    else if (!table) callback(new Error(`Unsupported language ${language} in ${namespace}`), null);
    else callback(null, table());
  }
}
