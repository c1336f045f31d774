import { parse } from '@babel/parser';
import { type Node, type SourceLocation, traverseFast } from '@babel/types';
import { literal } from './literal';

/** The i18next namespace for calls that don't name one. Some features have their own. */
function defaultNamespace(file: string) {
  if (file.startsWith('track-tile/')) return 'track-tile-ui';
  if (file.startsWith('common/social-ui/')) return 'ovraapps-social';
  return /^experts\/(widget|booking)\//.test(file) ? 'tk-widget' : 'translation';
}
const namespaceConstants: Record<string, string> = {
  TRACK_TILE_UI: 'track-tile-ui',
  OVRAAPPS_SOCIAL: 'ovraapps-social',
  TK_WIDGET_NAMESPACE: 'tk-widget',
};

type Value = Node | null | undefined;
type Text = { keyNode: Value; options: Record<string, Value>; namespace?: string };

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
    return { keyNode, options: valuesOf(options?.type === 'ObjectExpression' ? options.properties : []) };
  }
  if (node.type === 'JSXOpeningElement' && nameOf(node.name) === 'Trans') {
    const attributes = valuesOf(node.attributes);
    return { keyNode: attributes.i18nKey, options: { ...attributes, defaultValue: attributes.defaults } };
  }
  if (node.type !== 'ObjectExpression') return undefined;
  // `{ id: '47FYwb', defaultMessage: 'Cancel' }`, a message of the social screens.
  const { id, defaultMessage } = valuesOf(node.properties);
  return { keyNode: defaultMessage && id, options: { defaultValue: defaultMessage }, namespace: 'messages' };
}

/**
 * Each text that a file uses: its key (absent when computed), its namespace and its English forms. The form '' is the
 * plain text, and '_one' and the like are plural forms.
 */
export function textsOf(file: string, source: string) {
  const texts: {
    key: string | undefined;
    namespace: string;
    forms: Record<string, string>;
    start: SourceLocation['start'];
  }[] = [];
  const { program } = parse(source, {
    sourceType: 'module',
    plugins: ['typescript', ...(file.endsWith('x') ? ['jsx' as const] : [])],
  });
  traverseFast(program, (node) => {
    const { keyNode, options = {}, namespace } = textAt(node) ?? {};
    if (!keyNode?.loc) return;
    const forms = Object.entries(options).flatMap(([name, value]) => {
      const english = name.startsWith('defaultValue') ? literal(value) : undefined;
      return english === undefined ? [] : [[name.slice('defaultValue'.length), english]];
    });
    texts.push({
      key: literal(keyNode),
      namespace: namespace ?? literal(options.ns) ?? namespaceConstants[nameOf(options.ns)] ?? defaultNamespace(file),
      forms: Object.fromEntries(forms),
      start: keyNode.loc.start,
    });
  });
  return texts;
}
