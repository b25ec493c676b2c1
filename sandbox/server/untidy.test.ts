/*
 * Runs many seeds through `untidied` and collects the distinct results, decrypting each body to
 * show that spoilt answers are encrypted again.
 */
import { decrypted, encrypted } from './encryption';
import { untidied } from './untidy';

test('the seeds between them spoil an encrypted answer in every way', async () => {
  const seen = new Set<string>();
  for (let seed = 0; seed < 400; seed++) {
    const response = await untidied(Response.json(encrypted({ rows: [1] })), seed);
    const text = await response.text();
    // An empty body is recorded by its status: "200" is the blank answer.
    seen.add(text ? JSON.stringify(decrypted(JSON.parse(text))) : String(response.status));
  }
  expect([...seen].sort()).toEqual(['200', '204', '{"rows":[1]}', '{"rows":[]}', '{"rows":null}', '{}']);
});
