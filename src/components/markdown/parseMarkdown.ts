import { MarkedLexer, MarkedTokenizer, type Token, type Tokens } from 'react-native-marked';
import { typeset } from './typography';

export interface Run {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isStruck?: boolean;
  isCode?: boolean;
}

export type Block =
  | { type: 'paragraph'; runs: Run[] }
  | { type: 'heading'; depth: number; runs: Run[] }
  | { type: 'list'; items: { marker: string; blocks: Block[] }[] }
  | { type: 'quote'; blocks: Block[] }
  | { type: 'code'; text: string }
  | { type: 'table'; rows: Run[][][] }
  | { type: 'rule' };

/** How deep quotes and lists may nest. Anything deeper shows as typed: a phone can't nest views without limit. */
const DEEPEST = 10;

/** Shows links and images as they were typed, because an assistant's answer must not load or open an address. */
class LinklessTokenizer extends MarkedTokenizer {
  override link = () => undefined;
  override reflink = () => undefined;
  override url = () => undefined;
  override def = () => undefined;
}

const EMPHASES: Record<string, Omit<Run, 'text'>> = {
  strong: { isBold: true },
  em: { isItalic: true },
  del: { isStruck: true },
};

const childrenOf = (token: Token): Token[] => ('tokens' in token && token.tokens) || [];

function runsOf(tokens: Token[], emphasis: Omit<Run, 'text'> = {}, runs: Run[] = []): Run[] {
  for (const token of tokens) {
    const children = childrenOf(token);
    if (children.length > 0) runsOf(children, { ...emphasis, ...EMPHASES[token.type] }, runs);
    else if (token.type === 'codespan') runs.push({ ...emphasis, text: token.text, isCode: true });
    else if (token.type === 'escape') runs.push({ ...emphasis, text: token.text });
    else if (token.type === 'br') runs.push({ text: '\n' });
    else runs.push({ ...emphasis, text: typeset(token.raw, runs.at(-1)?.text) });
  }
  return runs;
}

function blockOf(token: Token, depth: number): Block | undefined {
  switch (token.type) {
    case 'space':
    case 'checkbox':
      return undefined;
    case 'heading':
      return { type: 'heading', depth: token.depth, runs: runsOf(childrenOf(token), { isBold: true }) };
    case 'list': {
      const items: Tokens.ListItem[] = token.items;
      const markerAt = (index: number) => (token.ordered ? `${Number(token.start) + index}.` : '•');
      return {
        type: 'list',
        items: items.map((item, index) => ({ marker: markerAt(index), blocks: blocksOf(item.tokens, depth + 1) })),
      };
    }
    case 'blockquote':
      return { type: 'quote', blocks: blocksOf(childrenOf(token), depth + 1) };
    case 'code':
      return { type: 'code', text: token.text };
    case 'table': {
      const rows: Tokens.TableCell[][] = [token.header, ...token.rows];
      return {
        type: 'table',
        rows: rows.map((row, index) => row.map((cell) => runsOf(cell.tokens, { isBold: index === 0 }))),
      };
    }
    case 'hr':
      return { type: 'rule' };
    default:
      return { type: 'paragraph', runs: runsOf([token]) };
  }
}

const asTyped = (text: string): Block => ({ type: 'paragraph', runs: [{ text }] });

function blocksOf(tokens: Token[], depth: number): Block[] {
  if (depth === DEEPEST) return [asTyped(tokens.map(({ raw }) => raw).join(''))];
  return tokens.flatMap((token) => blockOf(token, depth) ?? []);
}

export function parseMarkdown(markdown: string): Block[] {
  try {
    return blocksOf(MarkedLexer(markdown, { gfm: true, tokenizer: new LinklessTokenizer() }), 0);
  } catch {
    // The lexer calls itself for each level, and thousands of levels exhaust the stack.
    return [asTyped(markdown)];
  }
}
