import { posix } from 'node:path';

export const variantsModule = 'platform/variants.generated';

/** The lines of a module that fails to compile if an `x.web.ts` or `x.fake.ts` doesn't export what `x.ts` does. */
export function platformVariants(files: string[]) {
  const modules = files.filter((file) => /\.tsx?$/.test(file)).map((file) => file.replace(/\.tsx?$/, ''));
  const typeOf = (path: string) => `typeof import('${posix.relative('platform', path).replace(/^(?!\.)/, './')}')`;
  const pairs = modules.flatMap((variant) => {
    const phone = variant.replace(/\.(web|fake)$/, '');
    if (phone === variant) return [];
    if (!modules.includes(phone)) throw new Error(`${variant} has no variant for phones: add ${phone}.ts`);
    return `  Matches<${typeOf(phone)}, ${typeOf(variant)}>,`;
  });
  return [
    '// A type error here means that a variant lacks an export of the phone module, or types it differently.',
    'type Matches<Phone, _Variant extends Phone> = Phone;',
    'export type Variants = [',
    ...pairs,
    '];',
  ];
}
