import { type ParseResult, parseSync, transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';

// The worklet plugin reads this from the process, whatever Babel is told.
process.env.BABEL_ENV = 'production';

/** What Metro tells Babel about a release for iOS. */
const caller = {
  name: 'metro',
  bundler: 'metro',
  platform: 'ios',
  engine: 'hermes',
  isDev: false,
  supportsReactCompiler: true,
  supportsStaticESM: true,
};

export interface CompiledFile {
  path: string;
  /** The code that Metro would bundle. */
  tree: ParseResult;
  /** The components and hooks that React Compiler left as they were, each with its line and the reason. */
  bailOuts: string[];
}

function describeBailOut(event: LoggerEvent): string | undefined {
  if (event.kind === 'CompileError') return `${event.fnLoc?.start.line}: ${event.detail.reason}`;
  if (event.kind === 'CompileSkip') return `${event.fnLoc?.start.line}: ${event.reason}`;
  if (event.kind === 'PipelineError') return `${event.fnLoc?.start.line}: ${event.data}`;
  return undefined;
}

export function compile(path: string, source: string): CompiledFile {
  const bailOuts = new Set<string>();
  function logEvent(_: unknown, event: LoggerEvent) {
    const bailOut = describeBailOut(event);
    if (bailOut) bailOuts.add(`${path}:${bailOut}`);
  }

  const code = transformSync(source, {
    filename: path,
    caller,
    presets: [['babel-preset-expo', { 'react-compiler': { logger: { logEvent } } }]],
  })?.code;
  // Parsed anew, because the plugins leave the bindings of their own tree out of date.
  const tree = parseSync(code ?? '', { configFile: false, babelrc: false });
  if (!tree) throw new Error(`${path} could not be compiled.`);
  return { path, tree, bailOuts: [...bailOuts] };
}
