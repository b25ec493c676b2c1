import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';
import type { SystemName } from '@/platform/system/interface';

/** A type, as React Native's code generator describes it. */
export interface NativeType {
  type: string;
  /** Of an enumeration. */
  options?: readonly unknown[];
  /** Of an object. */
  properties?: readonly NativeValue[];
  /** Of an array. */
  elementType?: NativeType;
  /** Of a nullable type: what it is otherwise. */
  typeAnnotation?: NativeType;
}

export interface NativeValue {
  name: string;
  optional: boolean;
  typeAnnotation: NativeType;
}

/** What the generated native code accepts. It throws on a value of another type, and on `null` inside an object. */
export interface Signatures {
  /** Each view's own props, by the name that scripts call it. */
  views: Record<string, readonly NativeValue[]>;
  /** Each function's parameters, by "Module.function". */
  functions: Record<string, readonly NativeValue[]>;
}

const parsers = { js: new FlowParser(), ts: new TypeScriptParser() };
const DECLARES = /codegenNativeComponent<|extends TurboModule/;
const BUILT_TWICE = /^(lib|dist|build)\//;

const declarationsOf = (packageName: string) =>
  readdirSync(join('node_modules', packageName), { recursive: true, encoding: 'utf8' })
    .filter((file) => /(^|\/)(Native\w*|\w+NativeComponent)\.(js|tsx?)$/.test(file) && !BUILT_TWICE.test(file))
    .map((file) => join('node_modules', packageName, file))
    .filter((file) => DECLARES.test(readFileSync(file, 'utf8')))
    .flatMap((file) => Object.values(parsers[file.endsWith('.js') ? 'js' : 'ts'].parseFile(file).modules));

export function findSignatures(packages: string[], system: SystemName): Signatures {
  const found: Signatures = { views: {}, functions: {} };
  for (const declared of packages.flatMap(declarationsOf)) {
    if (declared.type === 'Component') {
      for (const [name, { paperComponentName = name, props }] of Object.entries(declared.components))
        found.views[paperComponentName] = props;
      continue;
    }
    const { moduleName, aliasMap, spec, excludedPlatforms } = declared;
    if (excludedPlatforms?.includes(system === 'ios' ? 'iOS' : system)) continue;
    const withoutAliases = (_key: string, value: NativeType & { name: string }) =>
      value?.type === 'TypeAliasTypeAnnotation' ? aliasMap[value.name] : value;
    for (const { name, typeAnnotation } of spec.methods) {
      const { params } = 'params' in typeAnnotation ? typeAnnotation : typeAnnotation.typeAnnotation;
      found.functions[`${moduleName}.${name}`] = JSON.parse(JSON.stringify(params, withoutAliases));
    }
  }
  return found;
}
