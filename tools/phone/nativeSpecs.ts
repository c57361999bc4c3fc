import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { combineSchemasInFileList } from '@react-native/codegen/lib/cli/combine/combine-js-to-schema';
import { dependencies } from '../../package.json';

export type System = 'android' | 'ios';

/** A type in the terms of React Native's own parser. */
export type Type = {
  type: string;
  /** Of a nullable type, the type. */
  typeAnnotation?: Type;
  /** Of an alias, which one. */
  name?: string;
  options?: unknown[];
  elementType?: Type;
  properties?: Member[];
  params?: Member[];
  returnTypeAnnotation?: Type;
};
type Member = { name: string; optional?: boolean; typeAnnotation: Type };
type Module = { methods: Member[]; aliases: Record<string, Type> };

/** The folders in which libraries keep their specs. */
const findSpecFolders = () =>
  Object.keys(dependencies).flatMap((name) => {
    const library = join('node_modules', name);
    const { codegenConfig: config } = JSON.parse(readFileSync(join(library, 'package.json'), 'utf8'));
    const parts: { jsSrcsDir?: string }[] = config?.libraries ?? [config ?? {}];
    return parts.flatMap(({ jsSrcsDir }) => (jsSrcsDir ? [join(library, jsSrcsDir)] : []));
  });

/**
 * The specs of all native modules and views, by which React Native generates their native side. What the application
 * passes to them is judged as on a phone.
 */
export function readNativeSpecs(system: System) {
  const modules = new Map<string, Module>();
  const views = new Map<string, Member[]>();
  const otherSystem = system === 'ios' ? 'Android' : 'IOS';
  for (const [name, its] of Object.entries(
    combineSchemasInFileList(findSpecFolders(), system, null).modules,
  )) {
    if (its.type === 'Component')
      for (const [view, { props }] of Object.entries(its.components)) views.set(view, props);
    else if (!name.endsWith(otherSystem))
      modules.set(its.moduleName, { methods: its.spec.methods, aliases: its.aliasMap });
  }
  const methodOf = (module: string, name: string) =>
    unwrap(modules.get(module)?.methods.find((method) => method.name === name)?.typeAnnotation);

  return {
    hasModule: (name: string) => modules.has(name),
    listMethods: (module: string) => [
      ...(modules.get(module)?.methods.map(({ name }) => name) ?? []),
      // On iOS modules that send events have these from RCTEventEmitter.m, on Android each declares them.
      ...(system === 'ios' ? ['addListener', 'removeListeners'] : []),
    ],
    isAsync: (module: string, name: string) =>
      methodOf(module, name)?.returnTypeAnnotation?.type === 'PromiseTypeAnnotation',

    /** What is wrong with a call of a native module. */
    judgeCall(module: string, name: string, args: unknown[]): string | undefined {
      const params = methodOf(module, name)?.params;
      if (!params) return undefined;
      if (args.length !== params.length)
        return `${module}.${name} takes ${params.length} arguments, not ${args.length}`;
      const faults = params.map(({ name: param, optional, typeAnnotation: type }, index) => {
        const isPlain = /^(Number|Double|Float|Int32|Boolean)/.test(type.type);
        // Objects and texts may be missing on both systems, even if the spec says otherwise.
        if (args[index] == null && (!isPlain || optional)) return undefined;
        return findFault(type, args[index], `${module}.${name}(${param})`, modules.get(module)?.aliases);
      });
      return faults.find(Boolean);
    },

    /** What is wrong with the properties of a view. */
    judgeView: (view: string, props: Record<string, unknown> | null): string | undefined =>
      views
        .get(view)
        ?.map(
          ({ name, typeAnnotation }) =>
            props?.[name] != null && findFault(typeAnnotation, props[name], `<${view} ${name}>`),
        )
        .find((fault) => !!fault) || undefined,
  };
}

export type NativeSpecs = ReturnType<typeof readNativeSpecs>;

const unwrap = (type?: Type) => (type?.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type);

const KINDS: [RegExp, string][] = [
  [/^String/, 'string'],
  [/^(Number|Double|Float|Int32)/, 'number'],
  [/^Boolean/, 'boolean'],
  [/^Function/, 'function'],
  [/^Array/, 'array'],
  [/^(Generic)?Object/, 'object'],
];

/** The first place where a value is not of its type, as a sentence. */
function findFault(
  type: Type | undefined,
  value: unknown,
  path: string,
  aliases: Record<string, Type> = {},
): string | undefined {
  if (type?.type === 'NullableTypeAnnotation')
    return value == null ? undefined : findFault(type.typeAnnotation, value, path, aliases);
  if (type?.type === 'TypeAliasTypeAnnotation')
    return findFault(aliases[type.name ?? ''], value, path, aliases);
  const expected = type && KINDS.find(([name]) => name.test(type.type))?.[1];
  if (!expected) return undefined;

  const kind = value === null ? 'null' : Array.isArray(value) ? 'array' : typeof value;
  const isWrong =
    kind !== expected ||
    (type.type === 'Int32TypeAnnotation' && !Number.isInteger(value)) ||
    (type.options && !type.options.includes(value));
  if (isWrong) {
    const wanted = type.options?.join(' or ') ?? expected;
    return `${path} is ${String(JSON.stringify(value)).slice(0, 80)}, not ${wanted}`;
  }

  const faults = Array.isArray(value)
    ? value.map((item, index) => findFault(type.elementType, item, `${path}[${index}]`, aliases))
    : (type.properties ?? []).map(({ name, optional, typeAnnotation }) => {
        const part = (value as Record<string, unknown>)[name];
        if (optional && part === undefined) return undefined;
        return findFault(typeAnnotation, part, `${path}.${name}`, aliases);
      });
  return faults.find(Boolean);
}
