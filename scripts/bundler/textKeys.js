// A Babel plugin that gives each text its key in the translation tables: `t('Hello {{name}}', { name })` becomes
// `t('<digest>', { defaultValue: 'Hello {{name}}', name })`.
const { createHash } = require('node:crypto');

const keyOf = (text) =>
  createHash('md5')
    .update(text.replace(/\{\{\s*/g, '{').replace(/\s*\}\}/g, '}'))
    .digest('hex');

const nameOf = ({ name, value }) => name ?? value;

/** Whether a call of `t` passes only the English text. The others name a key, or have a text for each plural form. */
function hasTextOnly(call) {
  const [text, options] = call.arguments;
  if (text?.type !== 'StringLiteral' || (options && options.type !== 'ObjectExpression')) return false;
  return !options?.properties.some(({ key }) => key && nameOf(key).startsWith('defaultValue'));
}

const addKeys = ({ types }) => ({
  visitor: {
    Program(program) {
      // Packages have functions of this name too.
      const { path, referencePaths = [] } = program.scope.getBinding('t') ?? {};
      if (!path?.isImportSpecifier() || !/^(@\/|\.)/.test(path.parent.source.value)) return;
      for (const { key, parent: call } of referencePaths) {
        if (key !== 'callee' || !hasTextOnly(call)) continue;
        const [text, options] = call.arguments;
        const english = types.objectProperty(types.identifier('defaultValue'), text);
        call.arguments = [
          types.stringLiteral(keyOf(text.value)),
          types.objectExpression([english, ...(options?.properties ?? [])]),
        ];
      }
    },
  },
});

module.exports = Object.assign(addKeys, { keyOf, hasTextOnly });
