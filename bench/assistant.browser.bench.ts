import { assistantStore } from '@sandbox/routes/assistant';
import { ask, holdAnswers, openChat, streamingAnswer } from '../e2e/support/assistant';
import { expect, test } from '../e2e/support/fixtures';
import { openDrawer } from '../e2e/support/frame';
import { watchRenders } from './support/renders';
import { report } from './support/report';

test('an answer of 2,000 chunks under 200 messages', async ({ app, page, sandbox }) => {
  const rendersDuring = await watchRenders(page);
  await openChat(app);
  const drawer = await openDrawer(page);
  const thread = drawer.getByRole('button', { name: 'Rental yields in Kadıköy', exact: true });
  await expect(thread).toBeVisible();
  const messages = Array.from({ length: 200 }, (_, i) => ({ role: i % 2 ? 'assistant' : 'user', content: `No ${i}` }));
  sandbox.answer('/history', { messages }, { times: 1 });
  await thread.click();
  await expect(page.getByText('No 199')).toBeInViewport();

  // Twice as long and held halfway, so that the answer's end is not measured.
  const words = Array.from({ length: 4000 }, (_, i) => `w${i}${i % 50 === 49 ? '\n\n' : ' '}`);
  Object.assign(sandbox.state(assistantStore), { wordMs: 4, answer: { role: 'assistant', content: words.join('') } });
  holdAnswers(sandbox);
  await ask(page, 'At length, please');
  await expect(streamingAnswer(page)).toContainText('w0 ');

  const renders = await rendersDuring(() => expect(streamingAnswer(page)).toContainText('w1998', { timeout: 90_000 }));
  await expect(page.getByText('w1998')).toBeInViewport();

  const { WaitingBubble = 0, ChatMessage = 0, ChatScreen = 0, MessageList = 0, InputBar = 0 } = renders;
  const name = 'Assistant: 2,000 chunks under 200 messages';
  report({ name: `${name}, own bubble`, value: WaitingBubble, unit: 'renders', atMost: 700 });
  const others = ChatMessage - WaitingBubble + ChatScreen + MessageList + InputBar;
  report({ name: `${name}, other bubbles and the screen`, value: others, unit: 'renders', atMost: 0 });
});
