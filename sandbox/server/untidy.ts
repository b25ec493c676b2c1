import { type Random, seeded } from '../data/random';
import { decrypted, encrypted } from './encryption';

const BODILESS_SHARE = 0.1;
/** How much of an answer is spoilt. Where little is, the rest still takes the app deep into its screen. */
const SHARES = [0.02, 0.05, 0.1, 0.25];

const isNested = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** A field is spoilt in every record that has it, or only in some. */
function spoilt(value: unknown, random: Random, share: number, odds = new Map<string, number>()): unknown {
  if (Array.isArray(value)) {
    return value.map((item) =>
      isNested(item) && !Array.isArray(item) && random.chance(share / 4) ? null : spoilt(item, random, share, odds),
    );
  }
  if (!isNested(value)) return value;

  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => {
      const chance = odds.get(name) ?? (random.chance(share) ? random.pick([1, 0.3]) : 0);
      odds.set(name, chance);
      if (!random.chance(chance)) return [name, spoilt(field, random, share, odds)];
      if (Array.isArray(field) && random.chance(1 / 3)) return [name, []];
      if (typeof field === 'number' && random.chance(1 / 4)) return [name, 'NaN'];
      return [name, random.chance(2 / 3) ? null : undefined];
    }),
  );
}

/** Labelled JSON, with no byte of it. */
export const blankAnswer = () => new Response('', { headers: { 'Content-Type': 'application/json' } });

/**
 * A successful answer as a careless service would give it: fields null or left out, figures that are no numbers, rows null, lists
 * empty, or no body at all.
 */
export async function untidied(response: Response, ...seed: (string | number)[]): Promise<Response> {
  if (!response.ok || !response.headers.get('content-type')?.includes('application/json')) return response;
  const random = seeded('untidy', ...seed);
  if (random.chance(BODILESS_SHARE)) return random.chance(0.5) ? new Response(null, { status: 204 }) : blankAnswer();

  const spoil = (document: unknown) =>
    Array.isArray(document) && random.chance(BODILESS_SHARE) ? [] : spoilt(document, random, random.pick(SHARES));
  const answer: unknown = await response.json();
  const secret = typeof answer === 'string' ? decrypted(answer) : undefined;
  return Response.json(secret === undefined ? spoil(answer) : encrypted(spoil(secret)));
}
