import { type NodePath, type types as t, traverse } from '@babel/core';
import type { CompiledFile } from './compile';

// Animation and gesture callbacks run on the UI thread, where a call of a plain function crashes the app. A browser
// has one thread and hides that. The worklet plugin turns each worklet into a call of a factory, whose one argument
// lists what the worklet captures: `(function nameFactory({ a }) { … })({ a })`.

type Call = NodePath<t.CallExpression>;

/** The position of each argument that runs on the UI thread. */
const UI_CALLBACKS = new Map([
  ['useAnimatedStyle', [0]],
  ['useAnimatedProps', [0]],
  ['useDerivedValue', [0]],
  ['useAnimatedReaction', [0, 1]],
  ['useFrameCallback', [0]],
  ['useAnimatedScrollHandler', [0]],
  ['withTiming', [2]],
  ['withSpring', [2]],
  ['withDecay', [1]],
  ['withRepeat', [3]],
  ['scheduleOnUI', [0]],
  ['runOnUI', [0]],
]);
const GESTURE_CALLBACK = /^on(Begin|Start|Update|Change|End|Finalize|Touches\w+)$/;
const WORKLET_LIBRARY = /^react-native-(reanimated|worklets)$/;
const SHARED_VALUE_METHODS = ['get', 'set', 'modify'];

function nameOf(node: t.Node): string {
  if (node.type === 'MemberExpression') return nameOf(node.property);
  return node.type === 'Identifier' ? node.name : '';
}

function isFactory(node: t.Node | null | undefined): boolean {
  if (node?.type !== 'CallExpression' || node.callee.type !== 'FunctionExpression') return false;
  return node.callee.id?.name.endsWith('Factory') ?? false;
}

function propertiesOf(object: NodePath | undefined): Map<string, NodePath> {
  const properties = object?.isObjectExpression() ? object.get('properties') : [];
  return new Map(
    properties.map((property): [string, NodePath] =>
      property.isObjectProperty() ? [nameOf(property.node.key), property.get('value')] : [`${property.key}`, property],
    ),
  );
}

const capturesOf = (factory: Call) => propertiesOf(factory.get('arguments')[0]);

/** What an expression can stand for, through captures and through React Compiler's temporaries and cache slots. */
function originsOf(path: NodePath, seen = new Set<object>()): NodePath[] {
  if (path.isMemberExpression() && nameOf(path.node.object) === '$') return [];
  const binding = path.isIdentifier() && path.scope.getBinding(path.node.name);
  if (!binding) return [path];
  if (seen.has(binding)) return [];
  seen.add(binding);

  const owner = binding.scope.path.parentPath;
  if (binding.kind === 'param' && owner?.isCallExpression() && isFactory(owner.node)) {
    const captured = capturesOf(owner).get(binding.identifier.name);
    if (captured) return originsOf(captured, seen);
  }

  const declaration = binding.path;
  if (!declaration.isVariableDeclarator() || declaration.node.id.type !== 'Identifier') return [declaration];
  const initial = declaration.get('init');
  const assigned = binding.constantViolations.flatMap((use) => (use.isAssignmentExpression() ? use.get('right') : []));
  return [...(initial.hasNode() ? [initial] : []), ...assigned].flatMap((value) => originsOf(value, seen));
}

/** The methods of the chain `Gesture.Pan().onEnd(…)…` that a call is part of; none if it is in no such chain. */
function gestureMethodsAround(call: Call): string[] {
  const outer = call.parentPath.isMemberExpression() ? call.parentPath.parentPath : undefined;
  if (outer?.isCallExpression()) return gestureMethodsAround(outer);

  const methods: string[] = [];
  let link: t.Node = call.node;
  while (link.type === 'CallExpression' && link.callee.type === 'MemberExpression') {
    methods.push(nameOf(link.callee));
    link = link.callee.object;
  }
  return nameOf(link) === 'Gesture' ? methods : [];
}

function callsIn({ tree }: CompiledFile): Call[] {
  const calls: Call[] = [];
  traverse(tree, { CallExpression: (call) => void calls.push(call) });
  return calls;
}

/** The name under which other code can reach a worklet. */
function givenName({ parent }: Call): string {
  if (parent.type === 'VariableDeclarator') return nameOf(parent.id);
  return parent.type === 'ObjectProperty' ? nameOf(parent.key) : '';
}

/** A worklet that is imported, or taken out of another call's result, is known by its name. */
function isWorklet(path: NodePath, workletNames: ReadonlySet<string>): boolean {
  return originsOf(path).every((origin) => {
    if (origin.isImportSpecifier() && origin.parent.type === 'ImportDeclaration') {
      return WORKLET_LIBRARY.test(origin.parent.source.value) || workletNames.has(nameOf(origin.node.imported));
    }
    if (origin.isVariableDeclarator()) return workletNames.has(nameOf(path.node));
    if (origin.isObjectExpression()) {
      return [...propertiesOf(origin).values()].every((handler) => isWorklet(handler, workletNames));
    }
    return isFactory(origin.node);
  });
}

/** The functions that a worklet has captured and calls, although they are no worklets. */
function plainCallsOf(factory: Call, workletNames: ReadonlySet<string>): string[] {
  const { scope } = factory.get('callee');
  return [...capturesOf(factory)].flatMap(([name, captured]) =>
    (scope.getBinding(name)?.referencePaths ?? []).flatMap((use) => {
      if (use.key === 'callee') return isWorklet(captured, workletNames) ? [] : name;
      const method = use.key === 'object' && use.parentPath?.key === 'callee' ? nameOf(use.parent) : undefined;
      return method === undefined || SHARED_VALUE_METHODS.includes(method) ? [] : `${name}.${method}`;
    }),
  );
}

function faultsAmong(calls: Call[], workletNames: ReadonlySet<string>): string[] {
  const faults: string[] = [];
  const onScriptThread = new Set<t.Node>();

  for (const call of calls) {
    const name = nameOf(call.node.callee);
    const gesture = GESTURE_CALLBACK.test(name) ? gestureMethodsAround(call) : [];
    const positions = gesture.length > 0 ? [0] : (UI_CALLBACKS.get(name) ?? []);
    for (const callback of positions.flatMap((position) => call.get('arguments')[position] ?? [])) {
      if (gesture.includes('runOnJS')) for (const { node } of originsOf(callback)) onScriptThread.add(node);
      else if (!isWorklet(callback, workletNames)) faults.push(`the callback of ${name} is no worklet`);
    }
  }

  for (const call of calls) {
    if (!isFactory(call.node) || onScriptThread.has(call.node)) continue;
    for (const name of plainCallsOf(call, workletNames)) faults.push(`a worklet calls ${name}, which is none`);
  }
  return [...new Set(faults)];
}

/** Finds each callback for the UI thread that is no worklet, and each plain function that a worklet calls. */
export function checkWorklets(files: readonly CompiledFile[]): { count: number; faults: string[] } {
  const scanned = files.map((file) => ({ path: file.path, calls: callsIn(file) }));
  const worklets = scanned.flatMap(({ calls }) => calls.filter((call) => isFactory(call.node)));
  const names = new Set(worklets.map(givenName).filter(Boolean));
  return {
    count: worklets.length,
    faults: scanned.flatMap(({ path, calls }) => faultsAmong(calls, names).map((fault) => `${path}: ${fault}`)),
  };
}
