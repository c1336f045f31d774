// Reads which modules, methods and views an Android phone offers to JavaScript, from the installed libraries' sources.
import { existsSync, readFileSync } from 'node:fs';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';
import { filesIn } from '../tools/projectFiles';

type Members = Record<'functions' | 'asyncFunctions' | 'properties' | 'props' | 'events', string[]>;

export type NativeModules = {
  /** The methods of the modules of React Native and of libraries that don't use Expo's. */
  specs: Record<string, string[]>;
  expo: Record<string, Members & { classes: Record<string, Members>; views: Record<string, Members> }>;
};

const installed = Object.keys(JSON.parse(readFileSync('package-lock.json', 'utf8')).packages).filter(Boolean);

/** Native code is generated from these specs, so it has the same methods. */
function readSpecs() {
  const [flow, typescript] = [new FlowParser(), new TypeScriptParser()];
  const specs: NativeModules['specs'] = {};
  const libraries = installed.filter((path) => existsSync(`${path}/android`) || path === 'node_modules/react-native');
  for (const file of libraries.flatMap(filesIn)) {
    const isSpec = /\/(src|Libraries)\/(.*\/)?Native\w+(?<!IOS)\.[jt]s$/.test(file) && !file.includes('/__');
    if (!isSpec || !/\bTurboModuleRegistry\b/.test(readFileSync(file, 'utf8'))) continue;
    const { modules } = (file.endsWith('.ts') ? typescript : flow).parseFile(file);
    for (const module of Object.values(modules))
      if (module.type === 'NativeModule') specs[module.moduleName] = module.spec.methods.map(({ name }) => name);
  }
  return specs;
}

const matches = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name = '']) => name);

/** Finds `Function("name")`, `AsyncFunction<Type>("name")` and their like in Kotlin. */
const declared = (text: string, kind: string) =>
  matches(text, new RegExp(`\\b${kind}(?:<[^(]*>)?\\(\\s*"(\\w+)"`, 'g'));

const membersOf = (text: string): Members => ({
  functions: declared(text, '(?:Static)?Function'),
  asyncFunctions: declared(text, '(?:Static)?AsyncFunction'),
  properties: declared(text, '(?:Property|Constant)'),
  props: [...declared(text, 'Prop'), ...matches(text, /"(\w+)" to /g)],
  events: matches(text, /\bEvents\(([^)]*)\)/g).flatMap((names) => matches(names, /"(\w+)"/g)),
});

/** The text from an opening brace to the one that closes it. */
function block(text: string, start: number) {
  let depth = 0;
  let end = start;
  do {
    if (text[end] === '{') depth++;
    if (text[end] === '}') depth--;
    end++;
  } while (depth > 0 && end < text.length);
  return text.slice(start, end);
}

function readExpoModule(kotlin: string): NativeModules['expo'] {
  // Names are often constants of the same file.
  const source = [...kotlin.matchAll(/const val (\w+) = ("\w+")/g)].reduce(
    (text, [, constant, value = '']) => text.replace(new RegExp(`\\b${constant}\\b(?! =)`, 'g'), value),
    kotlin,
  );
  const start = source.search(/(?<=ModuleDefinition )\{/);
  let definition = block(source, start);
  const [name] = declared(definition, 'Name');
  if (start < 0 || !name) return {};
  const classes: Record<string, Members> = {};
  const views: Record<string, Members> = {};
  // Their members look like those of the module, so they are removed from its definition.
  for (const [declaration, kind, type = ''] of definition.matchAll(/\b(Class|View)\((?:"\w+", )?(\w+)::class\) /g)) {
    const body = block(definition, definition.indexOf(declaration) + declaration.length);
    definition = definition.replace(declaration + body, '');
    const [ownName = type] = declared(declaration + body, '(?:Name|Class)');
    Object.assign(kind === 'Class' ? classes : views, { [ownName]: membersOf(body) });
  }
  return { [name]: { ...membersOf(definition), classes, views } };
}

export function readNativeModules(): NativeModules {
  const sources = installed
    .filter((path) => existsSync(`${path}/expo-module.config.json`) && existsSync(`${path}/android/src/main`))
    .flatMap((path) => filesIn(`${path}/android/src/main`))
    .filter((file) => file.endsWith('.kt'));
  return {
    specs: readSpecs(),
    expo: Object.assign({}, ...sources.map((file) => readExpoModule(readFileSync(file, 'utf8')))),
  };
}
