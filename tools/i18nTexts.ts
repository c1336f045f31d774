import { basename, dirname, join } from 'node:path';
import { parse } from '@babel/parser';
import { type Node, type Program, type SourceLocation, traverseFast } from '@babel/types';
import textKeys from '../scripts/bundler/textKeys';
import { literal } from './literal';

/** The modules that give out a `t`, and the i18next namespace of its texts. */
const namespaces = {
  'core/i18n': 'translation',
  'common/social-ui/texts': 'ovraapps-social',
  'track-tile/texts': 'track-tile-ui',
  'experts/widget/text': 'tk-widget',
  'cloud/texts': 'cloud',
};

const importOf = (program: Program, ...names: string[]) =>
  program.body
    .filter((node) => node.type === 'ImportDeclaration')
    .find(({ specifiers }) => specifiers.some(({ local }) => names.includes(local.name)));

/** Where a file has its `t` from: a function, a hook that returns one, or a parameter's type. */
function namespaceIn(file: string, program: Program) {
  const path = importOf(program, 't', 'useTranslation', 'WidgetT')?.source.value ?? `./${basename(file)}`;
  const module = path.startsWith('@/') ? path.slice(2) : join(dirname(file), path).replaceAll('\\', '/');
  return Object.entries(namespaces).find(([name]) => module.startsWith(name))?.[1];
}

type Value = Node | null | undefined;
type Text = { keyNode: Value; key?: string; options: Record<string, Value>; namespace?: string };

/** The name of an identifier, or the value of a literal. */
const nameOf = (node: Value) =>
  node && 'name' in node && typeof node.name === 'string' ? node.name : (literal(node) ?? '');

/** The values of an object's properties or an element's attributes by name. */
function valuesOf(fields: Node[]) {
  const values: Record<string, Value> = {};
  for (const field of fields) {
    if (field.type === 'ObjectProperty') values[nameOf(field.key)] = field.value;
    if (field.type === 'JSXAttribute') values[nameOf(field.name)] = field.value;
  }
  return values;
}

function textAt(node: Node): Text | undefined {
  if (node.type === 'CallExpression') {
    const [keyNode, options] = node.arguments;
    const { callee } = node;
    if (nameOf(callee.type === 'MemberExpression' ? callee.property : callee) !== 't') return undefined;
    const values = valuesOf(options?.type === 'ObjectExpression' ? options.properties : []);
    const namespace = literal(values.ns);
    if (!textKeys.hasTextOnly(node)) return { keyNode, options: values, namespace };
    return { keyNode, key: textKeys.keyOf(literal(keyNode)), options: { defaultValue: keyNode }, namespace };
  }
  if (node.type === 'JSXOpeningElement' && nameOf(node.name) === 'Trans') {
    const attributes = valuesOf(node.attributes);
    const namespace = literal(attributes.ns) ?? 'translation';
    return { keyNode: attributes.i18nKey, options: { defaultValue: attributes.defaults }, namespace };
  }
  if (node.type !== 'ObjectExpression') return undefined;
  const { id, defaultMessage, displayOne, displayOther } = valuesOf(node.properties);
  // A unit of the stand-in's trackers, whose names the app expects in this form.
  const other = literal(displayOther);
  if (other !== undefined) {
    const options = { defaultValue_one: displayOne, defaultValue_other: displayOther };
    return { keyNode: displayOther, key: textKeys.keyOf(other), options, namespace: 'cloud' };
  }
  // `{ id: '47FYwb', defaultMessage: 'Cancel' }`, a message of the social screens.
  return { keyNode: defaultMessage && id, options: { defaultValue: defaultMessage }, namespace: 'messages' };
}

export type SourceText = {
  /** Absent when it is computed. */
  key: string | undefined;
  /** Whether the source holds only the English text, from which the build derives the key. */
  isPlain: boolean;
  namespace: string;
  /** The English forms: '' is the plain text, and '_one' and the like are plural forms. */
  forms: Record<string, string>;
  /** Where the key is, or the text if it's plain. */
  start: SourceLocation['start'];
};

export function textsOf(file: string, source: string) {
  const texts: SourceText[] = [];
  const { program } = parse(source, {
    sourceType: 'module',
    plugins: ['typescript', ...(file.endsWith('x') ? ['jsx' as const] : [])],
  });
  const ownNamespace = namespaceIn(file, program);
  const importsT = importOf(program, 't') !== undefined;
  traverseFast(program, (node) => {
    const { keyNode, key, options = {}, namespace = ownNamespace } = textAt(node) ?? {};
    if (!keyNode?.loc) return;
    if (!namespace) throw new Error(`line ${keyNode.loc.start.line}: import "t" from a module that declares it`);
    // The build adds keys only to calls of an imported function.
    if (key && !importsT)
      throw new Error(`line ${keyNode.loc.start.line}: write t('#', { defaultValue: '${literal(keyNode)}' })`);
    const forms = Object.entries(options).flatMap(([name, value]) => {
      const english = name.startsWith('defaultValue') ? literal(value) : undefined;
      return english === undefined ? [] : [[name.slice('defaultValue'.length), english]];
    });
    texts.push({
      key: key ?? literal(keyNode),
      isPlain: key !== undefined,
      namespace,
      forms: Object.fromEntries(forms),
      start: keyNode.loc.start,
    });
  });
  return texts;
}

/** Writes the key of each text whose key is still `#`. */
export function withKeys(file: string, source: string) {
  let keyed = source;
  for (const { key, forms, start } of textsOf(file, source).reverse()) {
    const english = forms[''] ?? forms._other;
    if (key === '#' && english !== undefined)
      keyed = keyed.slice(0, start.index) + keyed.slice(start.index).replace('#', textKeys.keyOf(english));
  }
  return keyed;
}
