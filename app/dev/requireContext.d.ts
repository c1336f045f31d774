declare namespace NodeJS {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface merges with the one of Node
  interface Require {
    /** Metro bundles every file whose path matches. The arguments must be literals. */
    context<Module>(folder: string, deep: boolean, paths: RegExp): { (file: string): Module; keys(): string[] };
  }
}
