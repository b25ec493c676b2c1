import type { NativeType, NativeValue } from '../signatures';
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
const ANYTHING = /^(Mixed|Any|Reserved|Nullable)/;

/** Where a value is not of its type, if anywhere. */
function misfit(place: string, value: unknown, type: NativeType): string | undefined {
  const { options, properties, elementType, typeAnnotation } = type;
  if (typeAnnotation) return value === null ? undefined : misfit(place, value, typeAnnotation);
  const kind = KINDS[type.type];
  const isWrong =
    (value === null && !ANYTHING.test(type.type)) ||
    (kind && typeof value !== kind) ||
    (kind === 'number' && !Number.isFinite(value)) ||
    (type.type === 'Int32TypeAnnotation' && !Number.isInteger(value)) ||
    (options && !options.includes(value)) ||
    (elementType && !Array.isArray(value));
  if (isWrong) return `${place} is ${JSON.stringify(value) ?? String(value)}`;
  if (Array.isArray(value) && elementType)
    return first(value, (item, at) => misfit(`${place}[${at}]`, item, elementType));
  return (
    properties &&
    first(properties, (property) => {
      const inner = Object(value)[property.name];
      return inner === undefined ? undefined : misfit(`${place}.${property.name}`, inner, property.typeAnnotation);
    })
  );
}

function first<Item>(items: readonly Item[], find: (item: Item, index: number) => string | undefined) {
  for (const [index, item] of items.entries()) {
    const found = find(item, index);
    if (found) return found;
  }
}

const isUnset = (value: unknown) => value === null || value === undefined;

/** Reports what the view's native side would throw on. An unset prop has its default. */
export function checkProps(view: View, props: Props): void {
  // The map's older views are described by their successors.
  const wrong = first(views[view.type.replace(/^AIRMap/, 'RNMaps')] ?? [], ({ name, typeAnnotation }) =>
    isUnset(props[name]) ? undefined : misfit(name, props[name], typeAnnotation),
  );
  if (wrong) host.report('Wrong prop for a native view', `${view.type}: ${wrong}, in ${ownersOf(view)}`);
}

const mayBeUnset = ({ optional, typeAnnotation: { type } }: NativeValue) => optional || ANYTHING.test(type);

/** The function, which reports an argument that its native side would throw on. */
export function withCheckedArguments(name: string, member: unknown): unknown {
  const parameters = functions[name];
  if (typeof member !== 'function' || !parameters) return member;
  return (...args: unknown[]) => {
    const wrong = first(parameters, (parameter, index) =>
      isUnset(args[index]) && mayBeUnset(parameter)
        ? undefined
        : misfit(parameter.name, args[index], parameter.typeAnnotation),
    );
    if (wrong) host.report('Wrong argument for a native function', new Error(`${name}: ${wrong}`));
    return member(...args);
  };
}
