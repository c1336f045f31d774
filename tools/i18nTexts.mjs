import { parse } from '@babel/parser';

/** The i18next namespace for calls that don't name one. Some features have their own. */
const defaultNamespace = (file) => {
  if (file.startsWith('track-tile/')) return 'track-tile-ui';
  if (file.startsWith('common/social-ui/')) return 'ovraapps-social';
  return /^experts\/(widget|booking)\//.test(file) ? 'tk-widget' : 'translation';
};
const namespaceConstants = {
  TRACK_TILE_UI: 'track-tile-ui',
  OVRAAPPS_SOCIAL: 'ovraapps-social',
  TK_WIDGET_NAMESPACE: 'tk-widget',
};

/** The value of a string literal, or of a concatenation of literals. */
function literal(node) {
  if (node?.type === 'JSXExpressionContainer') return literal(node.expression);
  if (node?.type === 'StringLiteral') return node.value;
  if (node?.type === 'TemplateLiteral' && node.expressions.length === 0) return node.quasis[0].value.cooked;
  if (node?.type !== 'BinaryExpression' || node.operator !== '+') return undefined;
  const [left, right] = [literal(node.left), literal(node.right)];
  return left === undefined || right === undefined ? undefined : left + right;
}

const isCall = (node) =>
  node.type === 'CallExpression' && (node.callee.name === 't' || node.callee.property?.name === 't');
const isTrans = (node) => node.type === 'JSXOpeningElement' && node.name.name === 'Trans';

/** `{ id: '47FYwb', defaultMessage: 'Cancel' }`, a message of the social screens. */
function messageAt(node) {
  if (node.type !== 'ObjectExpression') return undefined;
  const property = (name) => node.properties.find((each) => each.key?.name === name)?.value;
  const [keyNode, defaultValue] = [property('id'), property('defaultMessage')];
  return defaultValue && { keyNode, options: { defaultValue }, namespace: 'messages' };
}

function textAt(node) {
  if (isTrans(node)) {
    const attributes = Object.fromEntries(node.attributes.map((each) => [each.name?.name, each.value]));
    return { keyNode: attributes.i18nKey, options: { ...attributes, defaultValue: attributes.defaults } };
  }
  if (!isCall(node)) return messageAt(node);
  const properties = node.arguments[1]?.properties ?? [];
  const options = properties.map((each) => [each.key?.name ?? each.key?.value, each.value]);
  return { keyNode: node.arguments[0], options: Object.fromEntries(options) };
}

/**
 * Each text that a file uses: its key (absent when computed), its namespace and its English forms. The form '' is the
 * plain text, and '_one' and the like are plural forms.
 */
export function textsOf(file, source) {
  const texts = [];
  const visit = (node) => {
    const text = textAt(node);
    if (text?.keyNode) {
      const { keyNode, options } = text;
      const forms = Object.entries(options)
        .filter(([name]) => name.startsWith('defaultValue'))
        .map(([name, value]) => [name.slice('defaultValue'.length), literal(value)])
        .filter(([, english]) => english !== undefined);
      texts.push({
        key: literal(keyNode),
        namespace:
          text.namespace ?? literal(options.ns) ?? namespaceConstants[options.ns?.name] ?? defaultNamespace(file),
        forms: Object.fromEntries(forms),
        start: keyNode.start,
        end: keyNode.end,
        line: keyNode.loc.start.line,
      });
    }
    for (const child of Object.values(node).flat()) if (typeof child?.type === 'string') visit(child);
  };
  visit(
    parse(source, { sourceType: 'module', plugins: ['typescript', ...(file.endsWith('x') ? ['jsx'] : [])] }).program,
  );
  return texts;
}
