import type { NativeType } from '../signatures';
import { ownersOf, type Props, type View } from '../view';
import { host } from './host';

const { views, functions } = host.links.signatures;

const KINDS: Record<string, string> = {
  BooleanTypeAnnotation: 'boolean',
  StringTypeAnnotation: 'string',
  FunctionTypeAnnotation: 'function',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  NumberTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
};
const ANYTHING = /^(Mixed|Any|Reserved)/;

const isUnset = (value: unknown) => value === null || value === undefined;

/** Where a value, or what it holds, is not of its type. */
function misfits(place: string, value: unknown, type: NativeType): string[] {
  const { options, properties = [], elementType, typeAnnotation } = type;
  if (ANYTHING.test(type.type) || (typeAnnotation && isUnset(value))) return [];
  if (typeAnnotation) return misfits(place, value, typeAnnotation);

  const kind = KINDS[type.type];
  const isWrong =
    isUnset(value) ||
    (kind && typeof value !== kind) ||
    (kind === 'number' && !Number.isFinite(value)) ||
    (type.type === 'Int32TypeAnnotation' && !Number.isInteger(value)) ||
    (options && !options.includes(value)) ||
    (elementType && !Array.isArray(value));
  if (isWrong) return [`${place} is ${JSON.stringify(value) ?? String(value)}`];

  if (Array.isArray(value) && elementType)
    return value.flatMap((item, index) => misfits(`${place}[${index}]`, item, elementType));
  return properties.flatMap((property) => {
    const inner = Object(value)[property.name];
    return inner === undefined ? [] : misfits(`${place}.${property.name}`, inner, property.typeAnnotation);
  });
}

/** Reports what the view's native side would throw on. An unset prop has its default. */
export function checkProps(view: View, props: Props): void {
  // The map's older views are described by their successors.
  const declared = views[view.type.replace(/^AIRMap/, 'RNMaps')] ?? [];
  const wrong = declared.flatMap(({ name, typeAnnotation }) =>
    isUnset(props[name]) ? [] : misfits(name, props[name], typeAnnotation),
  );
  if (wrong.length > 0) host.report('Wrong prop for a native view', `${view.type}: ${wrong}, in ${ownersOf(view)}`);
}

/** The function, which reports an argument that its native side would throw on. */
export function withCheckedArguments(functionName: string, member: unknown): unknown {
  const parameters = functions[functionName];
  if (typeof member !== 'function' || !parameters) return member;
  return (...args: unknown[]) => {
    const wrong = parameters.flatMap(({ name, optional, typeAnnotation }, index) =>
      optional && isUnset(args[index]) ? [] : misfits(name, args[index], typeAnnotation),
    );
    if (wrong.length > 0) host.report('Wrong argument for a native function', new Error(`${functionName}: ${wrong}`));
    return member(...args);
  };
}
